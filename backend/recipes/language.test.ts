import { languageOf, shownLanguage } from './language';

// Short everyday recipes, as people type them.
test.each([
  ['en', 'Pancakes. 2 eggs, 200 ml milk, 100 g flour. Whisk everything, fry in butter.'],
  ['en', 'Toast. 2 slices bread, jam.'],
  ['de', 'Pfannkuchen. 2 Eier, 200 ml Milch, 100 g Mehl. Alles verrühren, in Butter backen.'],
  ['de', 'Gurkensalat. 1 Gurke, 2 EL Essig, Salz. Gurke in Scheiben schneiden, mit Essig mischen.'],
  ['de', 'Ofenkartoffeln. 4 Kartoffeln, 1 EL Öl. 1 Stunde backen.'],
  ['fr', 'Crêpes. 250 g de farine, 4 œufs, 500 ml de lait. Mélanger, laisser reposer 1 heure.'],
  ['fr', 'Salade de tomates. 4 tomates, 1 cuillère à soupe d’huile, sel. Couper, assaisonner.'],
  ['fr', 'Purée. 1 kg de pommes de terre, 50 g de beurre. Cuire 20 minutes, écraser.'],
  ['es', 'Ensalada de tomate. 3 tomates, 1 cucharada de aceite, sal. Cortar, aliñar.'],
  ['it', 'Frittata. 4 uova, 50 g di parmigiano. Sbattere le uova, friggere.'],
  [
    'pt',
    'Bolo de cenoura. 3 cenouras, 2 xícaras de farinha, 4 ovos. Bater tudo, assar 40 minutos.',
  ],
  ['pt', 'Salada de tomate. 3 tomates, 1 colher de sopa de azeite, sal. Cortar, temperar.'],
  ['pt', 'Arroz. 1 xícara de arroz, 2 xícaras de água. Cozinhar 15 minutos.'],
  ['nl', 'Pannenkoeken. 250 g bloem, 2 eieren, 500 ml melk. Alles mengen, bakken in boter.'],
  ['nl', 'Komkommersalade. 1 komkommer, 2 el azijn. Schaaf de komkommer.'],
  ['nl', 'Gebakken aardappelen. 1 kg aardappelen, 50 g boter. Bak 20 minuten.'],
  ['sv', 'Tomatsallad. 4 tomater, 1 msk olja, salt. Skär tomaterna, blanda.'],
  ['sv', 'Ugnsbakad potatis. 4 potatisar, smör. Grädda 1 timme.'],
  ['da', 'Pandekager. 3 æg, 5 dl mælk, 250 g mel. Pisk det hele sammen, steg i smør.'],
  ['da', 'Tomatsalat. 4 tomater, 1 spsk olie, salt. Skær tomaterne, bland.'],
  ['da', 'Bagte kartofler. 4 kartofler, smør. Bag i 1 time.'],
  ['no', 'Pannekaker. 3 egg, 5 dl melk, 3 dl mel. Visp sammen, stek i smør.'],
  ['no', 'Tomatsalat. 4 tomater, 1 ss olje, salt. Skjær tomatene, bland.'],
  ['no', 'Bakte poteter. 4 poteter, smør. Stek i ovnen i 1 time.'],
  ['pl', 'Naleśniki. 2 jajka, 500 ml mleka, 250 g mąki. Wymieszać, smażyć na maśle.'],
  ['ro', 'Tost. 2 felii de pâine, cașcaval.'],
  ['ro', 'Salată de roșii. 4 roșii, 1 lingură de ulei, sare. Taie roșiile, amestecă.'],
  ['tr', 'Menemen. 3 yumurta, 2 domates, 1 biber. Domatesleri doğrayın, yumurtaları kırın.'],
  ['tr', 'Çoban salata. 2 domates, 1 salatalık, zeytinyağı. Hepsini doğrayıp karıştırın.'],
  [
    'id',
    'Nasi goreng. 2 piring nasi, 2 butir telur, 3 siung bawang putih. Tumis bawang, masukkan nasi.',
  ],
  ['id', 'Telur dadar. 3 butir telur, 1 sdt garam. Kocok telur, goreng.'],
  [
    'ms',
    'Nasi goreng. 2 cawan nasi, 2 biji telur, 3 ulas bawang putih. Tumis bawang, masukkan nasi.',
  ],
  ['ms', 'Telur dadar. 3 biji telur, 1 sudu teh garam. Pukul telur, goreng.'],
  ['fil', 'Pritong itlog. 2 itlog, mantika, asin. Iprito sa mainit na mantika.'],
  ['ru', 'Блины. 2 яйца, 500 мл молока, 250 г муки. Смешать, жарить на масле.'],
  ['ar', 'سلطة. 3 طماطم، 1 خيار، ملح. قطع الخضار واخلطها.'],
  ['fa', 'نیمرو. ۲ عدد تخم مرغ، نمک، روغن. در روغن سرخ کنید.'],
  ['he', 'חביתה. 2 ביצים, מלח, שמן. לטרוף ולטגן.'],
  ['hi', 'चाय. 2 कप पानी, 1 कप दूध, चीनी। सब उबालें।'],
  ['ja', '卵焼き。卵3個、砂糖大さじ1。混ぜて焼く。'],
  ['ch', '番茄炒蛋。番茄2个，鸡蛋3个，盐少许。鸡蛋炒熟，加入番茄。'],
  ['ko', '계란찜. 계란 3개, 물 1컵, 소금. 섞어서 찐다.'],
])('the language of a short recipe: %s, %s', (language, text) => {
  expect(shownLanguage(text)).toBe(language);
});

test.each([
  ['a text that shows none', 'Guacamole. 2 aguacates, 1 limón.', undefined, 'es', 'es'],
  ['two that it shows alike', 'Tomatsalat. 4 tomater, salt.', undefined, 'no', 'no'],
  ['one that it shows', 'Purée. 1 kg de pommes de terre, 50 g de beurre.', undefined, 'de', 'fr'],
  ['a page in a language that the app lacks', 'Χωριάτικη', 'el', 'de', 'en'],
  ['somebody who has chosen none', 'Guacamole. 2 aguacates, 1 limón.', undefined, '', 'en'],
])('the language of a recipe: %s', (_, text, given, own, expected) => {
  expect(languageOf(text, given, own)).toBe(expected);
});
