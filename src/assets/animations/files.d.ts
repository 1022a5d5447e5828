/**
 * Makes imports of .lottie files type-check as a plain number.
 */
declare module '*.lottie' {
  const source: number;
  export default source;
}
