import pluralize from 'pluralize';

/** How nouns end in Russian. */
const CASES = '(?:[аеиоуыьюя]|[ое][июм]|[ая](?:ми?|х)|ью)';
/** What else a word is called, by how it ends: "Суп с рыбой", "עוגת שוקולד", "Nudelsalat", "Su böreği", "Adana kebabı". */
const FORMS: [ending: RegExp, others: string][] = [
  [new RegExp(`(?<=^[а-я]{3,})${CASES}$`), `${CASES}?`],
  [/(?<=^[א-ת]{2,})ה$/, '(?:ת|ות|ים)'],
  [/(?<=^[a-z]{3,})eln$/, 'el[a-z]*'],
  [/(?<=^[a-z]{3,})k$/, 'g[iu][a-z]{0,3}'],
  [/(?<=^[a-z]{3,})p$/, 'b[iu][a-z]{0,3}'],
  // Shorter ones mean something else, as "pasta" and "paste".
  [/(?<=^[a-z]{4,}[b-df-hj-np-tv-xz])[aeiouy]$/, '[aeiouy]r?'],
];

/** Finds other forms of a word as whole words: "cherries", "Gnocchi di patate". */
export function otherForms(word: string): RegExp | undefined {
  const known = FORMS.find(([ending]) => ending.test(word));
  const forms = known ? [word.replace(known[0], known[1])] : [];
  if (/^[a-z]{4,}$/.test(word)) forms.push(pluralize.singular(word), pluralize.plural(word));
  return forms.length > 0 ? new RegExp(` (?:${forms.join('|')}) `) : undefined;
}
