/** Evens out what the app's libraries do differently in a browser. A phone needs none of it. */
export function preparePage(): void {}
