import type { App } from '../../app/App';

/** Opens another resource that a page leads to. Only the product's own sites name any. */
export function followResourceLink(app: App, link: string): void {
  const isOurs = app.state.resourceLinkPrefixes.some((prefix) => link.startsWith(prefix));
  if (isOurs) void app._presentContent(link, true);
}
