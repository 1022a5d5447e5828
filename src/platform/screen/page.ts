/** Evens out what the app's libraries do differently in a browser. A phone needs none of it. */
export function preparePage(): void {}

/** The language in which a screen reader reads the page, and in which its words are divided. */
export function setPageLanguage(_tag: string): void {}
