declare module '*.html' {
  /** Its address in a browser, its number on phones. */
  const file: string | number;
  export default file;
}
