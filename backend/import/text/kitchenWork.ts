import { anyOf, fold, WORD_END, WORD_START, wordsPattern } from '../../recipes/words';
import { VERBS } from './lineShapes';

/** What is done to food and to little else. */
const COOKING = anyOf(`
bake, baste, blanch, boil, braise, bring to a boil, bring to the boil, broil, cook, fry, garnish, grill, marinate, poach, roast, saute, sear, shake with ice, simmer, steam, steep, toast`);
/** What candles and slime are made with as well. */
const HANDWORK = anyOf(`
arrange, beat, blend, blitz, chop, combine, cream, dice, drain, drizzle, grate, heat, knead, layer, mash, melt, microwave, mince, mix, muddle, peel, preheat, puree, season, shake, shred, sift, slice, sprinkle, stir, strain, toss, whip, whisk`);

/** How the verbs of other languages begin. */
const BEGINNINGS = anyOf(`
koch, aufkoch, köchel, backe, brate, anbrat, dünst, andünst, rühr, verrühr, misch, vermisch, vermeng, knet, verknet, schäl, schneid, erhitz, pürier, würz, abschmeck, unterheb, servier, kook, bak de, bak het, meng, roer, snij, schil, verhit, klop
koka, koge, kog op, stek, grädda, bages, vispa, visp, pisk, bland, smält, smelt, hack, hak, skär, skær, skjær, rör, rør
cuire, cuis, mélang, fouett, battez, battre, éminc, épluch, enfourn, mijot, revenir, préchauff, mixe, coupe, fondre
coce, cocin, cuec, horne, freír, freí, fríe, sofr, mezcl, bate, batir, batim, herv, hierv, pela, pica, corta, calient, tritur, cozinh, asse, mistur, bata, refog, frit, ferv, mexa
cuoc, mescol, inforn, rosol, soffrigg, frigg, boll, impast, frull, tagli, affett, condite, tosta, fierb, amestec, prăj, coace, toac
gotuj, gotow, ugot, zagot, smaż, podsmaż, usmaż, piec, upiec, ubić, ubij, schłodz, miesz, wymiesz, pokr, вари, отвар, свари, жар, обжар, выпека, запека, смеша, перемеша, нареж, нарез, взбе, взби, замес
pişir, kavur, karıştır, doğra, çırp, haşla, kızart, aduk, tumis, goreng, rebus, masak, kukus, campur, lutuin, igisa, pakuluan, haluin, iprito
מערבב, לערבב, מבשל, לבשל, אופים, לאפות, מטגנ, קוצצ, مخلوط, سرخ, تفت, بپز, पका, भून, मिला, उबाल
vař, uvař, osmaž, smích, nakráj, kuha, skuha, prži, főz, süt, süss, kever, párol, keitä, paista, sekoita, βραζ, βρασ, ψην, ψησ, ανακατ, τηγαν, luộc, nấu, xào, chiên, trộn, ướp, ผัด, ต้ม, ทอด
混ぜ, 炒, 煮, 焼, 茹, 揚げ, 蒸, 切, 烤, 煎, 炸, 拌, 볶, 끓, 섞, 썰, 굽`);

/** Arabic puts letters before a verb's root as well. */
const ROOTS = anyOf('خلط, طبخ, طحن, خبز, خفق, سلق, قلب');

/** Where an order begins: "keep it away from heat" heats nothing. */
const ORDER = String.raw`(?:^|[\n.,;:!)] ?|\b(?:and|then|now|just|first|next|let it|i|we|you|\w{3,12}ly|bowl|pan|pot|pressure|deep|stir)[ -])`;

const COOKS = new RegExp(`${ORDER}${COOKING}${WORD_END}`, 'u');
const WORK = new RegExp(`${ORDER}${HANDWORK}${WORD_END}|\\d ?[°º℃]`, 'u');
const WORK_ABROAD = new RegExp(`${WORD_START}${BEGINNINGS}|${ROOTS}`, 'u');

const KITCHEN_WORDS = wordsPattern(`
min, minute, minutes, minuten, minuti, minutos, minuter, minutter, minut, minuuttia, perc, dakika, menit, minit, минут, минуты, хвилин, λεπτά, דקות, دقيقة, دقائق, دقیقه, मिनट, phút, นาที, 分, 분
oven, ofen, backofen, horno, forno, ugn, ugnen, ovn, ovnen, cuptor, piekarnika, духовке, pan, pfanne, poêle, sartén, padella, panela, bowl, schüssel, saladier, bol, ciotola, tigela, kom, skål
verrühren, mischen, kochen, mélanger, mélangez, ajouter, ajoutez, cuire, mezclar, mezcla, añadir, agregar, misture, adicione, mescolate, aggiungete, aggiungere, meng, voeg, blanda, bland, wymieszać, dodać, ekleyin, aduk, masukkan, добавить, добавьте, 混ぜ, 加え, 炒, 煮, 加入, 넣고`);

/** Whether a text speaks of what is done in a kitchen. */
export const speaksOfCooking = (text: string) =>
  VERBS.test(text) || /\d\s*[°º℃]/.test(text) || KITCHEN_WORDS.test(fold(text));

/** Whether food is worked on. Any how-to adds, places and waits; few whisk or simmer. */
export const tellsKitchenWork = (text: string, isEnglish: boolean) =>
  tellsCooking(text) ||
  WORK.test(fold(text)) ||
  (!isEnglish && (WORK_ABROAD.test(fold(text)) || speaksOfCooking(text)));

/** Whether an English text cooks what it speaks of, so that it must be food. */
export const tellsCooking = (text: string) => COOKS.test(fold(text));
