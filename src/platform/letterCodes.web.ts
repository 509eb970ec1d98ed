/** What the codes in a web page stand for. Nothing that is written into this field runs or is fetched. */
export function decoded(text: string): string {
  if (!text.includes('&')) return text;
  const field = document.createElement('textarea');
  // A first line break would be left out.
  field.innerHTML = `\n${text}`;
  return field.value;
}
