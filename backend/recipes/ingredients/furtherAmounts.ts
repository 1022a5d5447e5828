import pluralize from 'pluralize';

import type { IngredientAmount } from '#/core/recipes/records';
import { isEnglishName } from './aisles';
import { isBareAmount, QUANTITY } from './numbers';

/** What parts the amounts of a line: "2 eggs plus 2 yolks", "6 bananas, 350 g", "… (about 2 pounds)". */
const PARTING =
  /[,;(]|\+|(?<!\p{L})(?:plus|and|&|with|of|und|mit|von|et|avec|de|y|con|e|di|com|en|met|van|och|med|av|og|af|i|z|и|ve)(?!\p{L})/iu;
/** "1 tbsp fresh or 1 tsp dried thyme"; but "4 or 6 pieces" are one amount. */
const OTHERWISE = '(?:or|oder|ou|o|of|eller|lub|или|veya)';
const PARTING_IN_NAMES = new RegExp(
  `${PARTING.source}|(?<!\\p{L}|\\d )${OTHERWISE}(?!\\p{L})`,
  'iu',
);
const INSTEAD = new RegExp(`^${OTHERWISE} `, 'i');
const AMOUNT_FIRST = new RegExp(
  String.raw`^[\s~]*(?:${OTHERWISE}\s+)?(?:(?:about|approx(?:\.|imately)?|around|from|roughly|ca\.?|circa|etwa|env\.?|environ|total)\s+)*(?=${QUANTITY})`,
  'i',
);
/** The size of one piece, a length, a time, a heat, a share: these don't grow with the servings. */
const STAYS =
  /(?<!\p{L})(?:each|per|apiece|je|jeweils|stück|chacun|cada|ciascun\p{L}*|per stuk|inch(?:es)?|in|cm|mm|min(?:ute)?s?|minuten|hours?|days?|degrees|times?|parts?)(?!\p{L})|[%°º"″]|\d-\p{L}|^\s*\d+\/\d{2}/iu;
const CONTAINER =
  /^(?:cans?|tins?|jars?|pack(?:age|et)?s?|sachets?|bottles?|bags?|box(?:es)?|cartons?|tubs?|blocks?|envelopes?|containers?|dosen?|gläser|glas|pck|päckchen|packung(?:en)?|becher|boîtes?|latas?|paquetes?|bustin[ae]|scatol[ae]|blik(?:ken|jes?)?|burk(?:ar)?|dåser?|boks|paket|pakker?|pusz\p{L}+|opakowani\p{L}|банк\p{L}|пачк\p{L}|упаковк\p{L}|缶|袋|包|罐)$/iu;

/** Each is read by itself, and a broken page's line may hold hundreds. */
const MOST_AMOUNTS = 6;

/** Reads one as a line of its own. */
type Read = (line: string) => { name: string; amount: IngredientAmount | undefined };
type Line = { name: string; unit: string | undefined; isEnglish: boolean };

/**
 * The amounts in a line's name and remarks that belong to the whole, each with its text as it stands
 * there.
 */
export function furtherAmounts(line: Line, remarks: string[], read: Read): IngredientAmount[] {
  const inName = line.name.split(PARTING_IN_NAMES).slice(1);
  // "1 can tomatoes (400 g)" says how large a can is.
  const inRemarks = CONTAINER.test(line.unit ?? '')
    ? remarks.filter((text) => INSTEAD.test(text))
    : remarks;
  return [...inName, ...inRemarks.flatMap((text) => text.split(PARTING))]
    .map((part) => part.replace(AMOUNT_FIRST, '').replace(/\).*$/, '').trim())
    .filter((written) => /^[\d¼-¾⅐-⅞]/.test(written) && !STAYS.test(written))
    .slice(0, MOST_AMOUNTS)
    .flatMap((written) => oneAmount(written, read, line.isEnglish) ?? []);
}

function oneAmount(written: string, read: Read, isEnglish: boolean): IngredientAmount | undefined {
  const isBare = isBareAmount(written);
  const { name, amount } = read(isBare ? `${written} x` : written);
  const at = isBare ? written.length : written.indexOf(name);
  if (!amount?.quantity || at < 0) return undefined;
  if (amount.unit) {
    const text = written.slice(0, at).replace(/ (?:of|de|di|du|des|d['’])?\s*$/, '');
    return { ...amount, text };
  }
  // "1/2 sliced" is a share of what there is; "2 egg yolks" are things, which are counted anew.
  const hasPlural = isEnglish && (isEnglishName(name) || /\byolks?$/.test(name));
  if (isBare || (amount.quantity < 1 && !hasPlural)) return undefined;
  const forms = hasPlural ? [pluralize.singular(name), pluralize.plural(name)] : [name];
  return { ...amount, unit: name, unit_words: forms, text: written.slice(0, at + name.length) };
}
