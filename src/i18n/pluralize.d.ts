/**
 * Types the library as a callable function that also carries helpers, through a merged namespace.
 */
declare module 'pluralize' {
  function pluralize(word: string, count?: number, inclusive?: boolean): string;
  namespace pluralize {
    function plural(word: string): string;
    function singular(word: string): string;
    function addUncountableRule(word: string | RegExp): void;
  }
  export default pluralize;
}
