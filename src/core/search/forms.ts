import pluralize from 'pluralize';

/** How nouns end in Russian. */
const CASES = '(?:[аеиоуыьюя]|[ое][июм]|[ая](?:ми?|х)|ью)';
/** How Turkish nouns go on: "Tavuğun", "Adana kebabı". */
const OWNED = '[iu](?:n(?:[iu]n)?)?';
/** What else a word is called, by how it ends: "Суп с рыбой", "עוגת שוקולד", "Nudelsalat", "Su böreği". */
const FORMS: [ending: RegExp, others: string][] = [
  // "Печенье" is no "печень".
  [new RegExp(`(?<=^[а-я]{3,}ь)${CASES}$`), CASES],
  [new RegExp(`(?<=^[а-я]{3,})${CASES}$`), `${CASES}?`],
  [/(?<=^[א-ת]{2,})ה$/, '(?:ת|ות|ים)'],
  [/(?<=^[a-z]{3,})eln$/, 'el[a-z]*'],
  [/(?<=^[a-z]{3,})k$/, `g${OWNED}`],
  [/(?<=^[a-z]{3,})p$/, `b${OWNED}`],
  // Shorter ones mean something else, as "pasta" and "paste", and so do "pimiento" and "pimienta", but not "jabłko"
  // and "jabłka".
  [/(?<=^[a-z]{4,}[b-df-hj-np-tv-xz])(?:[eiuy]|(?<=k)[ao])$/, '[aeiouy]r?'],
  [/(?<=^[a-z]{4,}[b-df-hj-np-tv-xz])[ao]$/, '(?:[eiuy]r?|[ao]r)'],
];

/** Finds other forms of a word as whole words: "cherries", "Gnocchi di patate". */
export function otherForms(word: string): RegExp | undefined {
  const known = FORMS.find(([ending]) => ending.test(word));
  const forms = known ? [word.replace(known[0], known[1])] : [];
  if (/^[a-z]{4,}$/.test(word)) forms.push(pluralize.singular(word), pluralize.plural(word));
  return forms.length > 0 ? new RegExp(` (?:${forms.join('|')}) `) : undefined;
}
