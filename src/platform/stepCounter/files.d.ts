/** The page that counts holds its files as text: esbuild writes them in. */
declare module '*.wasm' {
  const address: string;
  export default address;
}
declare module '*.bin' {
  const bytes: Uint8Array<ArrayBuffer>;
  export default bytes;
}
