import { type AppLanguageCode, isAppLanguageCode } from '#/i18n/languages';

/** Letters that give a language away, the more particular ones first. */
const SCRIPTS: [code: AppLanguageCode, letters: RegExp][] = [
  ['ja', /[\u3040-\u30ff]/g],
  ['ko', /[\uac00-\ud7af]/g],
  ['ch', /[\u4e00-\u9fff]/g],
  ['he', /[\u0590-\u05ff]/g],
  ['ar', /[\u0600-\u06ff]/g],
  ['hi', /[\u0900-\u097f]/g],
  ['ru', /[\u0400-\u04ff]/g],
];

/** What nearly every recipe of the language has: small words, and the same few of each kitchen. */
const WORDS: [code: AppLanguageCode, words: string][] = [
  [
    'en',
    `the and with until of in to for add minutes or hour salt oil butter egg eggs milk flour sugar water
    onion garlic tbsp tsp cup cups tablespoon teaspoon bake cook fry mix stir cut everything
    bread jam cheese vinegar slice slices`,
  ],
  [
    'de',
    `und mit der die das den bis im zum dazu in minuten oder stunde salz öl butter ei eier milch mehl zucker
    wasser zwiebel knoblauch el tl esslöffel teelöffel backen kochen braten mischen verrühren schneiden alles
    brot käse essig scheibe scheiben`,
  ],
  [
    'fr',
    `et avec les des une un dans pendant jusqu du de le la à au minutes ou heure sel huile beurre œuf œufs oeufs
    lait farine sucre eau oignon ail cuillère cuillères soupe cuire mélanger ajouter couper tout
    pain fromage vinaigre tranche tranches`,
  ],
  [
    'es',
    `con los las una un hasta durante el la de y en minutos o hora sal aceite mantequilla huevo huevos leche
    harina azúcar agua cebolla ajo cucharada cucharadas taza hornear cocer freír mezclar añadir cortar todo
    pan queso vinagre rebanada rebanadas`,
  ],
  [
    'it',
    `con gli il la le per fino una un di della e nel in minuti o ora sale olio burro uovo uova latte farina
    zucchero acqua cipolla aglio cucchiaio cucchiai cuocere friggere mescolare aggiungere tagliare tutto
    pane formaggio aceto fetta fette`,
  ],
  [
    'pt',
    `com os uma um até e o em do da de por minutos ou hora sal óleo azeite manteiga ovo ovos leite farinha
    açúcar água cebola alho colher colheres xícara xícaras assar cozinhar fritar misturar cortar tudo
    pão queijo vinagre fatia fatias`,
  ],
  [
    'nl',
    `en met het een de tot in voor van minuten of uur zout olie boter ei eieren melk bloem suiker water ui
    knoflook el tl eetlepel theelepel bak bakken koken mengen roeren snijd snijden alles
    brood kaas azijn plak plakken sneetjes`,
  ],
  [
    'sv',
    `och med till i en ett på det tills minuter eller timme salt olja smör ägg mjölk mjöl socker vatten lök
    vitlök msk tsk grädda koka stek blanda vispa rör skär allt
    bröd ost vinäger ättika skiva skivor`,
  ],
  [
    'da',
    `og med til i en et på det indtil minutter eller time salt olie smør æg mælk mel sukker vand løg
    hvidløg spsk tsk bag kog steg bland pisk rør skær alt
    brød ost eddike skive skiver`,
  ],
  [
    'no',
    `og med til i en et på det til minutter ikke eller time salt olje smør egg melk mel sukker vann løk
    hvitløk ss ts stek kok bland visp rør skjær alt
    brød ost eddik skive skiver`,
  ],
  [
    'pl',
    `i z na do oraz przez w aż się minut lub godzina sól soli olej oleju masło masła jajko jajka mleka mąki cukru
    wody cebula czosnek łyżka łyżki łyżeczka piec gotować smażyć wymieszać dodać pokroić wszystko
    chleb chleba ser sera ocet octu kromka kromki`,
  ],
  [
    'ro',
    `și cu în la pe până o un de minute sau oră sare ulei unt ou ouă lapte făină zahăr apă ceapă usturoi
    lingură linguri linguriță coace fierbe prăjește amestecă adaugă taie tot
    pâine brânză oțet felie felii`,
  ],
  [
    'tr',
    `ve ile bir için kadar daha dakika veya saat tuz yağ zeytinyağı tereyağı yumurta süt şeker soğan sarımsak
    kaşığı bardağı pişirin kızartın karıştırın ekleyin doğrayın hepsini
    ekmek peynir sirke su dilim bardak`,
  ],
  [
    'id',
    `dan dengan hingga yang ke aduk menit atau jam garam minyak mentega telur susu tepung gula air bawang
    putih sdm sdt butir siung piring rebus goreng tumis kocok masukkan potong semua
    roti keju cuka lembar`,
  ],
  [
    'ms',
    `dan dengan sehingga yang ke kacau minit atau jam garam minyak mentega telur susu tepung gula air bawang
    putih sudu ulas cawan rebus goreng tumis pukul masukkan potong semua
    roti keju cuka keping`,
  ],
  [
    'fil',
    `ang ng sa at mga hanggang ilagay minuto o oras asin mantika mantikilya itlog gatas harina asukal tubig
    sibuyas bawang kutsara kutsarita tasa pakuluan iprito igisa haluin hiwain lahat
    tinapay keso suka hiwa`,
  ],
];

/** Other names for languages that the app knows under a code of its own. */
const NAMES: Record<string, AppLanguageCode> = {
  zh: 'ch',
  nb: 'no',
  nn: 'no',
  tl: 'fil',
  iw: 'he',
};

/**
 * The language of a recipe in the app's codes: as its page says, else as its words show. Where a few words
 * show none, or two alike, it is that of whoever brings them: nobody wants their own translated.
 */
export function languageOf(text: string, given?: string, own?: string): AppLanguageCode {
  const likely = namedLanguage(own);
  const unshown = given ? undefined : likely;
  return namedLanguage(given) ?? shownLanguage(text, likely) ?? unshown ?? 'en';
}

/** Undefined for a language that the app doesn't have. */
export function namedLanguage(given?: string): AppLanguageCode | undefined {
  const code = given?.toLowerCase().split(/[-_]/)[0] ?? '';
  const named = Object.hasOwn(NAMES, code) ? NAMES[code] : code;
  return isAppLanguageCode(named) ? named : undefined;
}

/** A few pages tell; broken ones can hold megabytes. */
const ENOUGH = 20_000;

/** Undefined where nothing in the text points to one of the app's languages. */
export function shownLanguage(
  whole: string,
  likely?: AppLanguageCode,
): AppLanguageCode | undefined {
  const text = whole.slice(0, ENOUGH);
  const letters = text.match(/\p{L}/gu)?.length ?? 0;
  for (const [script, pattern] of SCRIPTS) {
    if ((text.match(pattern)?.length ?? 0) < letters / 5 || letters === 0) continue;
    return script === 'ar' && /[پچژگکی]/.test(text) ? 'fa' : script;
  }
  const words = text.toLowerCase().match(/\p{L}+/gu) ?? [];
  const scores = WORDS.map(([language, common]) => {
    const known = new Set(common.split(/\s+/));
    return { language, score: words.filter((word) => known.has(word)).length };
  });
  const best = scores.reduce((best, next) =>
    next.score > best.score || (next.score === best.score && next.language === likely)
      ? next
      : best,
  );
  return best.score > 0 ? best.language : undefined;
}
