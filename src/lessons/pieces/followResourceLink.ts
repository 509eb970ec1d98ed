import type { App } from '../../app/App';
import { presentContent } from '../../links/contentLinks';

/** Opens another resource that a page leads to. Only the product's own sites name any. */
export function followResourceLink(app: App, link: string): void {
  const isOurs = app.state.resourceLinkPrefixes.some((prefix) => link.startsWith(prefix));
  if (isOurs) void presentContent(app, link, true);
}
