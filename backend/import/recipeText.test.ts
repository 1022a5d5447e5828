import type { Line } from '../recipes/draft';
import { readRecipeText } from './recipeText';

const texts = (list: { text: string }[]) => list.map(({ text }) => text);

test('a text with headings, sections, facts and notes', () => {
  const recipe = readRecipeText(`Weeknight Ramen!

Warm, quick and better than the packet.
Prep: 10 mins | Cook Time: 1 hr 5 min | Yield: 4 bowls

INGREDIENTS (for 4 people):
For the broth
• 1.5 l stock
• 2 tbsp miso
TOPPINGS:
• 4 eggs

Method
Broth:
Step 1: Simmer the stock with the
miso for 1 hour.
Step 2: Boil the eggs. Share between four bowls. Tag us @ramen!

Recipe notes:
- Keeps for three days.
Print Recipe
Subscribe to our newsletter`);
  expect(recipe).toMatchObject({
    name: 'Weeknight Ramen!',
    description: 'Warm, quick and better than the packet.',
    servings: 4,
    times: { prep_time: 10, cook_time: 65, total_time: 75 },
    ingredients: [
      { text: '1.5 l stock', section: 'For the broth' },
      { text: '2 tbsp miso', section: 'For the broth' },
      { text: '4 eggs', section: 'TOPPINGS' },
    ],
    directions: [
      { text: 'Simmer the stock with the miso for 1 hour.', section: 'Broth' },
      { text: 'Boil the eggs. Share between four bowls.', section: 'Broth' },
    ],
    notes: ['Keeps for three days.'],
  });
});

test('a text without headings', () => {
  const recipe = readRecipeText(`Tomato toast
2 slices bread
1 ripe tomato
1 clove garlic
salt
1. The bread gets toasted
2. Garlic and then tomato go on top
Eat at once.`);
  expect(recipe.name).toBe('Tomato toast');
  expect(texts(recipe.ingredients)).toEqual([
    '2 slices bread',
    '1 ripe tomato',
    '1 clove garlic',
    'salt',
  ]);
  expect(recipe.directions).toHaveLength(3);
});

test('headings in another language, and ingredients in one line', () => {
  const recipe = readRecipeText(`Pfannkuchen
Zutaten für 4 Personen: 250 g Mehl, 500 ml Milch, 4 Eier
Zubereitung: Alles verrühren und in Butter backen.`);
  expect(texts(recipe.ingredients)).toEqual(['250 g Mehl', '500 ml Milch', '4 Eier']);
  expect(texts(recipe.directions)).toEqual(['Alles verrühren und in Butter backen.']);
});

test('an ingredient with several figures is one', () => {
  const lines = [
    'Cheddar, 12 months old, 100 g',
    '5 lb chicken (4 drumsticks, 4 thighs, 1 whole breast)',
    '1 tsp salt',
  ];
  const recipe = readRecipeText(`Pie\nIngredients\n${lines.join('\n')}\nMethod\nBake it.`);
  expect(texts(recipe.ingredients)).toEqual(lines);
});

const outline = (list: Line[]) =>
  list.map(({ text, section }) => (section ? `[${section}] ${text}` : text)).join(' | ');

test.each([
  {
    make: 'a caption in pictures',
    text: `🔥 TUSCAN CHICKEN 🔥 Save this for later! 👇
🛒 INGREDIENTS 🛒
🍗 2 chicken breasts
Sauce 👇
▪️ 1/2 cup parmesan
👩‍🍳 HOW TO:
1️⃣ Sear the chicken 5 min per side
2️⃣ add the cheese
Macros per serving: 520 cal | 45g protein
Follow @chefmia for more ❤️
#dinner`,
    name: 'TUSCAN CHICKEN',
    ingredients: '2 chicken breasts | [Sauce] 1/2 cup parmesan',
    steps: 'Sear the chicken 5 min per side | add the cheese',
  },
  {
    make: 'a caption that lost its line breaks',
    text: 'Noodles 🍜 Ingredients: 200g noodles, 2 tbsp butter, soy sauce. Method: 1. Boil. 2. Toss. #fyp',
    name: 'Noodles',
    ingredients: '200g noodles | 2 tbsp butter | soy sauce',
    steps: 'Boil. | Toss.',
  },
  {
    make: 'Markdown',
    text: `# Lentil soup
**Serves:** 4
**Cook time:** 1 1/2 hours
## Ingredients
- [ ] 1 cup **red lentils**
### Topping
- 2 tbsp yogurt
## Instructions
1. **Boil:** Cook the lentils.
- Save this liquid for the sauce.
## Nutrition
Calories: 300`,
    name: 'Lentil soup',
    servings: 4,
    minutes: 90,
    ingredients: '1 cup red lentils | [Topping] 2 tbsp yogurt',
    steps: 'Boil: Cook the lentils. | Save this liquid for the sauce.',
  },
  {
    make: 'a copy of a recipe card',
    text: `Beef\nPrep Time\n15 mins\nCook Time\n8 hrs\nServings\n6
Ingredients\n1x 2x 3x\nUS Customary - Metric\n1. 2 lb beef\n2. salt
Equipment\nSlow cooker
Directions\nStep 1\nsalt the beef\nStep 2\n8 hours on low will do`,
    name: 'Beef',
    servings: 6,
    minutes: 495,
    ingredients: '2 lb beef | salt',
    steps: 'salt the beef | 8 hours on low will do',
  },
  {
    make: 'a copy in Polish, with its servings on two lines',
    text: 'Kapuśniak\nPorcje\n4\nSkładniki\n300 g kapusty\n2 cebule\nPrzygotowanie\nGotować zupę.',
    name: 'Kapuśniak',
    servings: 4,
    ingredients: '300 g kapusty | 2 cebule',
    steps: 'Gotować zupę.',
  },
  {
    make: 'a Japanese caption',
    text: '牛丼\n材料3つで簡単！\n\n【材料】（2人分）\n・牛肉 200g\n・玉ねぎ 1個\n\n【作り方】\n①玉ねぎを切る\n②5分煮る',
    name: '牛丼',
    servings: 2,
    ingredients: '牛肉 200g | 玉ねぎ 1個',
    steps: '玉ねぎを切る | 5分煮る',
  },
  {
    make: 'a Korean one, with its servings behind a colon',
    text: '덮밥\n재료 : 2인분\n소고기 200g\n양파 1개\n[만드는 법]\n양파를 썬다.',
    name: '덮밥',
    servings: 2,
    ingredients: '소고기 200g | 양파 1개',
    steps: '양파를 썬다.',
  },
  {
    make: 'a Korean one with a list in a line, a group in another, and times of its video',
    text: '제육볶음 레시피🔥\n\n✅재료\n돼지고기 300g, 양파 1개, 대파 1대, 후추\n양념: 간장 3T, 설탕 1T, 고추장 2T\n\n✅순서\n00:05 1) 고기를 볶아요\n00:20 2) 양념을 넣어요\n\n구독과 좋아요 부탁드려요💕\n0:00 인트로\n0:05 재료',
    name: '제육볶음 레시피',
    ingredients:
      '돼지고기 300g | 양파 1개 | 대파 1대 | 후추 | [양념] 간장 3T | [양념] 설탕 1T | [양념] 고추장 2T',
    steps: '고기를 볶아요 | 양념을 넣어요',
  },
  {
    make: 'a French one in a single line',
    text: 'Crêpes 🥞 Ingrédients (4 personnes) : 250 g de farine, 4 œufs, 50 cl de lait. Préparation : 1. Mélanger. 2. Cuire. Abonne-toi pour plus de recettes ! #crepes',
    name: 'Crêpes',
    servings: 4,
    ingredients: '250 g de farine | 4 œufs | 50 cl de lait',
    steps: 'Mélanger. | Cuire.',
  },
  {
    make: 'bold letters, and the same once more in English',
    text: '𝗔𝘆𝗮𝗺 𝗴𝗼𝗿𝗲𝗻𝗴\n\n𝗕𝗮𝗵𝗮𝗻:\n1 ekor ayam\n3 siung bawang putih\n1 sdt garam\n\n𝗖𝗮𝗿𝗮 𝗺𝗲𝗺𝗯𝘂𝗮𝘁:\nGoreng ayam.\n\nIngredients:\n1 chicken\n3 cloves garlic\n1 tsp salt\n\nMethod:\nFry the chicken.',
    name: 'Ayam goreng',
    ingredients: '1 ekor ayam | 3 siung bawang putih | 1 sdt garam',
    steps: 'Goreng ayam.',
  },
  {
    make: 'a Russian message without headings',
    text: '*Сырники*\nТворог - 400 г\nЯйцо - 1 шт.\nСахар - 2 ст.л.\nСмешать всё и сделать лепёшки. Обжарить на масле до корочки и подать со сметаной 😋',
    name: 'Сырники',
    ingredients: 'Творог - 400 г | Яйцо - 1 шт. | Сахар - 2 ст.л.',
    steps: 'Смешать всё и сделать лепёшки. Обжарить на масле до корочки и подать со сметаной',
  },
  {
    make: 'a name with a number, and a story in the same line',
    text: '10-MINUTE NOODLES 🍜 My kids ask for them every single week, and so do I\n200g noodles\n2 tbsp soy sauce\nBoil the noodles and toss them.',
    name: '10-MINUTE NOODLES',
    ingredients: '200g noodles | 2 tbsp soy sauce',
    steps: 'Boil the noodles and toss them.',
  },
  {
    make: 'a page with tabs',
    text: 'Meatballs\nServes 2\nIngredients\nNutrition\n2 tbsp olive oil\n1 onion\nMethod\nstep 1\nFry the onion.',
    name: 'Meatballs',
    servings: 2,
    ingredients: '2 tbsp olive oil | 1 onion',
    steps: 'Fry the onion.',
  },
  {
    make: 'a page whose number of servings is in a field',
    text: 'Cake\nIngredients\nFor the dough\nServings\n2 cups flour\nMethod\nMix it.',
    name: 'Cake',
    ingredients: '[For the dough] 2 cups flour',
    steps: 'Mix it.',
  },
  {
    make: 'a copied table',
    text: 'Gemüsepfanne\nZutaten\nFür 2 Portionen\n150 g\nZuckerschoten\n2\nZwiebeln\nSalz\n2 EL\nÖl\nZubereitung\nAlles braten.',
    name: 'Gemüsepfanne',
    servings: 2,
    ingredients: '150 g Zuckerschoten | 2 Zwiebeln | Salz | 2 EL Öl',
    steps: 'Alles braten.',
  },
  {
    make: 'servings as the first of the ingredients',
    text: 'Борщ\nИнгредиенты\nКоличество порций: 4\n2 свеклы\nПриготовление\nВарить суп.',
    name: 'Борщ',
    servings: 4,
    ingredients: '2 свеклы',
    steps: 'Варить суп.',
  },
  {
    make: 'what another dish serves',
    text: 'Plum cake\nIngredients\n2 eggs\nMethod\nBake it.\nLemon pie\nServes 8',
    name: 'Plum cake',
    ingredients: '2 eggs',
    steps: 'Bake it. | Lemon pie | Serves 8',
  },
  {
    make: 'steps in a story, and the recipe below its name',
    text: 'Plum cake\nIngredients\nEggs\nMethod\nBake it.\nPlum cake\nServes 8\nIngredients\n2 eggs\nMethod\nBake it.',
    name: 'Plum cake',
    servings: 8,
    ingredients: 'Eggs | 2 eggs',
    steps: 'Bake it. | Plum cake | Bake it.',
  },
  {
    make: 'a name with servings, and something to pour',
    text: 'Soup for 4 people\n2 onions\n1 carrot\nPour 2 cups of water.\nCook for an hour.',
    name: 'Soup for 4 people',
    servings: 4,
    ingredients: '2 onions | 1 carrot',
    steps: 'Pour 2 cups of water. | Cook for an hour.',
  },
  {
    make: 'parts and servings of the first ingredients',
    text: 'Dressed rice\nServes four\n2 servings rice\n3 parts oil\n1 part vinegar\nPour everything over the rice.',
    name: 'Dressed rice',
    servings: 4,
    ingredients: '2 servings rice | 3 parts oil | 1 part vinegar',
    steps: 'Pour everything over the rice.',
  },
  {
    make: 'a heading over the ingredients only',
    text: 'Salad\nYou’ll need:\n4 tomatoes\n2 servings rice\nSlice the tomatoes onto the rice.\nTip: Chill it.\nEat.',
    name: 'Salad',
    ingredients: '4 tomatoes | 2 servings rice',
    steps: 'Slice the tomatoes onto the rice. | Eat.',
  },
  {
    make: 'sections without headings',
    text: 'Kekse\nTeig\n250 g Mehl\nGuss:\n0,5 TL Zimt\nBake 12 minutes at 180 °C.\n3 of them make a portion.',
    name: 'Kekse',
    ingredients: '[Teig] 250 g Mehl | [Guss] 0,5 TL Zimt',
    steps: 'Bake 12 minutes at 180 °C. | 3 of them make a portion.',
  },
  {
    make: 'a list of other things',
    text: 'Monday\n3 things to do\n2 calls with the bank',
    name: 'Monday',
    ingredients: '',
    steps: '',
  },
  {
    make: 'other things with a weight',
    text: '新しいスマホ\n重さ 190g\nカメラ 3個\n電池 1個',
    name: '新しいスマホ',
    ingredients: '',
    steps: '',
  },
])('$make', ({ make: _, text, ...expected }) => {
  const { name, servings, times, ingredients, directions } = readRecipeText(text);
  const read = { name, servings, minutes: times.total_time };
  expect({ ...read, ingredients: outline(ingredients), steps: outline(directions) }).toEqual(
    expected,
  );
});

// In Danish "steg" is to fry, and in Dutch "pas op" to take care; elsewhere they are a step.
test.each([
  ['Steg løgene i olie.', 'Steg løgene i olie.'],
  ['1. Steg løgene i olie.', 'Steg løgene i olie.'],
  ['1. Steg 2 løg i olie.', 'Steg 2 løg i olie.'],
  ['Steg 2-3 løg i olie.', 'Steg 2-3 løg i olie.'],
  ['1. Pas op dat het niet aanbrandt.', 'Pas op dat het niet aanbrandt.'],
  ['Steg 1: Stek løken.', 'Stek løken.'],
  ['Steg 1 Stek løken.', 'Stek løken.'],
  ['1. Schritt: den Ofen heizen.', 'den Ofen heizen.'],
  ['步骤1把水煮开。', '把水煮开。'],
])('the step "%s" keeps all that it says', (line, step) => {
  const { directions } = readRecipeText(
    `Soup\nIngredients\n2 eggs\nMethod\n${line}\nServe it hot.`,
  );
  expect(outline(directions)).toBe(`${step} | Serve it hot.`);
});

test.each([
  ['Prep: 10 min', 'Ready in 1 hour'],
  ['Vorbereitung: 10 Min.', 'Kochzeit: 50 Min.'],
  ['Préparation : 10 min', 'Temps de cuisson : 50 minutes'],
  ['Preparación: 10 min', 'Tiempo de cocción: 50 minutos'],
  ['Preparazione: 10 min', 'Cottura: 50 minuti'],
  ['Tempo de preparo: 10 min', 'Tempo total: 1 hora'],
  ['Voorbereiding: 10 min.', 'Kooktijd: 50 minuten'],
  ['Förberedelse: 10 min', 'Tillagningstid: 50 minuter'],
  ['Forberedelse: 10 min', 'Tilberedning: 50 minutter'],
  ['Forb.: 10 min', 'Steketid: 50 minutter'],
  ['Czas przygotowania: 10 min', 'Czas gotowania: 50 minut'],
  ['Timp de preparare: 10 min', 'Timp total: 1 oră'],
  ['Hazırlık: 10 dk', 'Pişirme süresi: 50 dakika'],
  ['Подготовка: 10 мин.', 'Общее время: 1 час'],
  ['Persiapan: 10 menit', 'Waktu memasak: 50 menit'],
  ['Penyediaan: 10 minit', 'Masa memasak: 50 minit'],
  ['Paghahanda: 10 minuto', 'Pagluluto: 50 minuto'],
  ['זמן הכנה: 10 דקות', 'זמן בישול: 50 דקות'],
  ['وقت التحضير: 10 دقائق', 'وقت الطهي: 50 دقيقة'],
  ['زمان آماده‌سازی: ۱۰ دقیقه', 'زمان پخت: ۵۰ دقیقه'],
  ['तैयारी: 10 मिनट', 'पकाने का समय: 50 मिनट'],
  ['準備時間：10分', '調理時間：50分'],
  ['准备时间：10分钟', '烹饪时间：50分钟'],
  ['준비 시간: 10분', '조리 시간: 50분'],
])('the times of a pasted recipe: %s, %s', (prep, rest) => {
  const read = readRecipeText(`Soup\n${prep}\n${rest}\nIngredients\n2 eggs\nMethod\nBoil them.`);
  expect(read.times).toEqual({ prep_time: 10, cook_time: 50, total_time: 60 });
  expect([read.description, outline(read.directions)]).toEqual(['', 'Boil them.']);
});

test('times below their words, and behind the ingredients', () => {
  const read = readRecipeText(
    'Crêpes\nPréparation\n10 min\nIngrédients\n2 œufs\nTemps de cuisson : 20 min\nPréparation\n10 min de repos\nCuire.',
  );
  expect(read.times).toEqual({ prep_time: 10, cook_time: 20, total_time: 30 });
  expect(outline(read.ingredients)).toBe('2 œufs');
  expect(outline(read.directions)).toBe('10 min de repos | Cuire.');
});

test.each([
  ['Arbeitszeit ca. 20 Minuten\nRuhezeit ca. 1 Stunde\nKoch-/Backzeit ca. 15 Minuten', 20, 15],
  ['Préparation : 10 min\nRepos : -\nCuisson : 25 min', 10, 25],
])('times between the heading and the first step: %s', (lines, prep, cook) => {
  const { times, directions } = readRecipeText(
    `Soup\nIngredients\n2 eggs\nPreparation\n${lines}\nBoil them.`,
  );
  expect(times).toMatchObject({ prep_time: prep, cook_time: cook });
  expect(outline(directions)).toBe('Boil them.');
});

test('a row of pictures or dashes takes no longer than words', () => {
  const before = process.cpuUsage().user;
  readRecipeText(`Best pasta ever ${'😍'.repeat(24)}\nIngredients: ${'-'.repeat(3000)} eggs`);
  expect(process.cpuUsage().user - before).toBeLessThan(2_000_000);
});

test('thousands of headings are no recipe', () => {
  expect(readRecipeText('材料\n'.repeat(10_000)).ingredients).toEqual([]);
});

test.each([
  ['3. 大火收汁即可出锅。喜欢的记得点赞收藏哦！', '大火收汁即可出锅。'],
  ['Simmer it all for twenty minutes and serve, follow for more!', undefined],
])('a request behind a step takes nothing of it: %s', (line, step = line) => {
  const { directions } = readRecipeText(`Soup\nIngredients\n2 onions\nMethod\n${line}`);
  expect(directions.map(({ text }) => text)).toEqual([step]);
});
