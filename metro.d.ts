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

// Only the browser's map uses it, and only this of it.
declare module 'react-dom' {
  export function createPortal(children: import('react').ReactNode, container: Element): import('react').ReactPortal;
}
declare module '*.png' {
  const picture: number;
  export default picture;
}
