import { placeLines, textsOf } from './blocks';

const read = (text: string) => {
  const placed = placeLines(text.split('\n'));
  return [textsOf(placed, 'ingredients').join(' | '), textsOf(placed, 'directions').join(' | ')];
};

test.each([
  [
    'Ramen\n1 egg\nspring onion\nboil water\nadd the noodles',
    '1 egg | spring onion',
    'boil water | add the noodles',
  ],
  [
    'Rührei\n3 Eier\nSalz\nEier verquirlen\nButter schmelzen',
    '3 Eier | Salz',
    'Eier verquirlen | Butter schmelzen',
  ],
  ['Борщ\nСвекла - 2 шт\nСоль\nСварить бульон', 'Свекла - 2 шт | Соль', 'Сварить бульон'],
  [
    'Борщ\nСвекла - 2 шт.\nТоматная паста - 2 ст. л.\nСоль - по вкусу\nСварить бульон.\nДать настояться.\nБабушка',
    'Свекла - 2 шт. | Томатная паста - 2 ст. л. | Соль - по вкусу',
    'Сварить бульон. | Дать настояться.',
  ],
  [
    '오늘은 전을 만들어요\n부침가루 1컵\n물 1컵\n섞어서 부친다',
    '부침가루 1컵 | 물 1컵',
    '섞어서 부친다',
  ],
  [
    'Salmon bites\n10 mins | 390 cals | 34g protein\n2 salmon fillets\n1 tbsp honey\nFry them.',
    '2 salmon fillets | 1 tbsp honey',
    'Fry them.',
  ],
  [
    'Chili\nground beef\nonion\n2 cans beans\nBrown the beef.\nLid on\nCook it for an hour.',
    'ground beef | onion | 2 cans beans',
    'Brown the beef. | Lid on | Cook it for an hour.',
  ],
  [
    'Potluck\n1 can corn\n2 cups cheese\nMix it all and bake it.\n243 comments',
    '1 can corn | 2 cups cheese',
    'Mix it all and bake it.',
  ],
  [
    'Pie\nA hearty pie for cold evenings.\n900 g beef\n1 egg\nBake it.',
    '900 g beef | 1 egg',
    'Bake it.',
  ],
  [
    'Stew\nA family favorite!\nA pinch of salt\n2 onions\nFry the onions.',
    'A pinch of salt | 2 onions',
    'Fry the onions.',
  ],
  [
    'Brigadeiro\nOne can of condensed milk.\nTwo spoons of cocoa\nStir it in a pan.',
    'One can of condensed milk. | Two spoons of cocoa',
    'Stir it in a pan.',
  ],
  [
    'Omelette\nOne onion.\nTwo eggs.\nFry the onion and add the eggs.',
    'One onion. | Two eggs.',
    'Fry the onion and add the eggs.',
  ],
  [
    'Tostadas\n6 tortillas\n1 can beans\nqueso fresco (any other cheese is great too.)\nsalsa\nFry them.',
    '6 tortillas | 1 can beans | queso fresco (any other cheese is great too.) | salsa',
    'Fry them.',
  ],
  [
    'Курица\nЛук - 2 шт\nМасло - 150 мл (чтобы смягчить кислоту)\nСоль\nОбжарить лук.',
    'Лук - 2 шт | Масло - 150 мл (чтобы смягчить кислоту) | Соль',
    'Обжарить лук.',
  ],
  ['Jajecznica\n3 jajka\nmasło\nWbić jajka', '3 jajka | masło', 'Wbić jajka'],
  ['Frittata\n4 uova\nsale\nSbattere le uova', '4 uova | sale', 'Sbattere le uova'],
  ['Tumis\n2 telur\ngaram\nMasukkan telur', '2 telur | garam', 'Masukkan telur'],
  [
    '肉豆腐\n豆腐 1丁\nしめじ 1パック\nバター 10g\n蒸して食べる。',
    '豆腐 1丁 | しめじ 1パック | バター 10g',
    '蒸して食べる。',
  ],
  ['두부조림\n두부 1모\n물 100ml\n10분간 조린다', '두부 1모 | 물 100ml', '10분간 조린다'],
  ['ポテサラ\n皮をむいた芋 2個\n塩 少々\n混ぜる', '皮をむいた芋 2個 | 塩 少々', '混ぜる'],
  ['Menemen\n3 yumurta\ntuz\nYumurtaları ekleyin', '3 yumurta | tuz', 'Yumurtaları ekleyin'],
  [
    'Salat\n1 Gurke, in kleinen Würfeln\nÖl zum braten\n2 Tomaten\nMischen.',
    '1 Gurke, in kleinen Würfeln | Öl zum braten | 2 Tomaten',
    'Mischen.',
  ],
  [
    'Steak\n1 steak\nKosher salt and freshly ground black pepper\nSear it.',
    '1 steak | Kosher salt and freshly ground black pepper',
    'Sear it.',
  ],
  [
    'Greek salad\ntomatoes\nfeta\nolives\nChop the tomatoes and toss them.',
    'tomatoes | feta | olives',
    'Chop the tomatoes and toss them.',
  ],
  [
    'خورش\nگوشت ۵۰۰ گرم\nلیمو عمانی ۴ عدد\nگوشت را بپزید.',
    'گوشت ۵۰۰ گرم | لیمو عمانی ۴ عدد',
    'گوشت را بپزید.',
  ],
  [
    'Pour 4 personnes :\n4 escalopes\n20 cl de crème\nFaites revenir les escalopes.',
    '4 escalopes | 20 cl de crème',
    'Faites revenir les escalopes.',
  ],
  [
    'Grovbrød\n500 g mel\n7 dl vann\nElt i 10 min\nHev i 1 time\nForm to brød\nStek i 45 min',
    '500 g mel | 7 dl vann',
    'Elt i 10 min | Hev i 1 time | Form to brød | Stek i 45 min',
  ],
  [
    "Soupe\n600 g de potiron\n500 g d'eau\nPotiron 5 s/vit 5\nEau 20 min/100°/vit 1",
    "600 g de potiron | 500 g d'eau",
    'Potiron 5 s/vit 5 | Eau 20 min/100°/vit 1',
  ],
  [
    'Bowls\nMacros: 520 cal 45P 50C\n2 lbs chicken\n1 can corn\nGrill the chicken.\nPer bowl: 520 kcal, 45 g protein',
    '2 lbs chicken | 1 can corn',
    'Grill the chicken.',
  ],
  [
    'Cake\nNutrition: Per serving\nkcal 572\nfat 35g\nIngredients\n2 eggs\nMethod\nBake it.',
    '2 eggs',
    'Bake it.',
  ],
  [
    'Sourdough\nBread flour 80%\nWater 75%\nSalt 2%\nBake 40 min.',
    'Bread flour 80% | Water 75% | Salt 2%',
    'Bake 40 min.',
  ],
  [
    'Fried rice\n1. 2 cups rice\n2. 2 eggs\n3. soy sauce\n4. scramble the eggs\n5. add the rice',
    '1. 2 cups rice | 2. 2 eggs | 3. soy sauce',
    '4. scramble the eggs | 5. add the rice',
  ],
  [
    'tortilla\n6 huevos\n1 kg patatas\nfreir las patatas\ncuajar',
    '6 huevos | 1 kg patatas',
    'freir las patatas | cuajar',
  ],
  [
    'Paj\n3 dl mjöl\n125 g smör\nGrädda 25 min.\nMånga hälsningar\nKarin från jobbet i stan',
    '3 dl mjöl | 125 g smör',
    'Grädda 25 min.',
  ],
  [
    'Burgers\n500 g mince\n4 buns\nHow to make the sauce\n2 tbsp mayo\nSalad recipe:\n1 cup slaw\nFry them.',
    '500 g mince | 4 buns | How to make the sauce | 2 tbsp mayo | Salad recipe: | 1 cup slaw',
    'Fry them.',
  ],
  [
    'Zopf\n500 g Mehl\n250 ml Milch\nAlles verkneten.\nViele liebe Grüße, Oma\nP.S. Vor dem Backen mit Ei bestreichen.',
    '500 g Mehl | 250 ml Milch',
    'Alles verkneten. | P.S. Vor dem Backen mit Ei bestreichen.',
  ],
  [
    'Бульон\nКурица 1 шт\nМорковь 1 шт\nВарить 2 часа.\nПоложить целую луковицу.\nПосолить в самом конце.',
    'Курица 1 шт | Морковь 1 шт',
    'Варить 2 часа. | Положить целую луковицу. | Посолить в самом конце.',
  ],
  [
    'الكبسة\n٢ كوب أرز\n١ دجاجة\nطريقة عمل الكبسة\nنقلي الدجاجة.',
    '٢ كوب أرز | ١ دجاجة',
    'نقلي الدجاجة.',
  ],
  [
    'Our salsas\nChimichurri\n1 cup parsley\n4 cloves garlic\nChop it all.\nGuacamole\n2 cups avocado\n1 lime\ncilantro\nMash it all.',
    'Chimichurri: | 1 cup parsley | 4 cloves garlic | Guacamole: | 2 cups avocado | 1 lime | cilantro',
    'Chimichurri: | Chop it all. | Guacamole: | Mash it all.',
  ],
])('without headings: %s', (text, ...lists) => expect(read(text)).toEqual(lists));

test.each([
  [
    'two languages',
    'Soto\nBahan:\n1 ayam\n3 telur\n2 bawang\nCara:\nRebus ayam.\nChicken soup\nIngredients:\n1 chicken\n3 eggs\n2 onions\nMethod:\nBoil it.',
    '1 ayam | 3 telur | 2 bawang',
    'Rebus ayam.',
  ],
  [
    'two lists',
    'Bread\nIngredients:\n1 egg\n3 cups flour\n2 tsp salt\nZutaten:\n5 cups flour\n7 g yeast\n4 g salt\nMethod:\nBake it.',
    '1 egg | 3 cups flour | 2 tsp salt | 5 cups flour | 7 g yeast | 4 g salt',
    'Bake it.',
  ],
  [
    'two recipes',
    'Oat cakes\nIngredients\n1 cup oats\nMethod\nBake it.\nBerry sauce\nIngredients\n1 cup berries\nMethod\nBoil it.',
    '1 cup oats | Berry sauce: | 1 cup berries',
    'Bake it. | Berry sauce: | Boil it.',
  ],
  [
    'a part behind the steps',
    'Curry\n1 chicken\n2 onions\nMethod\nFry it.\nServe with rice\nIngredients for the rice\n1 cup rice\nMethod\nBoil it.',
    '1 chicken | 2 onions | 1 cup rice',
    'Fry it. | Serve with rice | Boil it.',
  ],
  [
    'a time over the ingredients',
    'Rührei\nZutaten\nunter 30 Minuten\n2 Eier\nSalz\nAlles verrühren und braten.',
    'unter 30 Minuten | 2 Eier | Salz',
    'Alles verrühren und braten.',
  ],
  [
    'the story of a blog',
    `Fries\nWhat you need for fries\nPotatoes – floury ones\nHow to make them${'\nFry them.'.repeat(30)}\nIngredients\n2 potatoes\n1 cup oil\nMethod\nCut the potatoes.`,
    '2 potatoes | 1 cup oil',
    'Cut the potatoes.',
  ],
  [
    'a question over the steps',
    'Pesto\nIngredienti\n50 g basilico\nCOME PREPARARE IL PESTO\nPestate tutto.',
    '50 g basilico',
    'Pestate tutto.',
  ],
  [
    'headings in two languages',
    'Ingredients 材料:\n2 eggs\nMethod / 做法\nBoil them.',
    '2 eggs',
    'Boil them.',
  ],
  [
    'a first step that names the ingredients',
    'Soup\nIngredients\n2 eggs\nDirections\nGather the ingredients.\nBoil the eggs.',
    '2 eggs',
    'Gather the ingredients. | Boil the eggs.',
  ],
  [
    'the same words over the list',
    'Soup\nGather the ingredients:\n2 eggs\nsalt\nDirections\nBoil the eggs.',
    '2 eggs | salt',
    'Boil the eggs.',
  ],
  [
    'steps in one line, of which one begins with a figure',
    'どら焼き\n材料\n卵 2個\n作り方: 1. 卵を混ぜる 2. 10分寝かせる 3. 焼く',
    '卵 2個',
    '1. 卵を混ぜる | 2. 10分寝かせる | 3. 焼く',
  ],
  [
    'a time that a step tells',
    'Muffins\nIngredients\n2 eggs\nDirections\nMix.\nBaking time 25 minutes at 180°C',
    '2 eggs',
    'Mix. | Baking time 25 minutes at 180°C',
  ],
  [
    'servings behind the steps',
    'Cookies\nIngredients\n2 eggs\nDirections\nBake them.\nMakes 4 dozen.',
    '2 eggs',
    'Bake them.',
  ],
  [
    'what else is said behind servings',
    'Cookies\nIngredients\n2 eggs\nDirections\nBake them.\nMakes 30. Store them in a tin.',
    '2 eggs',
    'Bake them. | Makes 30. Store them in a tin.',
  ],
  [
    'servings for the second time',
    'Cookies\nServes 6\nIngredients\n2 eggs\nDirections\nBake them.\nMakes 24 cookies.',
    '2 eggs',
    'Bake them. | Makes 24 cookies.',
  ],
  [
    'servings behind a name that tells them',
    'Cookies for 4 people\nIngredients\n2 eggs\nDirections\nBake them.\nMakes 24 cookies.',
    '2 eggs',
    'Bake them. | Makes 24 cookies.',
  ],
  [
    'a note about the servings',
    'Cake\nIngredients\n2 eggs\nMethod\nBake it\nso good\nNote: Serves 4 with cream',
    '2 eggs',
    'Bake it | so good',
  ],
  [
    'an ingredient with a point',
    'Zutaten\n2 Eier\n1 Zwiebel\n1.0 Rote Bete\nZubereitung\nKochen.',
    '2 Eier | 1 Zwiebel | 1.0 Rote Bete',
    'Kochen.',
  ],
])('%s', (_, text, ...lists) => expect(read(text)).toEqual(lists));

test.each([
  ['a thrifty dinner', 'Pasta bake\nPasta 500 g £0.70\nPassata 1 l £0.55\nBake it for 30 mins'],
  [
    'a recipe among what to buy',
    '500 g mince\n1 onion\ntoilet paper\nFry the onion and the mince.',
  ],
  [
    'lemons that are washed',
    'Marmalade\n1 kg lemons, scrubbed with soap\n1 kg sugar\nBoil until set.',
  ],
  [
    'meals of a feast',
    'Christmas\nBreakfast:\n2 eggs\n1 cup milk\nDinner:\n1 goose\n5 apples\nFry the eggs.\nRoast the goose.',
  ],
])('%s is a recipe', (_, text) =>
  expect(read(text)).toEqual([expect.stringMatching(/ \| /), expect.stringMatching(/\w/)]),
);

test.each([
  ['a workout', 'Тренировка\nПриседания - 30 раз\nПланка - 1 минута\nПовторить 3 раза.'],
  ['a packing list', 'Packliste\n3 T-Shirts\n2 Hosen\n1 Badehose'],
  ['a menu', 'Menu\nBurger 12\nFries 4\nCola 3'],
  ['drinks', 'Getränke\nCola 0,2 l 2,50\nBier 0,3 l 3,20'],
  ['offers', 'Angebote\nTomaten 500 g 1,99 €\nButter 250 g 1,49 €'],
  ['what to buy', 'Einkaufen\nMilch\nKäse\nBrot\nBitte auch das Paket abholen!'],
  ['slime', 'Slime\n1/2 cup white glue\n1 tsp baking soda\nMix and knead it.'],
  ['a diet', 'Monday\nBreakfast: 2 eggs, 1 slice toast\nLunch: 150 g tuna, 1 tomato'],
  ['more than food to buy', 'Courses\n6 oeufs\nun dentifrice\npapier toilette'],
  ['medicine', 'Парацетамол - 500 мг\nРомашка - 2 пакетика\nПринимать после еды.'],
])('%s lists no ingredients', (_, text) => expect(read(text)[0]).toBe(''));
