/*
 * Holds the translated catalogues to the English one, then tries counted phrases through the real
 * lookup. Nested texts are flattened to maps from dotted path to text, and the English map, built
 * once when the module loads, is what the others are measured against. A table of predicates, true
 * for a faulty text, runs over the texts of a language, so a failure lists the offending pairs of
 * key and text. These checks read the catalogue straight from its loader. The counted phrases
 * instead load a catalogue, switch the language of the shared i18n and compare what t returns, so
 * there the order of calls matters.
 */
import { readdirSync } from 'node:fs';

import { type AppLanguageCode, isAppLanguageCode } from '../languages';
import { loadCatalogue } from '../loadCatalogue';
import { pluralCategory } from '../pluralRules';
import { i18n, t } from '../texts';
import { ALIKE, ALIKE_EVERYWHERE, WITHOUT_PLACEHOLDERS } from './alike';
import type { TextKey } from './catalogue';
import { enTranslation } from './en';
import { catalogueLoaders } from './loaders';

/**
 * Full dotted path to text. A Map keeps the order of insertion, which here is the order of writing
 * in the catalogue, and the test of the order relies on that.
 */
type Texts = Map<string, string>;
/**
 * The plain name without a plural ending. It serves as the key given to t together with a count,
 * and as the stem to which the test of plural forms adds an ending, as in
 * Common.RelativeTime.Hour_one.
 */
const HOUR = 'Common.RelativeTime.Hour';

/**
 * Walks the tree depth first and carries the path along, with a dot after each level. { Common: {
 * Owner: 'Ejer' } } recurses with the path 'Common.' and gives [['Common.Owner', 'Ejer']]. A value
 * that is not a string is taken for a further level, and an empty level adds nothing.
 */
function textsOf(node: object, path = ''): [string, string][] {
  return Object.entries(node).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : textsOf(value, `${path}${name}.`),
  );
}

const english: Texts = new Map(textsOf(enTranslation));
/**
 * The filter also narrows the type from string to AppLanguageCode, which the tables by language
 * below need as their index.
 */
const codes = Object.keys(catalogueLoaders).filter(isAppLanguageCode);
/**
 * Sorted, because a translation may need another word order: '{{count}} af {{total}}' and a text
 * that names the total first give the same list. A placeholder used twice is listed twice, so
 * repetitions have to agree as well. The default lets a key without an English model pass through
 * as a text without placeholders.
 */
const placeholders = (text = '') => text.match(/\{\{.*?\}\}/g)?.sort() ?? [];
/**
 * Gives single letters, not whole words: '- min.' becomes m, i, n. Placeholders go first, since
 * their names are in Latin letters and would otherwise count as text in every language. Digits,
 * signs and emoji are no letters, so a text made of these alone gives an empty list.
 */
const words = (text: string) => text.replace(/\{\{.*?\}\}/g, '').match(/\p{L}/gu) ?? [];
/**
 * The white space before and after the text, as a pair. ' mister adgangen til denne liste.' gives
 * a blank and an empty string. Both patterns also match nothing at all, so a text without blanks
 * at its edges gives two empty strings.
 */
const blanks = (text: string) => [/^\s*/.exec(text)?.[0], /\s*$/.exec(text)?.[0]];

/**
 * The script a language is written in; a language that is not listed is held to Latin. The
 * patterns ask for script extensions (scx) and not for the plain script, because some letters are
 * shared: the Japanese sign that lengthens a vowel belongs to no single script, but its extensions
 * name Hiragana and Katakana.
 */
const LETTERS: Partial<Record<AppLanguageCode, RegExp>> = {
  ar: /\p{scx=Arabic}/u,
  fa: /\p{scx=Arabic}/u,
  he: /\p{scx=Hebrew}/u,
  hi: /\p{scx=Devanagari}/u,
  ru: /\p{scx=Cyrillic}/u,
  ko: /\p{scx=Hangul}/u,
  ch: /\p{scx=Han}/u,
  ja: /[\p{scx=Han}\p{scx=Hiragana}\p{scx=Katakana}]/u,
};
/**
 * Plays two parts: the own script of the languages not listed above, and letters that the others
 * may mix in, say for the name Tavo or for URL.
 */
const LATIN = /\p{scx=Latin}/u;

/** Signs that a language writes otherwise. */
const FOREIGN_SIGNS: Partial<Record<AppLanguageCode, RegExp>> = {
  ar: /[?;,]/,
  ch: /[?!:;]/,
  fa: /[?;,0-9]/,
  // A sign without a no-break space before it can end up alone on a line.
  fr: /'|[^\u00a0][?!:»](?!\()|«[^\u00a0]/,
  // A prefix before a word in Latin letters, as the sources of an import are.
  he: /[א-ת]([a-z]|\{\{option)/i,
  ja: /[？!:;]/,
};

/** In some languages the form of 1 also serves 0, 2 or 21. */
const isOnlyOne = (code: AppLanguageCode) =>
  [0, 2, 21].every((count) => pluralCategory(code, count) !== 'one');

/** These break lines where English does, the others write on. */
const BREAKING_LINES: AppLanguageCode[] = ['de', 'fa', 'fil', 'fr', 'he'];

/** The English text that an additional plural form says, too. */
const model = (key: string) =>
  english.get(key) ?? english.get(key.replace(/_(zero|two|few|many)$/, '_other'));

/**
 * The names complete the test title 'no text …', and a predicate returns true when the text is
 * wrong. They get the full key with its plural ending. Where English has no such text, model gives
 * undefined and the first check reports the key; the others must still cope with undefined, as
 * they run on the same texts.
 */
const CHECKS: Record<string, (key: string, text: string, code: AppLanguageCode) => boolean> = {
  'is no text of English': (key) => model(key) === undefined,
  'is empty': (_, text) => !text.trim(),
  'has other placeholders': (key, text, code) => {
    // A key listed for a language is not let off the check: it is expected to have no placeholder
    // at all, so one that comes back is reported. For a further plural form the model is the
    // English _other text, so Hour_few has to hold {{count}} as Hour_other does.
    const expected = WITHOUT_PLACEHOLDERS[code]?.includes(key) ? [] : placeholders(model(key));
    // A form that stands for a single number may put it in words: the Arabic text for 2 hours is
    // 'قبل ساعتين', without a digit. For _one this holds if 0, 2 and 21 take another form. In
    // Russian 21 shares the form of 1 ('21 час назад'), so leaving out the number there would show
    // 21 hours as one.
    const isOneNumber = /_(zero|two)$/.test(key) || (key.endsWith('_one') && isOnlyOne(code));
    // The exception covers a text with no placeholders whatever. If some are kept, the list must
    // be complete. The lists are compared as strings, since two arrays with equal content are not
    // equal to each other.
    return (
      !(isOneNumber && !placeholders(text).length) &&
      String(placeholders(text)) !== String(expected)
    );
  },
  'has other blanks at its edges': (key, text) =>
    String(blanks(text)) !== String(blanks(model(key) ?? '')),
  'breaks its lines otherwise': (key, text, code) => {
    // For a language outside the list breaks stays undefined and counts as 0, so a single line
    // break is already an error there. For a listed one the number of breaks must be that of
    // English; where they stand in the text is not compared. A text without a break makes match
    // return null, hence the fallbacks to 0 below.
    const breaks = BREAKING_LINES.includes(code) ? model(key)?.match(/\n/g) : undefined;
    return (text.match(/\n/g)?.length ?? 0) !== (breaks?.length ?? 0);
  },
  'differs from the language’s own name': (key, text) =>
    /^Settings\..*\.subtitle$/.test(key) && key.includes('.languages.') && text !== model(key),
  'is in another script': (key, text, code) => {
    // A text taken over unchanged is left to the check 'is still English', which knows the
    // permitted cases. Without this line a Latin name kept as it is in Russian would be reported
    // here for having no Cyrillic letter.
    if (text === model(key)) return false;
    // Two things are wrong: a letter that is neither of the own script nor Latin, and a text with
    // letters but none of the own script. In Russian 'Рецепт URL' passes, 'Recept' fails for want
    // of Cyrillic, and a Hebrew letter fails even among Cyrillic ones. Where the own script is
    // Latin, both come down to finding a letter that is not Latin. A text without letters passes.
    const own = LETTERS[code] ?? LATIN;
    const letters = words(text);
    return (
      letters.some((letter) => !own.test(letter) && !LATIN.test(letter)) ||
      (letters.length > 0 && !letters.some((letter) => own.test(letter)))
    );
  },
  'has signs of another language': (key, text, code) =>
    text !== model(key) && !!FOREIGN_SIGNS[code]?.test(text),
  'is still English': (key, text, code) =>
    text === model(key) &&
    words(text).length > 0 &&
    !/\.(languages|countries)\./.test(key) &&
    ![...ALIKE_EVERYWHERE, ...(ALIKE[code] ?? [])].includes(text),
};

/** What a button shows, and its name for a screen reader. Whoever speaks to the phone says what they see. */
const NAMED = [
  ['UserProfile.Follow', 'Common.Controls.FollowName'],
  ['UserProfile.FollowingLabel', 'Common.Controls.FollowingName'],
  ['UserProfile.Friends', 'Common.Controls.FriendsName'],
  ['Friends.InviteRowButton', 'Common.Controls.InviteName'],
] as const;

// Compares in both directions: a catalogue file without a loader fails, and so does a loader
// without a file. Helper modules and this test drop out because their names are no language codes,
// and English because it is imported directly. Both sides are sorted, since the order of the
// folder and of the loaders need not agree.
test('every catalogue can be chosen', () => {
  const files = readdirSync(__dirname).map((file) => file.replace('.ts', ''));
  expect(codes.toSorted()).toEqual(
    files.filter((file) => isAppLanguageCode(file) && file !== 'en').toSorted(),
  );
});

// The loop runs while the tests are being collected, before any catalogue has been loaded. That is
// why the tests are laid out by language and by check, not by text, and why their bodies read
// texts only when they run.
for (const code of codes) {
  describe(code, () => {
    let texts: Texts = new Map();
    beforeAll(async () => {
      // Should there be no loader or no content, the map stays empty. The comparison with the
      // English keys then fails, so a missing catalogue cannot slip through, although the checks
      // on single texts would have nothing to report.
      texts = new Map(textsOf((await catalogueLoaders[code]?.()) ?? {}));
    });

    // The type of a catalogue lets texts be left out, so completeness is asked for here. Missing
    // keys are looked for first, so that the failure names them and does not drown in a difference
    // of order.
    test('says all that English says, in the same order', () => {
      expect([...english.keys()].filter((key) => !texts.has(key))).toEqual([]);
      // Further plural forms such as Hour_few are unknown to English and are taken out before the
      // order is compared. They may stand anywhere in the catalogue.
      const shared = [...texts.keys()].filter((key) => english.has(key));
      expect(shared).toEqual([...english.keys()]);
    });

    // One test for each check, with its name put into the title. All faulty texts of the language
    // are gathered before the comparison, so one run shows them together with their keys.
    test.each(Object.entries(CHECKS))('no text %s', (_, isWrong) => {
      expect([...texts].filter(([key, text]) => isWrong(key, text, code))).toEqual([]);
    });

    // The visible label has to occur within the spoken name, regardless of case: in Danish 'følger
    // {{name}}' contains 'følger'. It is a search for a substring, so the label may stand anywhere
    // in the name, as the word order of a language requires. A text missing from the catalogue is
    // replaced by the English one.
    test('the names of buttons hold what the buttons show', () => {
      const say = (key: string) => (texts.get(key) ?? english.get(key) ?? '').toLowerCase();
      expect(NAMED.filter(([shown, name]) => !say(name).includes(say(shown)))).toEqual([]);
    });

    // Collects the plural categories that the counts 0 to 119 lead to and asks for a text for
    // each. The range takes in all endings from 0 to 99 and some numbers above 100, where rules
    // that go by the last two digits start over. One key stands for the rest here: for Danish,
    // Hour_one and Hour_other have to be there. Fractions are not part of this test.
    test('has a form for every whole number', () => {
      const forms = new Set([...Array(120).keys()].map((count) => pluralCategory(code, count)));
      expect([...forms].filter((form) => !texts.has(`${HOUR}_${form}`))).toEqual([]);
    });
  });
}

/**
 * Language, plain key, count and the finished text. The rows sit where languages part ways: 1.5
 * takes the plural in German but the singular in Danish, 0 the singular in Portuguese, 21 the form
 * of 1 in Russian, and 25 brings in 'de' in Romanian where 5 does not. Fractions keep the decimal
 * point in all of them. The type TextKey makes the compiler reject a key that English does not
 * have.
 */
const counted: [AppLanguageCode, TextKey, number, string][] = [
  ['de', HOUR, 1, 'vor 1 Stunde'],
  ['de', HOUR, 1.5, 'vor 1.5 Stunden'],
  ['nl', HOUR, 2, '2 uren geleden'],
  ['da', HOUR, 1.5, '1.5 time siden'],
  ['da', HOUR, 0, '0 timer siden'],
  ['sv', HOUR, 1, '1 timme sedan'],
  ['no', HOUR, 5, '5 timer siden'],
  ['pl', HOUR, 1, '1 godzinę temu'],
  ['pl', HOUR, 2, '2 godziny temu'],
  ['pl', HOUR, 5, '5 godzin temu'],
  ['pl', HOUR, 22, '22 godziny temu'],
  ['pl', HOUR, 1.5, '1.5 godziny temu'],
  ['ru', HOUR, 1, '1 час назад'],
  ['ru', HOUR, 3, '3 часа назад'],
  ['ru', HOUR, 5, '5 часов назад'],
  ['ru', HOUR, 21, '21 час назад'],
  ['ro', HOUR, 1, 'Acum 1 oră'],
  ['ro', HOUR, 5, 'Acum 5 ore'],
  ['ro', HOUR, 25, 'Acum 25 de ore'],
  ['ar', HOUR, 0, 'قبل 0 ساعة'],
  ['ar', HOUR, 2, 'قبل ساعتين'],
  ['ar', HOUR, 3, 'قبل 3 ساعات'],
  ['ar', HOUR, 11, 'قبل 11 ساعة'],
  ['he', HOUR, 2, 'לפני שעתיים'],
  ['pt', HOUR, 0, '0 hora atrás'],
  ['ja', HOUR, 1, '1時間前'],
  ['pl', 'Reviews.ReviewsLabel', 22, '22 recenzje'],
  ['ru', 'FolderPresenter.Recipes.title', 6, '6 рецептов'],
];

// Rows for a language without a loader are skipped, so the table may name a language that cannot
// be loaded without failing here.
for (const [code, key, count, text] of counted.filter(([code]) => codes.includes(code))) {
  test(`in ${code}, ${count} of ${key}`, async () => {
    // Both steps are awaited before t is called, because t goes by the language and the texts that
    // the shared i18n has at that moment. The language stays switched after the test, so each row
    // sets its own and does not rely on the one before.
    await loadCatalogue(code);
    await i18n.changeLanguage(code);
    // The count does two jobs: it picks the plural ending that is added to the plain key, and it
    // fills {{count}} in the text found. For Danish and 0 this leads to Hour_other and '0 timer
    // siden'.
    expect(t(key, { count })).toBe(text);
  });
}
