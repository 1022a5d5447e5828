import type { Ingredient } from '#/core/recipes/records';

/** What the line says beside amount and name: "finely chopped, about 1/2 inch thick". */
export function getAnnotation({ preparation, purpose, comment }: Ingredient): string {
  return [preparation, purpose, comment]
    .flatMap((part) => (part?.text ? { text: part.text, at: part.starting_index ?? 0 } : []))
    .sort((a, b) => a.at - b.at)
    .map(({ text }) =>
      text
        .trim()
        // Fractions are stored as #1$2.
        .replace(/#(\d+)\$(\d+)/g, '$1/$2')
        .replace(/^,\s*/, ''),
    )
    .join(' ');
}
