// What the bundler adds to modules.
declare namespace NodeJS {
  interface Require {
    context(
      folder: string,
      isDeep: boolean,
      pattern: RegExp,
      mode: 'lazy',
    ): { keys(): string[]; (file: string): Promise<any> };
  }
}

declare module '*.wasm' {
  const asset: number;
  export default asset;
}
declare module '*.css';
declare module '*.webp' {
  /** In a browser, a record with the file's address. */
  const picture: number;
  export default picture;
}
