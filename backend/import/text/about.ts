import type { RecipeDraft } from '../../recipes/draft';
import { isFood } from '../../recipes/ingredients/aisles';
import { anyOf, comparable, fold, WORD_END, wordCount } from '../../recipes/words';
import { saysRecipe } from './headings';
import { endsSentence } from './lineShapes';

/** The first sentence of a paragraph is name enough. */
const LONG_BEGINNING = /^(?=.{81}).{7,76}?\p{L}{3}(?:[!?]+|\.)(?=\s)/u;

/** "【红烧肉】", "＼やみつきピーマン／" */
const FRAMED = /^[【「『《[＼]([^】」』》\]／]+)[】」』》\]／]$/;

/** "مقادير الكبسة" and "Patates Salatası Malzemeleri" are ingredients of a dish. */
const NAMED_LIST = /^(?:ингредиенты для|مقادير|مكونات) | (?:tarifi (?:i̇?çin )?)?malzemeleri?$/iu;

const GREETING = new RegExp(
  `^${anyOf(`
hi, hello, hey, hallo, hoi, guten tag, guten morgen, moin, bonjour, bonsoir, coucou, salut, hola, buenos días, buenas tardes, ciao, buongiorno, olá, oi, bom dia, boa tarde, hej, hejsan, hei
cześć, dzień dobry, bună, bună ziua, merhaba, selam, привет, здравствуйте, добрый день, halo, salam, assalamualaikum, kumusta, שלום, היי, مرحبا, السلام عليكم, سلام, नमस्ते, 你好, 大家好, こんにちは, 안녕하세요`)}${WORD_END}`,
  'u',
);
/** "Hi Tom!"; "Halo-halo!" and "Hello Kitty cake!" are dishes. */
const isGreeting = (line: string) =>
  wordCount(line) < 5 &&
  !/[\d-]/.test(line) &&
  !isFood(line) &&
  (/^[^\s,]+(?: [^\s,]+){0,2},$/.test(line) || (GREETING.test(fold(line)) && /[,!]$/.test(line)));

/**
 * The first line is the name, and those below tell about it. In a letter it stands right above the list, where
 * `above` lines end.
 */
export function readAbout(
  lines: string[],
  above: number,
): Pick<RecipeDraft, 'name' | 'description'> {
  const isLetter = above > 1 && isGreeting(lines[0] ?? '');
  const named = isLetter
    ? [...lines.slice(above - 1, above), ...lines.slice(0, above - 1), ...lines.slice(above)]
    : [...withoutMenu(lines.slice(0, above)), ...lines.slice(above)];
  const [beginning = '', ...more] = named.map((line) => line.replace(/^#+ /, ''));
  const [first = beginning] = LONG_BEGINNING.exec(beginning) ?? [];
  const title = first
    .replace(/^recipe:\s*/i, '')
    .replace(NAMED_LIST, '')
    .replace(/[:：.]$/, '')
    .replace(FRAMED, '$1');
  const story = beginning.slice(first.length).trim();
  return { name: title || 'Recipe', description: [...(story ? [story] : []), ...more].join('\n') };
}

/** What one presses on a page; below the list "Teilen" may be a step. */
const BUTTON = new RegExp(
  `^${anyOf(`
drucken, drucken/pdf, speichern, merken, teilen, imprimer, enregistrer, sauvegarder, partager, imprimir, guardar, compartir, salvar, compartilhar, stampa, salva, condividi
afdrukken, bewaren, delen, skriv ut, spara, dela, udskriv, gem, del, drukuj, zapisz, udostępnij, yazdır, kaydet, paylaş, распечатать, сохранить, поделиться, print, save, share`)}$`,
  'u',
);

/** A copied page names its dish twice: over the story and over the recipe. What stands above leads elsewhere. */
function withoutMenu(all: string[]): string[] {
  const lines = all.filter(
    (line) => /\p{L}/u.test(line) && !BUTTON.test(fold(line)) && !saysRecipe(line),
  );
  const names = lines.map(comparable);
  const start = names.findIndex((name, i) => name.length > 5 && names.includes(name, i + 1));
  const isMenu = lines.slice(0, start).every((line) => wordCount(line) < 4 && !endsSentence(line));
  if (start < 0 || !isMenu) return lines;
  return lines.filter((_, i) => i === start || (i > start && names[i] !== names[start]));
}
