import { anyOf, fold } from '../../recipes/words';
import { AMOUNT } from './lineShapes';

/**
 * What a short step begins with, and no food: "Mezcla de especias", "bak choy" and "stir-fry sauce" are
 * ingredients. Longer steps show themselves by their sentences.
 */
const BEGINS = new RegExp(
  `^(?:${anyOf(`
add, boil the, boil until, boil water, boil for, bring, combine, cook, cover, crack, drain, drizzle, heat, leave, let, melt, mix the, mix in, mix everything, pour, preheat, put, serve hot, serve it, serve immediately, serve over, serve warm, simmer, slice the, sprinkle, stir in, stir the, stir until, top with, toss, transfer, whisk, chop the, fry the, fry until, bake for, bake at, bake until, blend until, blend everything
añade, añadir, agrega, agregar, bate, batir, calienta, calentar, cocer, corta, cortar, cuece, deja, dejar, fríe, freír, hervir, hierve, hornea, hornear, mezclar, pela, pelar, picar, pica, pon, poner, remueve, servir, sirve, sofríe, sofreír, vierte
ajoute, ajouter, ajoutez, battez, battre, coupez, couper, cuire, épluchez, éplucher, enfournez, enfourner, faire, faites, fais, fouettez, fouetter, laissez, laisser, mélangez, mélanger, mettez, mettre, préchauffez, préchauffer, servez, versez, verser
aggiungere, aggiungete, aggiungi, bollire, cuocere, cuocete, infornare, infornate, lasciare, lasciate, mescola, mescolare, mescolate, mettere, mettete, metti, sbattere, servire, soffriggere, tagliare, tagliate, versare, versate
acrescente, adicionar, adicione, asse, assar, bata, bater, coloque, colocar, cozinhar, cozinhe, deixe, despeje, ferva, ferver, fritar, frite, leve, misturar, misture, refogar, refogue, sirva
doe, giet, klop, kook, laat, meng, roer, serveer, snij, snijd, verhit, verwarm, voeg
blanda, grädda, hacka, häll, koka, lägg, låt, rör, servera, skär, tillsätt, vispa, värm
hæld, kog, læg, lad, pisk, rør, skær, tilsæt, hakk, hell, legg, skjær, tilsett, visp
dodaj, gotuj, pokrój, smaż, ugotuj, upiecz, wlej, wymieszaj, zagotuj, zetrzyj
adaugă, adăugați, amestecă, amestecați, fierbeți, prăjiți, puneți, tăiați, se adaugă, se amestecă, se bat, se coace, se fierbe, se fierb, se pune, se pun, se prăjește, se toarnă
aduk, angkat, cuci, didihkan, iris, kocok, panggang, siapkan, campur, campurkan, goreng, haluskan, kukus, masak, masukkan, panaskan, potong, rebus, sajikan, tambahkan, tuang, tumis
haluin, hiwain, idagdag, igisa, ihain, ilagay, iprito, lutuin, pakuluan
אופים, חותכים, להוסיף, לאפות, לבשל, לחתוך, לטגן, לטרוף, לערבב, טורפים, מבשלים, מוסיפים, מחממים, מטגנים, מערבבים, קוצצים
أضيفي, أضف, اخلطي, نخلط, نسلق, نضع, نضيف, نطبخ, نقطع, نقلي`)}|\\p{L}+ (?:it|them|everything)|\\p{L}{3,}[аеиыоу]ть|\\p{L}{2,}[иьй]те) `,
  'u',
);

/** What a short step ends with, and no food. "Öl zum Braten" and "gehackt" are of ingredients. */
const ENDS = new RegExp(
  `(?:^|(?<!zum|zu|te|het) )${anyOf(`
abgießen, abschmecken, anbraten, andünsten, aufkochen, backen, braten, dazugeben, dünsten, erhitzen, hacken, hinzufügen, kneten, kochen, köcheln, lassen, mischen, mixen, pürieren, raspeln, reiben, rühren, schälen, schlagen, schmelzen, schneiden, servieren, unterheben, unterrühren, verkneten, vermengen, vermischen, verquirlen, verrühren, verteilen, vorheizen, waschen, würfeln, würzen, zugeben
bakken, fruiten, kloppen, koken, laten, mengen, pureren, raspen, roeren, serveren, snijden, toevoegen, verhitten
doğrayın, dökün, ekleyin, haşlayın, karıştırın, kavurun, kızartın, pişirin, yoğurun, servis edin
بپزید, بریزید, بزنید, بگذارید, دهید, کنید
करें, काटें, डालें, पकाएं, भूनें, मिलाएं, लें, दें`)}$|(?:세요|는다|한다|준다|어요|아요|해요|니다)$|(?:入れる|加える|混ぜる|炒める|煮る|茹でる)$|を.*[るすくうむぐぶ]$`,
  'u',
);

/** "Dodać mąkę"; without its accent, cognac ends like that. */
const POLISH = /^\p{L}{2,}[aeiy]ć /u;

/** "Add the noodles", "Zwiebeln anbraten", "Добавить картофель" */
export function isOrder(line: string): boolean {
  if (AMOUNT.test(line) || /[:：]$/.test(line)) return false;
  const folded = fold(line.slice(0, 150)).replace(/[^\p{L}\p{M})]+$/u, '');
  // "In kleinen Würfeln" ends with a noun.
  const endsWithNoun = / \p{Lu}\S*$/u.test(line.slice(0, 150));
  return BEGINS.test(`${folded} `) || POLISH.test(line) || (!endsWithNoun && ENDS.test(folded));
}
