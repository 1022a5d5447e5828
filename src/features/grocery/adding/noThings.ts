/**
 * What a thing is like, in one line for each language. A word that some shops also sell something by has no
 * place here, as the Dutch "gehakt" (minced, and mince).
 */
const TRAITS = `
large|small|medium|big|ripe|fresh|frozen|soft|very|about|whole|organic|skinless|boneless|optional|[a-z]{2,}(?<!e)ed|cut|beaten|torn|split|broken|well|then|each|thin|thick|coarse|fine|dry|(?:coarse|fine|fresh|light|rough|slight|thick|thin|thorough|tight)ly|lengthwise|lengthways|crosswise|and|plus|more|extra|red|green|white|yellow|black|ground|raw|cold|room.temp(?:erature)?|or|plain|mild|spicy|lean|seedless|creamy|crunchy|smooth
gro(?:ß|ss)(?:e[nrs]?)?|klein(?:e[nrs]?)?|mittel(?:groß)?|frisch(?:e[nrs]?)?|reife?|bio|getrocknet|gehackt|gekocht|gegart|gepresst|geputzt|halbiert|entkernt|verquirlt|unbehandelt|glutenfrei|laktosefrei|fettarm|geschnitten|geschält|gewürfelt|gerieben|gemahlen|fein|grob|(?:fest|mehlig)kochend|ungesalzen|und|(?:rot|grün|weiß|gelb|schwarz)(?:e[nrs]?)?|geschmolzen|trocken|oder|TK|type?
grande?s?|gros(?:ses?)?|petite?s?|moyen(?:ne)?s?|frais|fraîches?|mûrs?|émincée?s?|coupée?s?|épluchée?s?|finement|rouges?|verte?s?|blanc(?:he)?s?|râpée?s?|moulue?s?|facultati(?:f|ve)s?|entière?s?|hachées|battus?
grandes?|pequeñ[oa]s?|median[oa]s?|fresc[oa]s?|madur[oa]s?|pelad[oa]s?|picad[oa]s|y|roj[oa]s?|verdes?|blanc[oa]s?|rallad[oa]s?|molid[oa]s?|cortad[oa]s?|opcional(?:es)?
grand[ei]|piccol[oaie]|medi[oaie]|fresc(?:[oa]|h[ie])|matur[oaie]|tritat[ei]|ross[oaie]|verd[ei]|bianc(?:[oa]|h[ie])|grattugiat[oaie]|tagliat[oaie]|quanto|basta|opzionale|tipo
pequen[oa]s?|médi[oa]s?|picad[oa]|descascad[oa]s?|vermelh[oa]s?|branc[oa]s?|ralad[oa]s?|moíd[oa]s?
groot|grote|kleine|verse?|rijpe?|gesneden|(?:fijn)?gesnipperde?|geraspte?|gepeld|geschild|(?:uit)?geperst|gesmolten|uitgelekt|losgeklopt|fijngesneden|fijngehakt|en|of|fijn|rode|rood|groene?|witte?|optioneel
stora?|stort|små|färska?|färskt|mogna?|hackade?|hackat|skivade?|skivat|röda?|gröna?|vita?|finhackade?|finhackat|rivna|riven|rivet|tärnad|skalad|smält|och|eller
store|friske?|ferske?|modne?|hakkede|skivet|røde?|grønne?|hvi[dt]e?|fint?hakket|revet|(?:fin|grov)revet|smeltet|og|valgfritt?|eller
duż[yae]|mał[yae]|śwież[yae]|dojrzał[yae]|(?:posiekan|pokrojon|obran|start|roztopion)(?:[yae]|ego|ych|ej)|czerwon[yae]|zielon[yae]|biał[yae]|drobno|opcjonalnie|lub
mar[ei]|mică?|medi[ie]|proaspăt[ăe]?|proaspeți|copt|coapte|tocate|tocați|verzi|opțional
(?:крупн|спел|нарезанн|красн|бел|зел[её]н)(?:ый|ая|ое|ые)|(?:мелк|больш|маленьк)(?:ий|ой|ая|ое|ие)|свеж(?:ий|ая|ее|ие)|мелко|нарезать|(?:кольц|полукольц|кубик|ломтик)ами|соломкой|тёрт(?:ый|ая|ое)|тертый|тертая|по|желанию|вкусу|или
büyük|küçük|orta|boy|taze|olgun|doğranmış|dilimlenmiş|rendelenmiş|kırmızı|yeşil|beyaz|isteğe|bağlı|göre|damak|tadına|veya
كبيرة?|صغيرة?|متوسطة?|طازجة?|ناضجة?|مقطعة?|أحمر|أخضر|أبيض|اختياري|أو
بزرگ|کوچک|متوسط|تازه|رسیده|خرد|شده|قرمز|سبز|سفید|یا
(?:גדול|קטן|קטנ|בינוני|טרי|קצוצ|חתוכ|פרוס|קלופ)(?:ה|ים|ות|ם)?|קצוץ|חתוך|טרייה|אדום|ירוק|אופציונלי|או
बड़[ाेी]|छोट[ाेी]|ताज़?ा|पक[ाेी]|कट[ाेी]|हुआ|हुए|हुई|स्वादानुसार|लाल|हर[ाेी]|या
大|小|大的|小的|中等|新[鲜鮮]|切碎|切片|切[块塊]|切[丝絲]|切丁|去皮|带皮|适量|適量|少[许許]|可[选選]
大きめ|小さめ|みじん切り|薄切り|千切り|角切り|お好みで|適量|少々
큰|작은|큰것|작은것|것|다진|썬|신선한|선택|약간|적당량
besar|kecil|sedang|segar|matang|iris|hiris|cincang|potong|merah|hijau|putih|dihiris|dipotong|opsional|pilihan|secukupnya|memarkan|haluskan|dibakar|diketuk|rebus|parut|bakar|sangrai|disuwir|dadu|atau
malaki|maliit|sariwa|hinog|hiniwa|tinadtad|dinurog|binalatan`;

/**
 * What an amount counts or measures: "2 jars" is how much there is of what stands before. Cups, rolls and bars
 * are units too, but also things to buy.
 */
const MEASURES = `
k?g|grs?|m?l|lt|[cd]l|oz|lbs?|pounds?|(?:kilo|milli)?(?:gramm?e?|lit(?:re|er))s?|kilos?|dozen|do?z|euros?|cans?|tins?|jars?|bottles?|bags?|box(?:es)?|packs?|packets?|cartons?|tubs?|slices?|bunch(?:es)?|pieces?|pints?|gal(?:lons?)?|heads?|pk|ct|x|inch(?:es)?|[cm]m
Dosen?|Flaschen?|Glas|Gläser|Packung(?:en)?|Päckchen|Pck|Pkg|Pkt|Stück|Stk|St|Becher|Bund|Beutel|Tüten?|Kisten?|Scheiben?|Pfund|Fl|Netze?|Köpfe?|Kopf|Kästen|Kasten|Schachteln?
boîtes?|bouteilles?|paquets?|pots?|sachets?|bocal|bocaux|pièces?|barquettes?|bottes?|tranches?|douzaines?|plaquettes?|briques?
latas?|botellas?|paquetes?|botes?|cajas?|cartones|lonchas?|bolsas?|unidades|docenas?|litros?|gramos?|uds|bricks?|tarros?|manojos?
scatol[ae]|scatolett[ae]|lattin[ae]|bottigli[ae]|pacc[oh]i?|pacchett[oi]|confezion[ei]|vasett[oi]|barattol[oi]|pezz[oi]|fett[ae]|litr[oi]|etti|grammi|chilo|mazz(?:ett)?[oi]|cass[ae]
garrafas?|pacotes?|caixas?|frascos?|fatias?|dúzias?|gramas?|quilos?|maços?|sacos?
blik(?:ken|jes?)?|fles(?:sen)?|pak(?:ken|jes?)?|pot(?:ten|jes?)?|zak(?:ken|jes?)?|stuks?|doos|ons|pond|bos(?:sen|jes?)?|krat(?:ten)?|bakjes?|netjes?|krop
burk(?:ar)?|flask(?:a|or)|paket|förp|påsar?|st|knippen?|hg|påse|nät|flak|förpackning(?:ar)?|stycken
dåser?|flasker?|pakker?|poser?|bokser?|stk|boks|pk|bund?t|kasser?|nett?|skiver
puszk[ai]|puszek|butelk[ai]|butelek|opakowani[ae]|opakowań|słoik(?:i|ów)?|paczk[ai]|paczek|sztuk[ai]?|szt|litry?|pęcz(?:ek|ki|ków)|główk[ai]|kostk[ai]|dag|deko|zgrzewk[ai]|karton(?:y|ów)?
cutii?|conserve|sticle|sticlă|pachete?|borcane?|bucăți|buc|litri|grame|litru|kile|legătur[ăi]|bax(?:uri)?
шт|штук[аи]?|бан(?:ка|ки|ок)|бутыл(?:ка|ки|ок)|пач(?:ка|ки|ек)|упаков(?:ка|ки|ок)|десяток|к?г|м?л|литра?|литров|гр|грамм|кило(?:грамма?)?|пучок|пучка|пакета?|сетка|кочана?
kutu|şişe|paket|kavanoz|adet|tane|demet|koli|bağ|düzine|kasa|file
علبة|علب|عبوة|عبوات|زجاجة|زجاجات|كيس|أكياس|حبة|حبات|كيلو|لتر|جرام|غرام|ربطة|جم|كغ|كجم|كرتونة?
عدد|بسته|قوطی|بطری|شیشه|کیلو|لیتر|گرم|کیلوگرم|تا|دسته|کیسه|پاکت|شانه
קופס(?:ה|אות)|בקבוק(?:ים)?|חביל(?:ה|ות)|שקי(?:ת|ות)|יחידות|יח|ליטר|קילו|גרם|יחידה|ק|ג|גר|קרטון|קרטונים|צרור|תבנית
पैकेट|डिब्बा|डिब्बे|बोतल|बोतलें|किलो|लीटर|ग्राम|पीस|दर्जन|नग|गुच्छा|किग्रा|थैला
[盒包袋瓶罐个個只隻根颗顆粒片块塊条條把斤克升打]|公斤|千克|毫升|[桶提]
[個本枚玉丁束缶株箱]|パック|袋入り|入り|グラム|キロ|リットル|ケース|かけ
개|병|팩|봉지?|캔|통|모|판|단|마리|묶음|킬로|그램|박스|망|포기
kaleng|botol|bungkus|kotak|buah|biji|butir|ikat|keping|ekor|batang|karung|papan|dus|ons|lembar|siung|karton
kahon|bote|piraso|supot|garapon|dosena|pakete|karton`;

/**
 * What follows these says more of a thing, and names none to buy: "cut into strips". Short ones are bound to
 * what they stand with, as elsewhere they mean "two", "ten", "and" or "the".
 */
const JOINTS = String.raw`
in|into|for|with|without|from|if|until|such(?= as )|preferably|at(?= (?:room|the) )|on(?= (?:an?|the|offer|sale)\b)
to(?= (?:taste|serve|garnish|decorate|top|finish|dust|grease|drizzle|sprinkle|coat|brush|fry)\b)
as(?= (?:needed|desired|required|you|an?)\b)|e\.g\.|zest(?= and juice$)
für|zum|zur|mit|ohne|aus|nach|z\. ?B\.|voor|zonder|naar|zoals|om(?= te )|bijv\.
pour|avec|sans|selon|par(?= ex)|au(?= goût)|para|con|sin|al(?= gusto)|per|senza|com|sem|a(?= gosto)|pentru|cu|fără|după
för|till?|utan|efter|t\.ex\.|uden|uten|etter|fx|f\.eks\.|do|bez|np\.|для|без|с|например
untuk|dengan|tanpa|seperti|secukup|ayon|إلى|مع|بدون|حسب|برای|به(?= (?:میزان|مقدار|دلخواه))|עם|ללא|בלי|לפי`;
/** The same behind a word that says how a thing is cut: "rode en groene paprika" is one to buy. */
const JOINTS_INSIDE = `
em|à|w|în|на|nang|sa|(?<=hiniwa )ng|(?<=(?:ée?s?|d[oa]s?) )en|(?<=[dt][aeio]s? )a|(?<=[ae][dt]e? )i`;
/** In front they name what else would do: "or butter". */
const OR = 'or|oder|of|oppure|eller|lub|sau|или|veya|atau|أو|یا|או|या';

const alternatives = (table: string) => `(?:${table.trim().replaceAll('\n', '|')})`;
const anyOf = (table: string) => new RegExp(`^${alternatives(table)}$`, 'iu');
const TRAIT = anyOf(TRAITS);
const MEASURE = anyOf(MEASURES);
const JOINT = new RegExp(
  `(?:^${alternatives(OR)}|(?<=^|[\\p{L}\\p{M}] )${alternatives(JOINTS)}|(?<=\\p{L} )${alternatives(JOINTS_INSIDE)})(?= )`,
  'iu',
);

/** Whether a text names a thing, and doesn't only say how much, how large or how cut: "2 jars, drained". */
export const isThing = (text: string): boolean =>
  text
    .replace(/[(（][^()（）]*[)）]|(?<!\p{L})q\.? ?b(?![\p{L}\p{N}])/giu, '')
    // Either side may name it: "for tonight: pizza", "butter: 250 g".
    .split(/[:：]/)
    .some(namesThing);

function namesThing(text: string): boolean {
  const [said = ''] = text.trim().split(JOINT);
  // "Room" alone is cream in Dutch.
  const words = said.match(/room[ -]temp\p{L}*|[\p{L}\p{M}]+|\p{Extended_Pictographic}/giu) ?? [];
  const isAmount = /\p{N}/u.test(said);
  return !words.every((word) => TRAIT.test(word) || (isAmount && MEASURE.test(word)));
}
