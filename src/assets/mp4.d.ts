declare module '*.mp4' {
  /** What the video player takes: its address in a browser, its number on phones. */
  const file: string | number;
  export default file;
}
