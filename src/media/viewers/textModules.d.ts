declare module '*.html' {
  const text: string;
  export default text;
}
declare module '*.min.mjs' {
  const text: string;
  export default text;
}
