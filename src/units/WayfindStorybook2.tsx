import { fetchFullInfo } from '../api/resources';
import type { WithBooks } from '../api/series';
import { countUsage } from '../api/usage';
import { type StoryParams, StoryScreen } from './books/StoryScreen';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindStorybook2: StoryParams;
  }
}

/** Picture books that a page leads to. They wait until somebody wants to hear them. */
export class WayfindStorybook2 extends StoryScreen {
  protected readonly logType = 'story';
  protected readonly player = { isPreview: true };
  protected fetchStories = () => fetchFullInfo<WithBooks>(this.app, this.params.resourceId);

  protected onMount(): void {
    super.onMount();
    this.atClose(countUsage(this.app, this.params.resourceId));
  }
}
