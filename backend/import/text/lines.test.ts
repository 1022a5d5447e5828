import { linesOf } from './lines';

test.each([
  [
    'a caption in one line',
    'Feta pasta 🍝 200g feta 350g rigatoni Bake the feta for 20 min and stir.',
    ['Feta pasta', '200g feta', '350g rigatoni', 'Bake the feta for 20 min and stir.'],
  ],
  [
    'one whose foods have capitals',
    'Schnelle Pfannkuchen 🥞 200 g Mehl 2 Eier 300 ml Milch Alles verrühren und in Butter backen.',
    [
      'Schnelle Pfannkuchen',
      '200 g Mehl',
      '2 Eier',
      '300 ml Milch',
      'Alles verrühren und in Butter backen.',
    ],
  ],
  [
    'one with its amounts behind',
    'Вареники 🥟 Творог 400 г, яйцо 1 шт, мука 100 г. Всё смешать и варить.',
    ['Вареники', 'Творог 400 г', 'яйцо 1 шт', 'мука 100 г', 'Всё смешать и варить.'],
  ],
  [
    'a dish and its list',
    'Kuchen: 2 Eier, 1 Pck. Backpulver, Salz. Alles verrühren.',
    ['Kuchen:', '2 Eier', '1 Pck. Backpulver', 'Salz', 'Alles verrühren.'],
  ],
  [
    'a dish and its list over the steps',
    '凉拌黄瓜：黄瓜2根，蒜3瓣，醋1勺\n黄瓜拍碎拌匀',
    ['凉拌黄瓜：', '黄瓜2根', '蒜3瓣', '醋1勺', '黄瓜拍碎拌匀'],
  ],
  [
    'a dish without a sign behind it',
    'Kladdkaka 100 g smör, 2 ägg, 3 dl socker. Grädda i 15 minuter.',
    ['Kladdkaka', '100 g smör', '2 ägg', '3 dl socker', 'Grädda i 15 minuter.'],
  ],
  ['a medicine', 'Cough: 2 tsp syrup, 1 glass water, 3 times a day. Shake it well.'],
  ['an order', 'Order: 2 pizzas, 1 cola, 3 beers. Delivery at 8.'],
  [
    'one without commas',
    '김치볶음밥🔥 김치 150g 밥 2공기 고추장 1큰술 다 넣고 볶으면 끝!',
    ['김치볶음밥', '김치 150g', '밥 2공기', '고추장 1큰술', '다 넣고 볶으면 끝!'],
  ],
  [
    'one with bare headings',
    '無限もやし🌱 材料 もやし1袋 ごま油大さじ1 作り方 全部混ぜるだけ！',
    ['無限もやし', '材料: もやし1袋 ごま油大さじ1', '作り方: 全部混ぜるだけ！'],
  ],
  [
    'ingredients without any sign between them',
    'Gulasch\n500 g Rind 2 Zwiebeln 1 EL Paprika\nAlles kochen.',
    ['Gulasch', '500 g Rind', '2 Zwiebeln', '1 EL Paprika', 'Alles kochen.'],
  ],
  [
    'pictures for bullets',
    'Pasta 🔸 250g Pasta 🔸 Salz 🔸 Alles kochen',
    ['Pasta', '250g Pasta', 'Salz', 'Alles kochen'],
  ],
  ['an ingredient with several amounts', '1/2 cup plus 2 tbsp flour (about 80 g)'],
  [
    'a sentence with amounts',
    'Mix 200g flour and 100g sugar then add 2 eggs and 3 tbsp oil and bake for 20 min at 180 degrees',
  ],
  [
    'steps with times',
    'Zubereitung: alles bei 180 Grad 45 Minuten backen und 10 Minuten ruhen lassen.',
  ],
  ['a story', 'My 3 kids and 2 dogs loved this 1 pot meal we had on our 5 day trip!'],
  ['a label over its value', 'Cook time\n20 min\nServes\n4', ['Cook time: 20 min', 'Serves: 4']],
  [
    'numbers over the steps',
    'Préparation\nÉtape 1\nCuire.\nÉtape 2\nServir.',
    ['Préparation', 'Étape 1: Cuire.', 'Étape 2: Servir.'],
  ],
  [
    'a number in a field',
    'Zutaten für\n4\nPortionen\n4 Eier',
    ['Zutaten für: 4 Portionen', '4 Eier'],
  ],
  [
    'the table of a machine',
    '| Item | Amount |\n|---|---|\n| flour | 200 g |\n| eggs | 2 |',
    ['flour 200 g', 'eggs 2'],
  ],
  [
    'a table with its tabs',
    'Menge\tZutat\n200 g\tMehl\n材料\t分量\n塩\t5g',
    ['200 g Mehl', '材料', '塩 5g'],
  ],
  ['a table with its dish', 'Banana bread\tAmount\nFlour\t250 g', ['Banana bread', 'Flour 250 g']],
  [
    'names over their amounts',
    '材料\n豚こま\n200g\n塩\n生姜\n1かけ\n醤油\n大さじ2\n作り方\n炒める。',
    ['材料', '豚こま 200g', '塩', '生姜 1かけ', '醤油 大さじ2', '作り方', '炒める。'],
  ],
  [
    'amounts over their names, behind a whole one',
    'Ingrédients\n1 pâte brisée\n200 g\nde lardons\n3\nœufs\n20 cl\nde crème\nPréparation\nCuire.',
    [
      'Ingrédients',
      '1 pâte brisée',
      '200 g de lardons',
      '3 œufs',
      '20 cl de crème',
      'Préparation',
      'Cuire.',
    ],
  ],
  [
    'a recipe in each line',
    'Оливье: картофель 4 шт, яйца 5 шт, майонез. Нарезать.\nВинегрет: свёкла 2 шт, огурцы 3 шт, масло. Смешать.',
    [
      'Оливье:',
      'картофель 4 шт',
      'яйца 5 шт',
      'майонез',
      'Нарезать.',
      'Винегрет:',
      'свёкла 2 шт',
      'огурцы 3 шт',
      'масло',
      'Смешать.',
    ],
  ],
  [
    'a mail that was sent on',
    'Von: Anna <anna@example.com>\nDatum: 12. März 2025\nBetreff: AW: Rouladen\nAn: Meg <meg@example.com>\nRinderbrühe: 1000 ml\n4 Rouladen',
    ['Rouladen', 'Rinderbrühe: 1000 ml', '4 Rouladen'],
  ],
  [
    'counted headings',
    '1. 재료\n김치 150g\n2. 양념\n간장 3T\n3. 만드는 법\n1. 볶는다.',
    ['재료', '김치 150g', '양념', '간장 3T', '만드는 법', '1. 볶는다.'],
  ],
  ['chapters of a video', '0:00 Intro\n1:20 Sauce\n2 eggs', ['2 eggs']],
  ['a plan', '0:00 Mix 500 g flour and water.\n0:30 Fold it.'],
  ['times of the day', '8:30 Fold it.\n9:00 Bake it.', ['8:30 Fold it.', '9:00 Bake it.']],
])('%s', (_, text, lines = text.split('\n')) => expect(linesOf(text)).toEqual(lines));
