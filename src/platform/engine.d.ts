/** What the phone's script engine knows beyond the libraries that `src/tsconfig.json` names. */
interface String {
  matchAll(regexp: RegExp): RegExpStringIterator<RegExpExecArray>;
}

declare namespace Intl {
  interface NumberFormatOptions {
    numberingSystem?: string | undefined;
  }
}
