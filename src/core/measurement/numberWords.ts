const DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९０１２３４５６７８９';
/** The digits of Arabic, Persian, Hindi and Japanese as ours. */
export const inOurDigits = (text: string) =>
  text.replace(/[٠-٩۰-۹०-९０-９]/g, (digit) => String(DIGITS.indexOf(digit) % 10));

/** The small numbers as ingredients and times have them in words, in the app's languages. */
export const NUMBER_WORDS: Record<string, string> = {
  '1/2': `half, media, medio, meia, meio, mezzo, mezza, pół, yarım, نصف, نیم, חצי
halbe, halber, halbes, demi, demie, halve, halv, halvt, jumătate, половина, половину, пол, setengah, kalahating, आधा, आधी`,
  '1 1/2': `eineinhalb, anderthalb, anderhalve, anderhalf, halvannen, halvanden, półtora, półtorej
полтора, полторы, डेढ़`,
  '2 1/2': 'zweieinhalb, tweeënhalf, tweeënhalve, ढाई',
  '1/4': 'ربع, רבע',
  1: 'a, an, one, un, une, una, uno, um, uma, ein, eine, een, en, ett, et, o, jeden, jedna, bir, один, одна, isang, एक, یک',
  2: 'two, deux, dos, due, duas, dois, zwei, twee, två, dwa, dwie, iki, два, две, dalawang, दो, دو, שתי, שני',
  3: 'three, trois, tres, drei, drie, trzy, üç, три, tatlong, तीन, ثلاث, ثلاثة, سه, שלוש',
  4: 'four, أربع, أربعة, چهار, ארבע',
  5: 'five',
  6: 'six',
  7: 'seven',
  8: 'eight',
  9: 'nine',
  10: 'ten',
  12: 'twelve',
};

/** Those that only times have: an ingredient's name may begin with them, as "lima beans" or "quattro formaggi". */
export const MORE_NUMBER_WORDS: Record<string, string> = {
  '1/2': 'half a, half an, one half, halben, jumătate de, आधा, आधे, חצי, 半, 半个, 半個, 반',
  '1 1/2': 'en og en halv, en och en halv',
  '2 1/2': 'to en halv, to og en halv',
  '3 1/2': 'dreieinhalb, drieënhalf, drieënhalve',
  1: 'einer, einem, einen, satu, jedną, одну, 一, 한',
  2: 'to til tre, to-tre, to eller tre, două, dwóch, dua, 二, 两, 兩, 두',
  3: 'tre, três, trei, tiga, 三, 세',
  4: `vier, quatre, cuatro, quattro, quatro, fyra, fire, cztery, patru, четыре, dört, empat, apat na
चार, 四, 네`,
  5: `fünf, cinq, cinco, cinque, vijf, fem, pięć, cinci, пять, beş, lima, limang
पांच, पाँच, خمس, خمسة, پنج, חמש, 五, 다섯`,
  6: `sechs, seis, sei, zes, sex, seks, sześć, șase, шесть, altı, enam, anim na
छह, छः, ست, ستة, شش, שש, 六, 여섯`,
  7: `sieben, sept, siete, sette, sete, zeven, sju, syv, siedem, șapte, семь, yedi, tujuh, pitong
सात, سبع, سبعة, هفت, שבע, 七, 일곱`,
  8: `acht, huit, ocho, otto, oito, åtta, otte, åtte, osiem, opt, восемь, sekiz, delapan, lapan, walong
आठ, ثمان, ثماني, ثمانية, هشت, שמונה, 八, 여덟`,
  9: `neun, neuf, nueve, nove, negen, nio, ni, dziewięć, nouă, девять, dokuz, sembilan, siyam na
नौ, تسع, تسعة, نه, תשע, 九, 아홉`,
  10: `zehn, dix, diez, dieci, dez, tien, tio, ti, dziesięć, zece, десять, sepuluh, sampung
दस, عشر, عشرة, ده, עשר, 十, 열`,
  11: 'eleven, elf, onze, once, undici, elva, elleve, jedenaście, unsprezece, одиннадцать, on bir, sebelas',
  12: 'zwölf, douze, doce, dodici, doze, twaalf, tolv, dwanaście, doisprezece, двенадцать, on iki, dua belas',
  13: 'thirteen, on üç',
  14: 'fourteen, on dört',
  15: `fifteen, fünfzehn, quinze, quince, quindici, vijftien, femton, femten, piętnaście, cincisprezece
пятнадцать, on beş, lima belas, labinlimang, पंद्रह, पन्द्रह, پانزده`,
  16: 'sixteen, on altı',
  17: 'seventeen, on yedi',
  18: 'eighteen, on sekiz',
  19: 'nineteen, on dokuz',
  20: `twenty, zwanzig, vingt, veinte, venti, vinte, twintig, tjugo, tyve, dwadzieścia, douăzeci
двадцать, yirmi, dua puluh, dalawampung, बीस, عشرين, عشرون, بیست, עשרים, 二十, 이십`,
  30: `thirty, dreißig, dreissig, trente, treinta, trenta, trinta, dertig, trettio, tredive, tretti
trzydzieści, treizeci, тридцать, otuz, tiga puluh, tatlumpung, तीस, ثلاثين, ثلاثون, سی, שלושים, 三十, 삼십`,
  40: `forty, vierzig, quarante, cuarenta, quaranta, quarenta, veertig, fyrtio, fyrre, førti
czterdzieści, patruzeci, сорок, kırk, empat puluh, चालीस, أربعين, أربعون, چهل, ארבעים, 四十, 사십`,
  50: `fifty, fünfzig, cinquante, cincuenta, cinquanta, cinquenta, vijftig, femtio, halvtreds, femti
pięćdziesiąt, cincizeci, пятьдесят, elli, lima puluh, पचास, خمسين, خمسون, پنجاه, חמישים, 五十, 오십`,
  60: `sixty, sechzig, soixante, sesenta, sessanta, sessenta, zestig, sextio, seksti
sześćdziesiąt, șaizeci, шестьдесят, altmış, enam puluh, साठ, ستين, شصت, שישים, 六十, 육십`,
  70: 'seventy, siebzig, setenta, settanta, zeventig, sjuttio, семьдесят, yetmiş',
  80: 'eighty, achtzig, ochenta, ottanta, oitenta, tachtig, åttio, восемьдесят, seksen',
  90: 'ninety, neunzig, noventa, novanta, negentig, nittio, девяносто, doksan, 九十',
  100: 'hundred, hundert, cent, cien, ciento, cento, cem, honderd, hundra, hundre, sto, сто, yüz, 百',
};
