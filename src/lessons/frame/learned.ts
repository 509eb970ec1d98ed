import type { Id } from '../../api/records';
import type { App } from '../../app/App';

/** Another child of the family has done other things. */
const keyOf = ({ state }: App, resourceId: Id, section: string): string =>
  [state.asyncStorage.id, resourceId, section].join('/');

/** The cloud knows that the child has done a section: its mark shows at once, before anything is fetched again. */
export const noteLearned = (app: App, resourceId: Id, section: string): void =>
  app.setState({ learned: [...app.state.learned, keyOf(app, resourceId, section)] });

/** Sections go by the routes of their screens. */
export const hasLearned = (app: App, resourceId: Id, section: string): boolean =>
  app.state.learned.includes(keyOf(app, resourceId, section));
