/** The name of a downloaded film or sound; the same address always gives the same name. */
export function mediaCacheName(address: string): string {
  // Signatures and the like differ with every visit.
  const [place = ''] = address.split(/[?#]/);
  const name = place.replace('https://', '').replace('http://', '').replace(/[/.-]/g, '').toUpperCase();
  // Behind the last point of an address without an ending there may be folders.
  const ending = place.slice(place.lastIndexOf('.') + 1).replaceAll('/', '');
  return `${name}.${ending}`;
}
