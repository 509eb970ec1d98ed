/** From 160 on. */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';
/** From 128 on, as one system wrote them and pages still do. */
const OLD = '€\u0081‚ƒ„…†‡ˆ‰Š‹Œ\u008dŽ\u008f\u0090‘’“”•–—˜™š›œ\u009džŸ';
const OTHERS: Record<string, string> = {
  ...{ quot: '"', amp: '&', apos: "'", lt: '<', gt: '>' },
  ...{ lsquo: '‘', rsquo: '’', sbquo: '‚', ldquo: '“', rdquo: '”', bdquo: '„', lsaquo: '‹', rsaquo: '›' },
  ...{ ndash: '–', mdash: '—', hellip: '…', bull: '•', prime: '′', Prime: '″', euro: '€', trade: '™' },
  ...{ ensp: '\u2002', emsp: '\u2003', thinsp: '\u2009', zwnj: '\u200c', zwj: '\u200d' },
  ...{ larr: '←', uarr: '↑', rarr: '→', darr: '↓', harr: '↔', hearts: '♥', check: '✓', star: '☆' },
  ...{ minus: '−', ne: '≠', le: '≤', ge: '≥', asymp: '≈', infin: '∞' },
};
const named = new Map([
  ...LATIN.split(' ').map((name, place): [string, string] => [name, String.fromCharCode(160 + place)]),
  ...Object.entries(OTHERS),
]);
const LAST = 0x10ffff;

function letterAt(place: number): string {
  if (place >= 128 && place < 160) return OLD[place - 128] as string;
  return place > 0 && place <= LAST ? String.fromCodePoint(place) : '\ufffd';
}
/** What the codes in a web page stand for, as browsers read them. */
export const decoded = (text: string): string =>
  text.replace(/&(?:#x([\da-f]+)|#(\d+)|(\w+));/gi, (code, hex, decimal, name) =>
    name ? (named.get(name) ?? code) : letterAt(hex ? Number.parseInt(hex, 16) : Number(decimal)),
  );
