import { getRandomValues } from './random';

const POLICY = [
  "default-src 'none'",
  "style-src 'unsafe-inline'",
  ...['img', 'media', 'font'].map((kind) => `${kind}-src http: https: data:`),
  "base-uri 'none'",
  "form-action 'none'",
].join('; ');

/** A word that nobody can guess. */
export const newSecret = (): string => getRandomValues(new Uint8Array(16)).join('-');
export const scriptTag = (script: string, secret = ''): string =>
  `<script nonce="${secret}">${script.replace(/<\/script/gi, '<\\/script')}</script>`;

/**
 * A page that others have written. What stands first holds for all of it: nothing runs there but the app's own scripts,
 * nothing is sent or leads elsewhere, and nothing that is left open further down can swallow that.
 */
export function textPage(html: string, ...scripts: string[]): string {
  const secret = newSecret();
  const own = scripts.map((script) => scriptTag(script, secret)).join('');
  return `<!doctype html><meta http-equiv="Content-Security-Policy" content="${POLICY}; script-src 'nonce-${secret}'">${own}${html}`;
}
