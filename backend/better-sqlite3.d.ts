/** The part of the package's interface that the back end uses; it ships no types of its own. */
declare module 'better-sqlite3' {
  type Parameter = string | number | bigint | Uint8Array | null;
  type Parameters = Parameter[] | [Record<string, Parameter>];

  export interface Statement<Row = unknown> {
    run(...parameters: Parameters): { changes: number; lastInsertRowid: number | bigint };
    get(...parameters: Parameters): Row | undefined;
    all(...parameters: Parameters): Row[];
    iterate(...parameters: Parameters): IterableIterator<Row>;
    pluck(on?: boolean): this;
  }

  export default class Database {
    constructor(file: string, options?: { readonly?: boolean });
    prepare<Row = unknown>(sql: string): Statement<Row>;
    exec(sql: string): this;
    pragma(text: string, options?: { simple?: boolean }): unknown;
    transaction<Arguments extends unknown[], Result>(
      work: (...parameters: Arguments) => Result,
    ): (...parameters: Arguments) => Result;
    close(): void;
    readonly inTransaction: boolean;
  }
}
