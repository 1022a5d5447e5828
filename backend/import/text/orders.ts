import { anyOf, fold } from '../../recipes/words';

/** Before these no verb stands: "para la masa" is a title, "todo el azúcar" an ingredient. */
const NO_VERB = anyOf(
  'for, für, pour, para, per, con, avec, mit, all, todo, todos, toutes, tous, tutta, tutti',
);
/** What only a sentence has, and no name of a food. */
const GRAMMAR = [
  // "Pela las patatas", "Schäl die Kartoffeln", "Toss everything"
  `^(?!${NO_VERB} )\\p{L}+ (?:the|it|them|everything|den|die|das|el|las|los|la(?! (?:temp|gust))|le|les|il|lo|gli|os|todo|tudo|tutto|tout|alles|allt) `,
  '^(?:bake|blend|boil|chill|fry|mix|stir) $',
  // "Ajoutez 2 œufs"; the others are nuts, sherry, mayonnaise, molasses and a snack.
  '^(?!(?:nuez|jerez|ma[jy]onez|pekmez|cerez) )\\p{L}{3,}ez ',
  // "Se derrite la mantequilla", "Se fierbe"
  '^s[ei] \\p{L}',
  // Some languages mark what is worked on: "Igisa ang bawang", "파를 썬다", "肉を焼く"
  ' (?:את|را|ang) |(?<!가)[을를] |(?:を.*[すくうむぐぶ]|[\\p{Script=Han}ぁ-ん]る) $',
  // "Мясо нарезать", "Обжарьте лук", "Варим рис"
  '(?:^|[ ,])(?:(?!треть)\\p{L}+[аеиыоу]ть(?:ся)?|\\p{L}{2,}[иьй]те)[ ,]|^\\p{L}{3,}[аеи]м ',
  // "Zwiebeln schneiden und anbraten"
  '(?<! (?:zum|zu|te|het)) \\p{L}{4,}(?:en|ern|eln)(?: und|,) \\p{L}+(?:en|ern|eln) $',
  '^מ(?!לפפ|שמש)\\p{L}{3,}ים ',
  '(?:ें|एं) $',
  // "اغسلي العدس"
  '^\\p{L}[\\p{L}\\p{M}]{2,}ی(?:ها?)? (?:ال|مع |فی )',
  '^\\D*焯水 $|[锅鍋][里裡中内]|[倒加放下][入锅鍋]|勾芡|[关關]火|水[开開]|把(?! $)|[煮炒煎炸蒸拌][至熟匀勻开開香]|^(?!.*(?:适量|少许))\\D{2,}即可 $',
  // "소고기 볶기"; "고기" is meat.
  '(?:갈|굽|끓이|넣|다지|담|데치|무치|버무리|볶|붓|비비|삶|섞|썰|씻|얹|올리|자르|재우|찌|튀기|풀)기 $',
];

/** What a short step begins with, and no food: "Mezcla de especias", "bak choy" and "stir-fry sauce" are ingredients. */
const BEGINNINGS = `
add, boil until, brown the, brown off, brown mince, brown beef, brown meat, boil water, boil for, bring, combine, cook, cover, crack, drain, drizzle, heat, leave, let, melt, mix in, muddle, blitz, pour the, pour it, pour in, pour over, pour into, preheat, put, saute, serve hot, serve immediately, serve over, serve warm, serve with, simmer, sprinkle, stir in, stir until, top with, toss, transfer, whisk, fry until, bake for, bake at, bake until, blend until
añade, añadir, agrega, agregar, bate, batir, calienta, calentar, cocer, corta, cortar, cuece, deja, dejar, fríe, freír, hervir, hierve, hornea, hornear, mezclar, pela, pelar, picar, pica, pon, poner, remueve, servir, sirve, sofríe, sofreír, vierte, escurrir, escurre, licuar, licúa, triturar, tritura, cuajar, amasar, amasa, rallar, enfriar
ajoute, ajouter, battre, couper, cuire, éplucher, enfourner, faire, faites, fais, fouetter, laisser, mélanger, mettre, préchauffer, verser, écraser, égoutter, peler, mixer, râper, hacher, pétrir
aggiungere, aggiungete, aggiungi, bollire, cuocere, cuocete, infornare, infornate, lasciare, lasciate, mescola, mescolare, mescolate, mettere, mettete, metti, sbattere, servire, soffriggere, tagliare, tagliate, versare, versate, frullare, frulla, girare, gira, impastare, impasta, rosolare, rosola, scolare, scola, tritare, unire, unisci
acrescente, adicionar, adicione, asse, assar, bata, bater, coloque, colocar, cozinhar, cozinhe, deixe, despeje, ferva, ferver, fritar, frite, leve, misturar, misture, refogar, refogue, sirva
coza, deixa, faça, junte, triture, cozinha, refoga, mistura o, bota, coloca, junta, cozer, desfiar, escorrer, juntar, mexer, picar, temperar, triturar, untar, enrolar, amassar
breng, doe, giet, kneed, klop, schil, kook, laat, meng, roer, serveer, snij, snijd, verhit, verwarm, voeg
blanda, grädda, hacka, häll, koka, lägg, låt, rör, rulla, servera, skär, smält, tillsätt, vispa, värm, bryn, fräs, puttra, sjud, knåda, jäs
bag, bages, bland, blendes, hæld, kog, læg, lad, pisk, rør, server, skær, smelt, tilsæt, hakk, hell, kok, legg, skjær, stek, tilsett, visp
dodaj, gotuj, pokrój, smaż, ugotuj, upiecz, wlej, wymieszaj, zagotuj, zetrzyj
adaugă, adăugați, amestecă, amestecați, călește, călești, faci, fierbe, fierbi, fierbeți, prăjiți, puneți, tăiați
aduk, angkat, basuh, cuci, didihkan, gaul, iris, kocok, panggang, siapkan, campur, campurkan, goreng, haluskan, hidang, kukus, masak, masukkan, panaskan, potong, rebus, sajikan, tambahkan, tuang, tumis, cairkan, diamkan, dinginkan, hancurkan, kacau, lelehkan, lenyek, saring, seduh, taburkan, tiriskan, tuangkan, uleni
haluin, hiwain, idagdag, igisa, ihain, ilagay, iprito, lutuin, pakuluan
אופים, חותכים, להוסיף, לאפות, לבשל, לחתוך, לטגן, לטרוף, לערבב, טורפים, קוצצים
أضيفي, أضف, اخلطي, نخلط, نسلق, نضع, نضيف, نطبخ, نقطع, نقلي`;

/** What a short step ends with, and no food. "Öl zum Braten" and "gehackt" are of ingredients. */
const ENDINGS = `
abgießen, abschmecken, anbraten, andünsten, aufkochen, backen, braten, dazugeben, dünsten, erhitzen, hacken, hinzufügen, kneten, kochen, köcheln, lassen, mischen, mixen, pürieren, raspeln, reiben, rühren, schälen, schlagen, schmelzen, schneiden, servieren, unterheben, unterrühren, verkneten, vermengen, vermischen, verquirlen, verrühren, verteilen, vorheizen, waschen, würfeln, würzen, zugeben
bakken, fruiten, kloppen, koken, laten, mengen, pureren, raspen, roeren, serveren, snijden, toevoegen, verhitten, afkoelen
doğrayın, dökün, ekleyin, haşlayın, karıştırın, kavurun, kızartın, pişirin, yoğurun, servis edin
çırp, doğra, dök, ekle, haşla, karıştır, kavur, kızart, koy, pişir, süz, yoğur
بپزید, بریزید, بزنید, بگذارید, دهید, کنید
podsmaż, pokrój, ugotuj, wymieszaj`;

const ORDER = new RegExp(
  [
    ...GRAMMAR,
    `^${anyOf(BEGINNINGS)},? `,
    `(?:^|(?<!zum|zu|te|het) )${anyOf(ENDINGS)}(?:,| (?:$|und |en |i |\\())`,
  ].join('|'),
  'u',
);
/** Without its accent, cognac ends like "dodać". */
const POLISH = /(?:^|[ ,])\p{L}{2,}[aeiy]ć(?:[ ,]|$)/u;
/** "끓인다" and "볶아요" end a sentence; "소다" is soda, and "마요" short for mayonnaise. */
const KOREAN = /(?:\u11ab\u1103\u1161|(?<!\u1106\u1161)\u110b\u116d)$/u;

/** "Add the noodles", "Zwiebeln anbraten", "Добавить картофель" */
export function isOrder(line: string): boolean {
  if (/[:：]$/.test(line)) return false;
  const plain = line
    .slice(0, 150)
    // "Oil (to grease the pan)"
    .replace(/\([^()]*\) ?/g, '')
    .replace(/[^\p{L}\p{M})]+$/u, '');
  // "In kleinen Würfeln" ends with a noun.
  const verbal = / \p{Lu}\S*$/u.test(plain) ? plain.replace(/ \S+$/, ' X') : plain;
  return (
    ORDER.test(`${fold(verbal)} `) || POLISH.test(plain) || KOREAN.test(plain.normalize('NFD'))
  );
}
