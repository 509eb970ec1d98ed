/** Something that a test gives when the time has come. */
export function signal() {
  let give = () => {};
  const given = new Promise<void>((come) => {
    give = come;
  });
  return { given, give: () => give() };
}
