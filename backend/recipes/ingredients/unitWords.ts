import { anyOf, fold, phrasesOf } from '../words';
import { UNIT_FORMS } from './unitForms';

/**
 * A spoon is a spoon in every language. The first line of each unit is English. Accents, case and a
 * full stop at the end don't matter.
 */
const TRANSLATED: Record<string, string> = {
  tbsp: `tbsp, tbsps, tablespoon, tablespoons, tablespoonful, tablespoonfuls, table spoon, table spoons, tb, tbs, tbl, tbls, tblsp, tblsps, tblspn, tbspn
el, essl, esslöffel, eßlöffel, eetlepel, eetlepels, eetl, msk, matsked, matskedar, spsk, spiseske, spiseskefuld, spiseskefulde, ss, spiseskje, spiseskjeer, rkl
cuillère à soupe, cuillères à soupe, cuillerée à soupe, cuillerées à soupe, cuiller à soupe, cuil. à soupe, cuill. à soupe, c. à soupe, c à soupe, c.à soupe, c. à s, c à s, c.à.s, c.à s, càs, cs, c.s, c. à table
cucharada, cucharadas, cucharada sopera, cucharadas soperas, cda, cdas, cucchiaio, cucchiai, cucchiaio da tavola, colher de sopa, colheres de sopa, colher sopa, colheres sopa, c. de sopa, c. sopa, colher, colheres
łyżka, łyżki, łyżek, lingură, linguri, yemek kaşığı, çorba kaşığı, lžíce, lžic, evőkanál, ek, žlica, žlice, ст. л, ст.л, ст л, ст. ложка, ст. ложки, ст. ложек, столовая ложка, столовые ложки, столовых ложки, столовых ложек, столовой ложки, с.л, κ.σ, κουταλιά της σούπας, κουταλιές της σούπας
sdm, sendok makan, sudu besar, sudu makan, kutsara, kutsarang, muỗng canh, thìa canh, ช้อนโต๊ะ, כף, כפות, ملعقة كبيرة, ملاعق كبيرة, ملعقة طعام, قاشق غذاخوری, قاشق غذا خوری, बड़ा चम्मच, बड़े चम्मच, टेबल स्पून, टेबलस्पून, 大さじ, 大匙, 汤匙, 湯匙, 大勺, 큰술, 스푼`,
  tsp: `tsp, tsps, teaspoon, teaspoons, teaspoonful, teaspoonfuls, tea spoon, tea spoons, teasp, tspn
tl, teel, teelöffel, theelepel, theelepels, theel, tsk, tesked, teskedar, teske, teskefuld, ts, teskje, teskjeer
cuillère à café, cuillères à café, cuillerée à café, cuillerées à café, cuillère à thé, cuillères à thé, cuil. à café, cuill. à café, c. à café, c à café, c.à café, c. à thé, c. à c, c à c, c.à.c, c.à c, càc
cucharadita, cucharaditas, cdta, cdtas, cdita, cditas, cucchiaino, cucchiaini, colher de chá, colheres de chá, colher chá, colheres chá, c. de chá, c. chá
łyżeczka, łyżeczki, łyżeczek, linguriță, lingurițe, çay kaşığı, lžička, lžičky, teáskanál, tk, žličica, žličice, ч. л, ч.л, ч л, ч. ложка, ч. ложки, чайная ложка, чайные ложки, чайных ложки, чайных ложек, чайной ложки, κ.γ, κουταλάκι του γλυκού, κουταλάκια του γλυκού
sdt, sendok teh, sudu kecil, sudu teh, kutsarita, kutsaritang, muỗng cà phê, thìa cà phê, ช้อนชา, כפית, כפיות, ملعقة صغيرة, ملاعق صغيرة, قاشق چایخوری, قاشق چای خوری, छोटा चम्मच, छोटे चम्मच, छोटी चम्मच, टी स्पून, टीस्पून, 小さじ, 小匙, 茶匙, 小勺, 작은술, 티스푼`,
  cup: `cup, cups, cupful, cupfuls
tasse, tassen, tasses, taza, tazas, tazza, tazze, xícara, xícaras, xícara de chá, xícaras de chá, xícara chá, xícaras chá, chávena, chávenas, kop, kopje, kopjes, kopp, koppar, kopper, szklanka, szklanki, szklanek, cană, căni, su bardağı, bardak, hrnek, hrnky, csésze, стакан, стакана, стаканов, склянка, φλιτζάνι, φλιτζάνια, cangkir, gelas, cawan, tasa, tasang, ถ้วย, כוס, כוסות, كوب, أكواب, پیمانه, لیوان, فنجان, कप, カップ, 杯, 컵`,
  g: `g, gr, grs, gm, gms, grm, gram, grams
gramm, gramme, grammes, grammi, grammo, gramo, gramos, grama, gramas, grame, gramy, gramów, г, гр, грамм, грамма, граммов, γρ, γραμμάρια, גרם, غرام, جرام, جم, غ, گرم, ग्राम, กรัม, グラム, 克, 公克, 그램`,
  kg: `kg, kgs, kilo, kilos, kilogram, kilograms
kilogramm, kilogramme, kilogramo, kilogramos, quilo, quilos, кг, κιλό, κιλά, קילו, ק"ג, كيلو, کیلوگرم, किलो, 千克, 公斤`,
  ml: `ml, mls, cc, milliliter, milliliters, millilitre, millilitres
mililitro, mililitros, millilitri, мл, מ"ל, مل, میلی لیتر, मिली, 毫升`,
  cl: 'cl, centiliter, centiliters, centilitre, centilitres',
  dl: 'dl, deciliter, deciliters, decilitre, decilitres',
  l: `l, lt, ltr, liter, liters, litre, litres
litro, litros, litri, litr, litry, litra, litru, л, литр, литра, λίτρο, ליטר, لتر, لیتر, लीटर, 升`,
  pint: 'pint, pints',
  quart: 'quart, quarts, qt, qts',
  gallon: 'gallon, gallons',
  'fl oz': 'fl oz, fl. oz, fl.oz, fluid ounce, fluid ounces',
  oz: `oz, ozs, ounce, ounces
onza, onzas`,
  lb: `lb, lbs, pound, pounds
libra, libras`,
  pinch: `pinch, pinches
prise, prisen, msp, messerspitze, pincée, pincées, pizca, pizcas, pellizco, pizzico, pizzichi, pitada, pitadas, snuf, snufje, mespunt, mespuntje, nypa, nypor, knivsudd, knsp, knivspids, klype, szczypta, szczypty, praf, tutam, çimdik, špetka, csipet, щепотка, щепотки, πρέζα, sejumput, secubit, kurot, קורט, رشة, चुटकी, つまみ, 撮, 꼬집`,
};

/** What things are counted in by words that stay the same for one and for more. The others have forms. */
const COUNTED = `
bund, päckchen, pck, pkt, becher, stück, stk, handvoll, würfel, spritzer, schuss, stuks, st, krm, förp, paket, knippe, kruka, fed, fedd, boks, bundt, skiver
kpl, szt, dag, dkg, db, gerezd, ks, buc, plic, adet, diş, demet, kutu, çay bardağı, tatlı kaşığı, шт, зубч
σκελίδες, siung, buah, butir, lembar, batang, biji, ulas, helai, piraso, חבילה, צרור, חופן, פחית, فص, حبة, حفنة, علبة, عدد, 個, 个, 本, 枚, 片, 根, 顆, 颗, 瓣, 勺, 袋, 束, 缶, 개, 쪽, 대, 장`;

const english = new Map(
  Object.entries(TRANSLATED).flatMap(([unit, words]) =>
    phrasesOf(fold(words)).map((word) => [word, unit] as const),
  ),
);
const isEnglish = new Set(
  Object.values(TRANSLATED).flatMap((words) => phrasesOf(fold(words.split('\n')[0] ?? ''))),
);

/** Any of the units in folded text. */
export const UNIT_WORD = anyOf(`${Object.values(TRANSLATED)},${UNIT_FORMS},${COUNTED}`);

/** The English word for what `UNIT_WORD` found; undefined for a unit that counts. */
export const englishUnit = (word: string) => english.get(word);

/**
 * The forms of a unit that a recipe writes in another language, for one and for more; none for "g" and
 * "ml", which most languages share.
 */
export function ownWords(written: string): string[] | undefined {
  const folded = fold(written).replace(/\.$/, '');
  const isShared = /^(?:k?g|m?l|[cd]l)$/.test(english.get(folded) ?? '') && /^[a-z]/.test(folded);
  if (!folded || isEnglish.has(folded) || isShared) return undefined;
  const like = UNIT_FORMS.filter((forms) => forms.some((form) => fold(form) === folded));
  // A German "Tasse" has another plural than a French "tasse".
  return like.find((forms) => forms.includes(written)) ?? like[0] ?? [written];
}

/** What a cup holds where recipes mean another one than the American, in millilitres. */
export const cupSize = (written: string): number | undefined =>
  CUP_SIZES.find(([, words]) => words.test(fold(written)))?.[0];

const CUP_SIZES: [millilitres: number, words: RegExp][] = [
  [100, /^cay bardagi$/],
  [200, /^(?:su bardagi|bardak|カップ|컵)$/],
  [250, /^(?:szklan|стакан|склянк)/],
];
