import { findTimes } from '#/core/measurement/times/findTimes';
import { anyOf, fold, WORD_END, WORD_START, wordsPattern } from '../words';
import { aisleOf, isFood } from './aisles';

/*
 * Which figures in an ingredient's line don't say how much there is of it. The words around them tell: whole
 * ones, each with the endings that it has there. Accents and case don't matter.
 */

/** "38 degrees", "37-gradigt" */
const HEAT = `
º, deg, degree, degrees, grad, gradig, graad, graden, grader, graders, gradigt, gradiga
degré, degrés, grado, grados, gradi, grau, graus, grade, de grade, stopień, stopnie, stopni, градус, градуса, градусов
derece, derecede, derecelik, derajat, darjah, डिग्री, درجة, درجات, درجه, מעלות, 度`;

/** "26 cm": how long, wide or thick it is. */
const LENGTH = `
mm, cm, centimeter, centimeters, centimetre, centimetres, inch, inches, in., zentimeter, zoll, tum, tomme, tommer
pouce, pouces, centímetro, centímetros, pulgada, pulgadas, polegada, polegadas, centimetri, centimetru
centymetr, centymetry, centymetrów, см, сантиметр, сантиметра, сантиметров
santim, santimlik, santimetre, santimetrelik, inç, sentimeter, senti, inci, इंच, सेमी
سم, سنتيمتر, سنتمتر, انش, إنش, بوصة, سانت, سانتی, سانتیمتر, سانتیمتری, اینچ, ס"מ, ס״מ, סמ, סנטימטר, סנטימטרים
センチ, インチ, 厘米, 公分, 英寸, 寸, 센치, 센티, 인치`;

/** "2 days old", "12 mesi": how long it was kept. Hours and minutes are found as in steps. */
const AGE = `
day, days, week, weeks, month, months, year, years
tag, tage, tagen, woche, wochen, monat, monate, monaten, jahr, jahre, jahren, jährig, jähriger, jährigen, dagen, weken, maand, maanden, mnd, jaar
dagar, dagars, veckor, månad, månader, månaders, mån, mdr, år, års, årig, dage, dages, dager, uger, uker, måned, måneder, måneders
jour, jours, semaine, semaines, mois, ans, día, días, semana, semanas, mes, meses, año, años
giorno, giorni, settimana, settimane, mese, mesi, anno, anni, zile, săptămâni, luni, ani
dzień, dni, dniowy, tygodnie, tygodni, miesiąc, miesiące, miesięcy, lat, день, дня, дней, недели, недель, месяц, месяца, месяцев, мес, год, года, лет
gün, günlük, hafta, haftalık, ay, aylık, yıl, yıllık, hari, minggu, bulan, tahun, araw, buwan, taon, दिन, महीने, साल
يوم, أيام, شهر, شهرا, أشهر, شهور, سنة, سنوات, روز, روزه, هفته, ماه, ماهه, سال, ساله, יום, ימים, חודש, חודשים, שנים
日前, 週間, か月, ヶ月, カ月, 天前, 개월, 년근`;

/** "4 épices", "7 cereales": of how many kinds it is mixed. */
const KINDS = `
spice, spices, gewürz, gewürze, kruiden, kryddor, krydderi, krydderier, épice, épices, especia, especias, especiaria, especiarias, spezie
condimente, przyprawy, przypraw, специи, специй, baharat, rempah, بهارات, poivre, poivres
cereals, céréales, cereais, cereali, cereale`;
/** "7 grains" are as many kinds, "10 grains de poivre" are counted. */
const KINDS_OR_PIECES =
  'grain, grains, grão, grãos, baies, fromage, fromages, formaggi, quesos, queijos';
const OF = 'of, de, do, di';

/** "4 parça", "1등급", "31-40 count", "10er": into how many pieces it is cut, its grade, how many a pack has. */
const PACKED = `
parça, bagian, 等分, 등분, сорт, сорта, 등급, 倍, count, ct, er, ere, 'er, up, écrémé, écrémés`;

/** "6 oz each" */
const EACH = 'x, ×, per, pro, each';
/** "200g당"; but "200g당근" are carrots. */
const OF_ONE = '\\p{L}{0,3}당(?!\\p{L})';

const begins = (...patterns: string[]) => new RegExp(`^[ -]?(?:${patterns.join('|')})`, 'u');

/** How hot, old or good it is, or how it is cut and packed. */
const NATURE = [
  `${anyOf([HEAT, AGE, PACKED].join())}${WORD_END}`,
  // "6枚切り", "10個入り", "10개입"
  '(?:[枚つ]切(?:り|(?![ぁ-ん]))|\\p{L}?(?:入り|(?:입|들이)(?!\\p{L})))',
  // "12个月"; but "2个月饼" are mooncakes.
  '[个個]月(?![饼餅桂])',
  // "12年"; but "1 年糕" is a cake, and "2도막" are two chunks.
  '年(?!糕)',
  '[도일년호日天](?!\\p{L})',
];
const IS_NATURE = begins(...NATURE);
const SAYS_OTHERWISE = begins(
  ...NATURE,
  `${anyOf([LENGTH, KINDS, EACH].join())}${WORD_END}`,
  `${anyOf(KINDS_OR_PIECES)}${WORD_END}(?![ -](?:d'|${anyOf(OF)}${WORD_END}))`,
  OF_ONE,
  // "115F"; "1 c." is a cup.
  '[cf](?![.\\p{L}])',
  // "3 in 1"
  'in[ -]?\\d',
  // "手順3のタレ"
  'の',
);
/**
 * What is said of a measure: "6 oz each", "8枚切"; but "2枚 切り身" are two fillets, and "1個切る" and
 * "1根切段" cut one.
 */
const IS_OF_EACH = begins(
  `${anyOf(EACH)}${WORD_END}`,
  OF_ONE,
  '[切入](?:り(?!身)|(?![ぁ-ん身成段片丝絲块塊条條丁末碎葱粒圈]))',
);

/** "Nappies size 4", "flour type 55", "手順3": the number is a name. */
const NAMED = `
type, typ, tipo, size, n, no, no., n., n°, nº, nr, nr., number, part, teil, step, schritt, رقم, 第, 手順, 作り方`;
/** "Cake for 8" */
const FOR = `
for, für, pour, para, per, voor, til, dla, для, на, pentru, untuk, برای, تكفي, يكفي, ל, ל-, لـ`;
/** "Cut in 4", "切成4块" */
const CUT_INTO = 'in, into, en, em, i, na, в, sa, potong, jadi, 切, 切成';
/** "Filets à 150 g", "at 38 degrees" */
const AS_LARGE_AS = 'of, about, at, until, de, di, da, von, van, av, af, à, um, bis, על';

const IS_LED_OTHERWISE = new RegExp(
  `(?:(?<![:-])${WORD_START}${anyOf([NAMED, FOR, CUT_INTO, AS_LARGE_AS].join())}|(?<!\\d ?)%|\\d ?${OF_ONE})$`,
  'u',
);

/** Whether the words before a figure say that it isn't how many there are: "cut in 4", "Süt %3", "1kg당 5스푼". */
export const leadsToNoAmount = (lead: string) => IS_LED_OTHERWISE.test(fold(lead));

/** "Farine 55", "Panna 35", "Parmigiano 24": some have a number for how fine, fat or ripe they are. */
const GRADED = new RegExp(
  `^${anyOf(`
farine, farina, harina, farinha, făină, mąka, мука, crème, nata, natas, panna, sahne, schlagsahne, slagroom, kookroom, vispgrädde, piskefløde, śmietana, śmietanka, smântână, сливки, сметана, שמנת
parmigiano, grana, pecorino, comté, gouda, manchego, jamón, lomo, prosciutto`)}${WORD_END}`,
  'u',
);

/** Whatever is baked in it: "cake tin 24" */
const IS_MOULD = /(?:\b(?:tin|pan|dish|tray|mou?ld)|型)$/i;

/** Whether a bare number behind a name is a part of it: "Mehl 405", "farina 00", "Springform 26". */
export const belongsToName = (name: string, number: string, language: string) =>
  /^(?:0+|\d{3,})$/.test(number) ||
  (/^(?:1[3-9]|[2-9]\d)$/.test(number) &&
    (!isFood(name, language) || GRADED.test(fold(name)) || IS_MOULD.test(name))) ||
  /各$/.test(name) ||
  leadsToNoAmount(name);

/**
 * "30분 불린 쌀 2컵", "2배식초 1스푼" and "6枚切り食パン 2枚" have their amount behind. In Latin letters it may
 * be in front: "4 minute steaks". In the `reading` units are English: "1 ч. л." begins like an hour.
 */
export const beginsWithNature = (line: string, reading: string): boolean =>
  /^\d+(?: ?[°℃]|배(?!추))/.test(line) ||
  (/^\d+ ?(?!\p{Script=Latin})\p{L}/u.test(line) && (isTime(reading) || saysNature(line)));

const saysNature = (text: string) => IS_NATURE.test(fold(text).replace(/^[\d¼-¾⅐-⅞.,/-]+/, ''));

/** Whether a text begins with a time. */
const isTime = (text: string) => findTimes(text.slice(0, 20)).some(({ start }) => start === 0);

/** "Trozo de jengibre de 3 cm", "अदरक 1 इंच का टुकड़ा" */
const PIECE = `
piece, knob, stück, stückchen, zimtstange, stuk, stukje, kaneelstokje, bit, stykke
morceau, bâton de cannelle, trozo, pedazo, palo, rama, pezzo, pezzetto, pedaço, bucată, kawałek, кусок, кусочек, का टुकड़ा`;
const IS_PIECE = wordsPattern(PIECE);
const IS_LONG = new RegExp(
  `^[ -]?${anyOf(LENGTH)}${WORD_END}(?: ${anyOf(PIECE)})? ?(?:$|[,(])`,
  'u',
);
/** "Jahe 3 cm": of what grows one cuts a piece, while a tortilla or a tin is as large as that. */
const isCutToLength = (lead: string, behind: string) =>
  IS_LONG.test(behind) &&
  (IS_PIECE.test(fold(lead)) || !leadsToNoAmount(lead.trim())) &&
  /Produce|Spices/.test(aisleOf(lead) ?? '');

/** Whether a number says anything but how much there is: "Mehl 405". Of "大さじ2" the `lead` has the word. */
export function countsNothing(written: string, number: string, lead = ''): boolean {
  const behind = fold(written);
  if (/^\d{3,}$/.test(number) && !/^ ?(?:k?g|ml|cc)(?![a-z])/.test(behind)) return true;
  const isMeasured = /\p{L}\.?$/u.test(number) || /(?:さじ|カップ|[大中小]) ?$/.test(lead);
  const saysOtherwise = isMeasured
    ? // What is measured can't be hot, old or mixed: "2 dl grädde" are cream. "12个月" begins like a count.
      IS_OF_EACH.test(behind) || saysNature(number + written)
    : // "12-jähriger", "3-centymetrowy": nobody joins a number to what it counts.
      !/^(?: ["'“„«]?)?\p{L}/u.test(behind) ||
      (SAYS_OTHERWISE.test(behind) && !isCutToLength(lead, behind));
  return saysOtherwise || isTime(`${number}${written}`);
}
