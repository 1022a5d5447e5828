const COUNTED = /^\d{1,2} (?=\p{Lu}\p{Ll}+(?: \S+){3})/gmu;

/** "1 Mix …", "2 Bake …": numbers that stand apart from their steps have no full stop. */
function withStops(text: string): string {
  const numbers = text.match(COUNTED) ?? [];
  const counts = numbers.length > 2 && numbers.every((number, i) => Number(number) === i + 1);
  return counts ? text.replace(COUNTED, (number) => `${number.trim()}. `) : text;
}

/** What the reader regularly takes for something else. */
export function mendScan(text: string): string {
  const mended = text
    // A list's dots, rings and boxes: "O ½ cup" would be one and a half. The first 1 of "[11/2" may be a box or not.
    .replace(/^(?:[+*«»]|\[?[OoJ]{1,2}\]?|\[[01]?(?:\]|(?= ))) ?(?=[\d¼-¾⅐-⅞])/gm, '')
    .replace(
      /^(\d{1,2}?(?: ?\d\/\d)?|\d\/\d|\d? ?[½⅓⅔¼¾⅛%]) ?(?:[1Il|]b(?=\.? \p{L})|b(?= \p{Ll}))/gmu,
      '$1 lb',
    )
    // "11/2 cups" was "1 1/2 cups": nobody measures eleven halves.
    .replace(
      /(?<![\d./])(\d{1,2})([1-7]\/[2-8])(?![\d/])/g,
      (whole, count: string, part: string) => {
        const [top = 0, bottom = 1] = part.split('/').map(Number);
        return top < bottom ? `${count} ${part}` : whole;
      },
    )
    // Nor 172 cups
    .replace(/^([13])7([248])(?= (?:cups?|tsp|tbsp)\b)/gm, '$1/$2')
    // Nor 14 teaspoons, and 12 cups have an "s": it may have been any fraction.
    .replace(/^(?:\d{3,}(?= cups? )|\d\d(?= cup )|[13]4(?= tsp ))/gm, '%')
    // It knows no "½", and sees a "2" in its corner.
    .replace(/(?<![\p{L}%¥])[%¥Y]{1,2}2(?= \p{L})/gu, '½')
    .replace(/^(\d{1,2}), ?(?=\p{Lu}\p{Ll})/gmu, '$1. ')
    .replace(/(?<=[\d¼-¾⅐-⅞%] ?)thsp\b/g, 'tbsp')
    .replace(/(?<=[\d¼-¾⅐-⅞] ?)mi(?= \p{Ll})/gu, 'ml')
    .replace(/(?<=[\d¼-¾⅐-⅞%] ?)0z\b/g, 'oz')
    .replace(/^(\d{1,2})(?=\p{Ll}{3})/gmu, '$1 ')
    // It knows no "ó" and "ł": without these headings a list has no end.
    .replace(/(?<=[ai]|[Cc]oc)cién\b/g, 'ción')
    .replace(/^Sktadniki\b/gm, 'Składniki')
    .replace(/^Spos[é6]b\b/gm, 'Sposób')
    .replace(
      /\b[lI|](?=\s(?:cups?|tbsp|tsp|tablespoons?|teaspoons?|lb|oz|large|small|medium|clove|bunch|pinch)\b)/g,
      '1',
    )
    .replace(/^[lI|] ?(?=egg\b)/gm, '1 ')
    // "¼ l Milch"
    .replace(/(?<=^[¼-¾⅐-⅞] )1(?= \p{Lu}\p{Ll})/gmu, 'l')
    .replace(/(\d)\s?[°º]\s?([CF])\b/g, '$1°$2')
    .replace(/[|]/g, '');
  return withStops(mended);
}
