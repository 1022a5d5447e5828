declare module '*.png' {
  const source: number;
  export default source;
}
declare module '*.webp' {
  const source: number;
  export default source;
}

declare module '*.woff2' {
  const file: number;
  export default file;
}

interface NodeRequire {
  /** The bundler's: all files of a folder whose names match. */
  context(
    folder: string,
    withFoldersInside: boolean,
    names: RegExp,
  ): { keys: () => string[]; (path: string): unknown };
}
