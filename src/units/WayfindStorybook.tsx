/*
 * Gives the story screen the books fetched by the unit's resource id, set as courseware and logged
 * as a story.
 */
import { fetchBooks } from '../api/series';
import { StoryScreen } from './books/StoryScreen';

/** The picture book of a unit. */
export class WayfindStorybook extends StoryScreen {
  protected readonly logType = 'story';
  protected readonly player = { isCourseware: true };
  protected fetchStories = () => fetchBooks(this.app, this.params.resourceId);
}
