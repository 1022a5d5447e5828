import type { Line } from '../../recipes/draft';
import { readRecipePage } from '../page';

const read = (body: string) =>
  readRecipePage(
    `<ul class="menu"><li><a href="/i">Ingredients</a><li><a href="/h">How to</a></ul>${body}
    <div id="comments"><p>I used 2 cups of flour and baked it for 40 minutes.</p></div>
    <div><p>We use cookies to give you the best experience on our site.</p></div>`,
    'https://small-stove.example/',
  );
const outline = (list: Line[] = []) =>
  list.map(({ text, section }) => (section ? `[${section}] ${text}` : text)).join(' | ');

test.each([
  {
    make: 'lines without any heading',
    html: `<h1>How to make apple slab</h1><div>We came home with 20 pounds and had to bake.<br><br>
      2 cups flour<br>1 tsp. salt<br>8 apples<br>cinnamon<br><br>Roll out the dough.<br>Top with apples and bake.</div>`,
    ingredients: '2 cups flour | 1 tsp. salt | 8 apples | cinnamon',
    steps: 'Roll out the dough. | Top with apples and bake.',
  },
  {
    make: 'a story before the card',
    html: `<article><h2>Ingredients you'll need</h2><ul><li><b>Butter</b> – I use unsalted, melted and cooled for this.</ul>
      <h2>How to make brownies</h2><p>First melt the butter, then stir in everything. My kids do it!</p>
      <div class="card-ingredients"><h3>Ingredients</h3><button>1x</button><button>2x</button>
      <ul><li><span class="sr-only">Tick</span><span class="amount">½</span><span class="unit">cup</span>butter
      <li>4 cloves<li>salt</ul><div>Cook Mode</div></div>
      <div class="card-instructions"><ol><li>Melt it.<li><h4>Mix the ingredients</h4><p>Use a wide pan.</ol></div>
      <h3>Notes</h3><p>Bake them a day ahead.</p></article>`,
    ingredients: '½ cup butter | 4 cloves | salt',
    steps: 'Melt it. | Mix the ingredients: Use a wide pan.',
  },
  {
    make: 'nothing but boxes',
    html: `<main><h2>Ingredients</h2><div><span>4</span> servings</div><div>
      <div><div>400 ml</div><div>coconut milk</div></div><div><div></div><div>Thai basil</div></div>
      <div><div>2</div><div>leeks</div></div></div><h2>Steps</h2>
      <div><div>1</div><p>Fry the leeks.</p></div><div><div>2</div><div><p>Add the milk.</p><p>Simmer.</p></div></div>
      <h2>Wine match</h2><p>A crisp white is just the thing with this.</p></main>`,
    ingredients: '400 ml coconut milk | Thai basil | 2 leeks',
    steps: 'Fry the leeks. | Add the milk. Simmer.',
  },
  {
    make: 'a German table',
    html: `<main><h2>Zutaten für 4 Portionen</h2><table><tr><th>Für die Suppe<tr><td>1 kg<td>Kartoffeln
      <tr><td>1 Bund<td><a href="/s">Suppengrün</a><tr><td><td>Salz</table><a href="#">Auf die Einkaufsliste</a>
      <h2>Nährwerte</h2><p>12 g Fett</p><h2>Zubereitung</h2><small>Arbeitszeit ca. 20 Minuten</small>
      <div>Die Kartoffeln schälen und würfeln.<br><br>Alles 20 Minuten kochen.</div></main>`,
    ingredients:
      '[Für die Suppe] 1 kg Kartoffeln | [Für die Suppe] 1 Bund Suppengrün | [Für die Suppe] Salz',
    steps: 'Die Kartoffeln schälen und würfeln. | Alles 20 Minuten kochen.',
  },
  {
    make: 'Japanese definitions',
    html: `<h2>材料（2人分）</h2><dl><dt>牛肉<dd>150g<dt>ごはん<dd>2人分<dt>しょうゆ<dd>大さじ2<dt>塩<dd>少々</dl>
      <h2>作り方</h2><ol><li><span>1</span><p>肉を切る。<li><span>2</span><p>15分煮る。</ol>`,
    ingredients: '牛肉 150g | ごはん 2人分 | しょうゆ 大さじ2 | 塩 少々',
    steps: '肉を切る。 | 15分煮る。',
  },
  {
    make: 'Arabic amounts in words',
    html: `<h2>المقادير</h2><ul><li>كوبان من الحمص<li>ربع كوب طحينة<li>ملح</ul>
      <h2>طريقة التحضير</h2><ol><li>يطحن الحمص.<li>تضاف الطحينة.</ol>`,
    ingredients: 'كوبان من الحمص | ربع كوب طحينة | ملح',
    steps: 'يطحن الحمص. | تضاف الطحينة.',
  },
  {
    make: 'whole lists behind their headings',
    html: `<article><p><b>Ingrediente:</b> 500 g carne, 2 morcovi, sare</p>
      <p><b>Mod de preparare:</b> Se fierbe carnea o oră cu legumele.</p></article>`,
    ingredients: '500 g carne | 2 morcovi | sare',
    steps: 'Se fierbe carnea o oră cu legumele.',
  },
  {
    make: 'tabs, one of them hidden',
    html: `<ul><li><a href="#i">Ingredients</a><li><a href="#m">Method</a></ul><div>
      <div><ul><li>1kg potatoes<li><b>Filling</b><li>300g cod<li>Parsley</ul></div>
      <div hidden><p>Boil and mash the potatoes.</p><p>Cover the cod and bake.</p></div></div>`,
    ingredients: '1kg potatoes | [Filling] 300g cod | [Filling] Parsley',
    steps: 'Boil and mash the potatoes. | Cover the cod and bake.',
  },
  {
    make: 'parts with steps of their own',
    html: `<article><h3>Cake</h3><ul><li>2 cups flour<li>3 carrots</ul><p>Mix everything and bake for an hour.</p>
      <h3>Frosting</h3><ul><li>8 oz cream cheese</ul><p>Beat it until it is smooth.</p></article>`,
    ingredients: '[Cake] 2 cups flour | [Cake] 3 carrots | [Frosting] 8 oz cream cheese',
    steps: '[Cake] Mix everything and bake for an hour. | Beat it until it is smooth.',
  },
  {
    make: 'dishes under their names, with headings and servings of their own',
    html: [
      'Hummus|1 can chickpeas<li>2 tbsp tahini|Blend it.',
      'Guacamole|2 avocados<li>1 lime|Mash it.',
    ]
      .map((dish) => dish.split('|'))
      .map(
        ([name, things, steps]) => `<h2>${name}</h2><p>Serves 4</p>
          <h3>Ingredients</h3><ul><li>${things}</ul><h3>Method</h3><p>${steps}</p>`,
      )
      .join(''),
    ingredients:
      '[Hummus] 1 can chickpeas | [Hummus] 2 tbsp tahini | [Guacamole] 2 avocados | [Guacamole] 1 lime',
    steps: '[Hummus] Blend it. | [Guacamole] Mash it.',
  },
  {
    make: 'a cake under a heading that says nothing of it, and its frosting',
    html: `<h2>Print recipe</h2><p>Serves 8</p><h3>Ingredients</h3><ul><li>2 cups flour<li>3 carrots</ul>
      <h3>Method</h3><ol><li>Mix everything and bake for an hour.</ol>
      <h3>Frosting</h3><ul><li>8 oz cream cheese<li>1 cup sugar</ul><h3>Method</h3><p>Beat it until it is smooth.</p>`,
    ingredients: '2 cups flour | 3 carrots | [Frosting] 8 oz cream cheese | [Frosting] 1 cup sugar',
    steps: 'Mix everything and bake for an hour. | [Frosting] Beat it until it is smooth.',
  },
  {
    make: 'the list once for each screen',
    html: `${'<div><h2>Ingredients</h2><ul><li>4 tomatoes<li>1 tsp salt</ul></div>'.repeat(2)}
      <h2>Directions</h2><h3>Step 1</h3><p>Chop.</p><h3>Step 2</h3><p>Stir.</p>`,
    ingredients: '4 tomatoes | 1 tsp salt',
    steps: 'Chop. | Stir.',
  },
  {
    make: 'tools first, and steps that show their ingredients again',
    html: `<h3>You will need</h3><ul><li>2lb loaf tin</ul><h3>Ingredients</h3>
      <ul><li><input value="200"> g flour<li>2 eggs<li>1 cup milk</ul><h3>Method</h3>
      <h4>Step 1</h4><ul><li>2 eggs</ul><p>Beat the eggs.</p><h4>Step 2</h4><p>Add the rest and bake.</p>`,
    ingredients: '200 g flour | 2 eggs | 1 cup milk',
    steps: 'Beat the eggs. | Add the rest and bake.',
  },
  {
    make: 'a column of spans, facts before the steps and a request behind them',
    html: `<h2>Ingredientes</h2><div class="flex flex-col"><span>6 huevos</span><span>700 g de patatas</span></div>
      <h2>Cómo hacer tortilla</h2><ul><li>Dificultad: Fácil</ul><p>Freímos las patatas a fuego medio.</p>
      <p>Cuajamos con los huevos batidos.</p><p>Si te ha gustado, déjanos un comentario.</p>`,
    ingredients: '6 huevos | 700 g de patatas',
    steps: 'Freímos las patatas a fuego medio. | Cuajamos con los huevos batidos.',
  },
  {
    make: 'boxes whose titles only styles show',
    html: `<div><div>Çorba İçin Malzemeler</div><div>1 su bardağı mercimek</div><div>1 adet soğan</div></div>
      <div><div>Çorba Nasıl Yapılır?</div><div>Soğanı doğrayıp tereyağında kavurun.</div></div>`,
    ingredients: '1 su bardağı mercimek | 1 adet soğan',
    steps: 'Soğanı doğrayıp tereyağında kavurun.',
  },
  {
    make: 'line breaks that styles keep, and steps without a heading or a known word',
    html: `<h2>Suroviny</h2><div style="white-space: pre-wrap">1 kg brambor\n5 lžic mouky\nmajoránka
      Brambory oloupeme a nastrouháme najemno.\nPřidáme mouku a majoránku a smažíme.</div>`,
    ingredients: '1 kg brambor | 5 lžic mouky | majoránka',
    steps: 'Brambory oloupeme a nastrouháme najemno. | Přidáme mouku a majoránku a smažíme.',
  },
  {
    make: 'lists in a list, and more under a second heading',
    html: `<h2>Ingredients</h2><ul><li>Pastry<ul><li>200 g flour<li>100 g butter</ul></ul>
      <h2>You will need</h2><ul><li>Salt</ul><h2>Method</h2><p>Knead and bake it.</p>`,
    ingredients: '[Pastry] 200 g flour | [Pastry] 100 g butter | Salt',
    steps: 'Knead and bake it.',
  },
])('$make', ({ html, ingredients, steps }) => {
  const recipe = read(html);
  expect([outline(recipe?.ingredients), outline(recipe?.directions)]).toEqual([ingredients, steps]);
});

const howTo = (things: string, steps: string, heading = 'Ingredients') =>
  `<h2>${heading}</h2><p>${things.replaceAll(', ', '<br>')}</p><h2>Directions</h2><p>${steps}</p>`;

test.each([
  ['foods that no table knows', howTo('10 g kombu, 20 g katsuobushi', 'Simmer, then strain.')],
  ['things that are only counted', howTo('1 banana, 2 eggs', 'Mash, whisk and fry.')],
  ['no amounts', howTo('Mozzarella, Pomodori, Olio', 'Alternate la mozzarella e i pomodori.')],
  ['angel hair', howTo('8 oz angel hair, 1 lb shrimp, 2 tbsp butter', 'Soak the angel hair.')],
  [
    'a price in the story, and steps that name nothing',
    `<p>It costs about $1.</p><ul><li>3 tbsp oil<li>1 tbsp vinegar<li>1 tsp mustard</ul>
    <p>Put it all in a jar and shake.</p>`,
  ],
])('still a recipe: %s', (_, html) => {
  expect(read(html)?.directions).toHaveLength(1);
});

const smoothie = (fruit: string, said = '') =>
  `<h2>With ${fruit}</h2><h3>Ingredients</h3><ul><li>1 cup ${fruit}<li>1 cup milk</ul>${said}
  <h3>Method</h3><p>Blend everything until smooth.</p>`;
const STORY = '<p>We love it.</p>'.repeat(40);

test.each([
  ['below the ingredients', smoothie('mango', '<p>Serves: 4</p>'), 4],
  ['above a long story', `<h1>Fig smoothie</h1><p>Serves 4</p>${STORY}${smoothie('fig')}`, 4],
  [
    'over steps that stand above the ingredients',
    `<h1>Fig smoothie</h1><h2>1 May</h2><p>So good!</p><p>Serves 4</p><h3>Method</h3><p>Blend everything until smooth.</p>
    <h3>Tips</h3><p>Use ripe figs.</p><p>Add ice.</p><p>Drink it cold.</p><h3>Ingredients</h3><ul><li>1 cup figs<li>1 cup milk</ul>`,
    4,
  ],
  ['behind the steps', `${smoothie('fig')}<p>Serves 4</p>`, 4],
  ['after the time', `<p>Ready in 20 minutes. Serves 4.</p>${smoothie('fig')}`, 4],
  ['in a label over its value', `<b>Servings</b><div>4</div>${smoothie('fig')}`, 4],
  ['in a table', `<table><tr><td>Servings<td>4</table>${smoothie('fig')}`, 4],
  ['among other facts', `<p>Serves 4 | Prep 10 min</p>${STORY}${smoothie('fig')}`, 4],
  ['beside the time', `<p>Prep: 10 min Serves 4</p>${STORY}${smoothie('fig')}`, 4],
  ['in no number', `<p>Serves a crowd</p>${smoothie('fig')}`, undefined],
  ['in two numbers', `<p>Serves 2</p>${STORY}${smoothie('fig')}<p>Serves 4</p>`, undefined],
  [
    'beside other dishes',
    `<h1>Fig smoothie</h1><h4>Plum pie</h4><p>Serves 8</p>${STORY}${smoothie('fig')}
    <h3>You may also like</h3><p>Serves 6</p>`,
    undefined,
  ],
  [
    'in another recipe',
    `${smoothie('plum', '<p>Serves 2</p>')}${smoothie('fig<li>2 tbsp honey')}`,
    undefined,
  ],
  ['as visitors', `<p>12 people made this</p>${smoothie('fig')}`, undefined],
  ['as readers', `<p>25 Personen gefällt das</p>${smoothie('fig')}`, undefined],
  ['behind a link', `${smoothie('fig')}<p><a href="/pie">Pie</a></p><p>Serves 8</p>`, undefined],
  ['as guests', `<p>Last week I made it for 12 people.</p>${smoothie('fig')}`, undefined],
  ['in a comment', `${smoothie('fig')}<h3>2 comments</h3><p>Serves 4 in my house</p>`, undefined],
])('servings %s', (_, html, servings) => {
  expect(read(html)?.directions).toHaveLength(1);
  expect(read(html)?.servings).toBe(servings);
});

test('what steps above the ingredients take is not the time of the recipe', () => {
  const recipe =
    read(`<h1>Fig pie</h1><p>Cook time: 40 min</p><h3>Method</h3><ol><li>Bake 5 minutes.<li>Add the figs and bake on.</ol>
    <h3>Ingredients</h3><ul><li>1 cup flour<li>2 cups figs</ul>`);
  expect(recipe?.times.cook_time).toBe(40);
});

test.each([
  ['slime', howTo('1 cup glue, 1 tsp baking soda, 1 cup water', 'Mix and knead for a minute.')],
  ['a face mask', howTo('1 tbsp honey, 2 tbsp yogurt', 'Mix, then apply to your face.')],
  ['a potion in a game', howTo('2 Red Mushroom, 3 Moon Herb', 'Combine them and press Craft.')],
  ['conversions', howTo('1 cup flour = 125 g, 1 cup sugar = 200 g', 'Spoon it into a bowl.')],
  [
    'the way to an inn',
    howTo('6 oysters, 8 oz steak, 1 lb mussels', 'Turn left at the church.', 'Starters'),
  ],
  [
    'a category',
    `<ul><li><a href="/1">3 Cheese Pasta</a><li><a href="/2">1 Pot Chicken</a><li><a href="/3">40 Clove Chicken</a></ul>
    <p>Cook something new every night, ready in 30 minutes.</p>`,
  ],
  [
    'a round-up',
    `<h1>7 smoothies for summer</h1>${['banana', 'mango', 'pear'].map((fruit) => smoothie(fruit)).join('')}`,
  ],
  [
    'a tin of soup',
    `<h3>Ingredients</h3><p>Tomatoes (89%), Water, Sugar, Salt, Citric Acid</p>
    <h3>Cooking Instructions</h3><p>Heat gently in a pan.</p><p>Stir well and serve.</p>`,
  ],
  [
    'a menu',
    '<ul><li>8 oz steak $24<li>12 oz ribeye $32<li>1 lb mussels $18</ul><p>We grill over oak every night.</p>',
  ],
  [
    'a diary',
    '<ul><li>2 eggs<li>1 slice toast<li>1 cup coffee</ul><p>I like to keep my mornings simple and quiet.</p>',
  ],
  [
    'a shelf to build',
    `<h2>What you need</h2><ul><li>2 boards<li>8 screws<li>1 l paint<li>4 brackets</ul>
    <h2>Instructions</h2><ol><li>Place the brackets.<li>Let the paint dry for 30 minutes.</ol>`,
  ],
  ['tie-dye', howTo('2 shirts, 3 tbsp dye, 1 cup salt, 2 l water', 'Stir the dye into the water.')],
  ['mortar', howTo('25 kg di cemento, 75 kg di sabbia, 12 l di acqua', 'Mescolare con la pala.')],
  ['dog food', howTo('2 lb turkey, 1 cup rice', 'Cook the turkey and rice. Feed it to your dog.')],
  [
    'a meal plan',
    `<h3>Breakfast</h3><ul><li>1 cup oats<li>2 eggs</ul><h3>Lunch</h3><ul><li>1 cup rice<li>4 oz tuna</ul>
    <p>Boil the eggs and cook the rice on Sunday.</p>`,
  ],
  [
    'a pantry to stock',
    howTo('5 lb rice, 4 lb pasta, 1 l oil', 'Keep rice and pasta away from heat.', 'What you need'),
  ],
  [
    'an index of foods',
    howTo(
      '<a href="/a">Äpfel</a>, <a href="/q">Quark</a>, <a href="/n">Nüsse</a>',
      'Kuchen mit Quark und Äpfeln backen.',
      'Zutaten',
    ),
  ],
  [
    'a hamper',
    `<p>£49</p><ul><li>500 g spaghetti<li>190 g pesto<li>200 g parmesan</ul>
    <p>Cook the spaghetti and stir in the pesto.</p>`,
  ],
])('no recipe: %s', (_, html) => {
  expect(read(html)).toBeUndefined();
});
