/**
 * What a thing is like, in one line for each language. A word that some shops also sell something by has no
 * place here, as the Dutch "gehakt" (minced, and mince).
 */
const TRAITS = `
large|small|medium|big|ripe|fresh|frozen|soft|very|whole|organic|skinless|boneless|optional|[a-z]{2,}(?<!e)ed|cut|beaten|thin|thick|(?:coarse|fine|fresh|light|rough|thick|thin)ly|and|plus|more|extra|red|green|white|yellow|black|ground|raw|cold|room|temperature
gro(?:ß|ss)(?:e[nrs]?)?|klein(?:e[nrs]?)?|mittel(?:groß)?|frisch(?:e[nrs]?)?|reife?|bio|getrocknet|gehackt|geschnitten|geschält|gewürfelt|gerieben|gemahlen|fein|grob|(?:fest|mehlig)kochend|ungesalzen|und|rot|grün|weiß|gelb|schwarz|geschmolzen|trocken
grande?s?|gros(?:ses?)?|petite?s?|moyen(?:ne)?s?|frais|fraîches?|mûrs?|émincée?s?|coupée?s?|épluchée?s?|finement|rouges?|verte?s?|blanc(?:he)?s?|râpée?s?|moulue?s?|facultati(?:f|ve)s?
grandes?|pequeñ[oa]s?|median[oa]s?|fresc[oa]s?|madur[oa]s?|pelad[oa]s?|picad[oa]s|y|roj[oa]s?|verdes?|blanc[oa]s?|rallad[oa]s?|molid[oa]s?|cortad[oa]s?|opcional(?:es)?
grand[ei]|piccol[oaie]|medi[oaie]|fresc(?:[oa]|h[ie])|matur[oaie]|tritat[ei]|ross[oaie]|verd[ei]|bianc(?:[oa]|h[ie])|grattugiat[oaie]|opzionale
pequen[oa]s?|médi[oa]s?|picad[oa]|descascad[oa]s?|vermelh[oa]s?|branc[oa]s?|ralad[oa]s?|moíd[oa]s?
groot|grote|kleine|verse?|rijpe?|gesneden|gesnipperde?|geraspte?|fijn|rode|rood|groene?|witte?|optioneel
stora?|stort|små|färska?|färskt|mogna?|hackade?|hackat|skivade?|skivat|röda?|gröna?|vita?|finhackade?|finhackat|rivna|riven|rivet
store|friske?|ferske?|modne?|hakkede|skivet|røde?|grønne?|hvi[dt]e?|fint?hakket|revet|valgfritt?
duż[yae]|mał[yae]|śwież[yae]|dojrzał[yae]|posiekan[yae]|pokrojon[yae]|obran[yae]|czerwon[yae]|zielon[yae]|biał[yae]|drobno|start[yae]|opcjonalnie
mar[ei]|mică?|medi[ie]|proaspăt[ăe]?|proaspeți|copt|coapte|tocate|tocați|verzi|opțional
(?:крупн|спел|нарезанн|красн|бел|зел[её]н)(?:ый|ая|ое|ые)|(?:мелк|больш|маленьк)(?:ий|ой|ая|ое|ие)|свеж(?:ий|ая|ее|ие)|мелко|нарезать|(?:кольц|полукольц|кубик|ломтик)ами|соломкой|тёрт(?:ый|ая|ое)|тертый|тертая|по|желанию
büyük|küçük|orta|boy|taze|olgun|doğranmış|dilimlenmiş|rendelenmiş|kırmızı|yeşil|beyaz|isteğe|bağlı
كبيرة?|صغيرة?|متوسطة?|طازجة?|ناضجة?|مقطعة?|أحمر|أخضر|أبيض|اختياري
بزرگ|کوچک|متوسط|تازه|رسیده|خرد|شده|قرمز|سبز|سفید
(?:גדול|קטן|קטנ|בינוני|טרי|קצוצ|חתוכ)(?:ה|ים|ות|ם)?|קצוץ|חתוך|טרייה|אדום|ירוק|אופציונלי
बड़[ाेी]|छोट[ाेी]|ताज़?ा|पक[ाेी]|कट[ाेी]|हुआ|हुए|हुई|लाल|हर[ाेी]
大|小|大的|小的|中等|新[鲜鮮]|切碎|切片|切[块塊]|切[丝絲]|切丁|去皮|可[选選]
大きめ|小さめ|みじん切り|薄切り|千切り|角切り|お好みで
큰|작은|큰것|작은것|것|다진|썬|신선한|선택
besar|kecil|sedang|segar|matang|iris|hiris|cincang|potong|merah|hijau|putih|dihiris|dipotong|opsional|pilihan
malaki|maliit|sariwa|hinog|hiniwa|tinadtad`;

/**
 * What an amount counts or measures: "2 jars" is how much there is of what stands before. Cups, rolls and bars
 * are units too, but also things to buy.
 */
const MEASURES = `
k?g|grs?|m?l|lt|[cd]l|oz|lbs?|pounds?|(?:kilo|milli)?(?:gramm?e?|lit(?:re|er))s?|kilos?|dozen|euros?|cans?|tins?|jars?|bottles?|bags?|box(?:es)?|packs?|packets?|cartons?|tubs?|slices?|bunch(?:es)?|pieces?
Dosen?|Flaschen?|Glas|Gläser|Packung(?:en)?|Päckchen|Pck|Pkg|Pkt|Stück|Stk|St|Becher|Bund|Beutel|Tüten?|Kisten?|Scheiben?
boîtes?|bouteilles?|paquets?|pots?|sachets?|bocal|bocaux|pièces?|barquettes?|bottes?|tranches?|douzaines?
latas?|botellas?|paquetes?|botes?|cajas?|cartones|lonchas?|bolsas?|unidades|docenas?|litros?|gramos?
scatol[ae]|scatolett[ae]|lattin[ae]|bottigli[ae]|pacc[oh]i?|pacchett[oi]|confezion[ei]|vasett[oi]|barattol[oi]|pezz[oi]|fett[ae]|litr[oi]|etti|grammi
garrafas?|pacotes?|caixas?|frascos?|fatias?|dúzias?|gramas?
blik(?:ken|jes?)?|fles(?:sen)?|pak(?:ken|jes?)?|pot(?:ten|jes?)?|zak(?:ken|jes?)?|stuks?|doos
burk(?:ar)?|flask(?:a|or)|paket|förp|påsar?|st|knippen?
dåser?|flasker?|pakker?|poser?|bokser?|stk
puszk[ai]|puszek|butelk[ai]|butelek|opakowani[ae]|opakowań|słoik(?:i|ów)?|paczk[ai]|paczek|sztuk[ai]?|szt|litry?
cutii?|conserve|sticle|sticlă|pachete?|borcane?|bucăți|buc|litri|grame
шт|штук[аи]?|бан(?:ка|ки|ок)|бутыл(?:ка|ки|ок)|пач(?:ка|ки|ек)|упаков(?:ка|ки|ок)|десяток|к?г|м?л|литра?
kutu|şişe|paket|kavanoz|adet|tane|demet
علبة|علب|عبوة|عبوات|زجاجة|زجاجات|كيس|أكياس|حبة|حبات|كيلو|لتر|جرام|غرام
عدد|بسته|قوطی|بطری|شیشه|کیلو|لیتر|گرم
קופס(?:ה|אות)|בקבוק(?:ים)?|חביל(?:ה|ות)|שקי(?:ת|ות)|יחידות|יח|ליטר|קילו|גרם
पैकेट|डिब्बा|डिब्बे|बोतल|बोतलें|किलो|लीटर|ग्राम|पीस
[盒包袋瓶罐个個只隻根颗顆粒片块塊条條把斤克升打]|公斤|千克|毫升
[個本枚玉丁束缶株箱]|パック|袋入り|入り|グラム|キロ|リットル
개|병|팩|봉지?|캔|통|모|판|단|마리|묶음
kaleng|botol|bungkus|kotak|buah|biji|butir|ikat|keping
kahon|bote|piraso|supot|garapon`;

/** What follows these says more of a thing, and names none to buy: "cut into strips", "or butter". */
const JOINTS = `
or|in|into|to|for|with|without|from|at|as|if|on|until|lengthwise|crosswise|oder|für|zum|zur|mit|ohne|aus|nach|voor|zonder
pour|avec|sans|para|con|sin|per|senza|com|sem|pentru|cu|fără|sau|för|till?|utan|uden|uten|eller|do|bez|lub|для|без|с|или
veya|untuk|dengan|tanpa|atau|أو|مع|بدون|یا|برای|או|עם|ללא|בלי|या`;
/** The same, where something stands in front of them: elsewhere some of them mean "a", as in "en gurka". */
const JOINTS_INSIDE = 'en|em|a|à|i|w|în|на|nang|sa';

const anyOf = (table: string) => new RegExp(`^(?:${table.trim().replaceAll('\n', '|')})$`, 'iu');
const TRAIT = anyOf(TRAITS);
const MEASURE = anyOf(MEASURES);
const JOINT = new RegExp(
  `(?<=^|[\\p{L}\\p{M}] )(?:${JOINTS.trim().replaceAll('\n', '|')})(?= )|(?<=\\p{L} )(?:${JOINTS_INSIDE})(?= )`,
  'iu',
);

/** Whether a text names a thing, and doesn't only say how much, how large or how cut: "2 jars, drained". */
export function isThing(text: string): boolean {
  const [said = ''] = text
    .replace(/[(（][^()（）]*[)）]/g, '')
    .trim()
    .split(JOINT);
  const words = said.match(/[\p{L}\p{M}]+|\p{Extended_Pictographic}/gu) ?? [];
  const isAmount = /\p{N}/u.test(said);
  return !words.every((word) => TRAIT.test(word) || (isAmount && MEASURE.test(word)));
}
