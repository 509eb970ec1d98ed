/** Editors leave out how an address begins; what has two dots before any other sign is a host, not a file. */
const UNSAID = /^\/\/|^(?=[\w-]+(?:\.[\w-]+){2,}(?:[/?#:]|$))/;
const LEADS_OUT = /^(https?:\/\/|mailto:|tel:)/i;

/**
 * Where an address in a text leads, as its editors meant it. Nothing where only the site knows from which it was copied:
 * seen from the app it would be one of the app's own.
 */
export function textAddress(written: string | null | undefined): string | undefined {
  const address = written?.trim().replace(UNSAID, 'https://') ?? '';
  return LEADS_OUT.test(address) ? address : undefined;
}
