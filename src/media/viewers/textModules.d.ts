declare module '*.html' {
  const text: string;
  export default text;
}
declare module '*.min.mjs' {
  const text: string;
  export default text;
}
interface NodeRequire {
  /** All files of a folder whose path fits. */
  context(
    folder: string,
    deep: boolean,
    fits: RegExp,
  ): { (file: string): { default: string }; keys(): string[] };
}
