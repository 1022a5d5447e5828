import { readIngredient } from './ingredientLine';

/** The line | its amount, with = for how it counts | what it is | what is said about it. */
const lines = `
1 1/2 cups all-purpose flour, sifted | 1 1/2 cups = 1.5 cup | all-purpose flour | sifted
½ tsp salt | 1/2 tsp = 0.5 tsp | salt
1½ cups milk | 1 1/2 cups = 1.5 cup | milk
1/3 cup honey | 1/3 cup = 0.3333333333333333 cup | honey
2 T soy sauce | 2 tbsp = 2 tbsp | soy sauce
1 t vanilla | 1 tsp = 1 tsp | vanilla
200g spaghetti | 200 g = 200 g | spaghetti
2 EL Olivenöl | 2 tbsp = 2 tbsp | Olivenöl
200 g Zartbitterschokoladenkuvertüre, gehackt | 200 g = 200 g | Zartbitterschokoladenkuvertüre | gehackt
1,5 dl mjölk | 1.5 dl = 1.5 dl | mjölk
1,000 g potatoes | 1000 g = 1000 g | potatoes
1 lb. ground beef (80/20) | 1 lb = 1 lb | ground beef | #80$20
2 lbs beef, cut into 1/2-inch cubes | 2 lb = 2 lb | beef | cut into #1$2-inch cubes
1-2 tbsp olive oil | 1-2 tbsp = 1-2 tbsp | olive oil
1 to 2 tablespoons olive oil | 1-2 tbsp = 1-2 tbsp | olive oil
3–4 sprigs thyme | 3-4 sprigs = 3-4 sprigs | thyme
about 2 cups water | 2 cups = 2 cup | water
1 cup plus 2 tablespoons sugar | 1 1/8 cups = 1.125 cup | sugar
1 (14 oz) can coconut milk | 1 can = 1 can | coconut milk | 14 oz
1 15-ounce can black beans, drained | 1 can = 1 can | black beans | drained, 15-ounce
2 x 400 g tins chopped tomatoes | 2 tins = 2 tins | chopped tomatoes | 400 g
1 tin (400g) chickpeas, drained | 1 tin = 1 tin | chickpeas | drained, 400g
4 (6-ounce) salmon fillets | 4 = 4 | salmon fillets | 6-ounce
1 (2-inch) piece ginger, peeled | 1 piece = 1 piece | ginger | peeled, 2-inch
12 oz. can evaporated milk | 1 can = 1 can | evaporated milk | 12 oz.
1-inch piece of ginger, peeled | 1 piece = 1 piece | ginger | peeled, 1-inch
1 thumb-sized piece ginger | 1 piece = 1 piece | ginger | thumb-sized
1 litre stock | 1 l = 1 l | stock
3 ribs celery | 3 ribs = 3 ribs | celery
2 x chicken breasts | 2 = 2 | chicken breasts
3 large eggs | 3 = 3 | large eggs
One onion | 1 = 1 | onion
half an onion | 1/2 = 0.5 | onion
2 skinless, boneless chicken breasts, cut into strips | 2 = 2 | skinless, boneless chicken breasts | cut into strips
4 chicken thighs, bone-in, skin-on (about 2 pounds) | 4 = 4 | chicken thighs | bone-in, skin-on, about 2 pounds
3 cloves garlic, minced | 3 cloves = 3 cloves | garlic | minced
1 small bunch of parsley, finely chopped | 1 bunch = 1 bunch | parsley | finely chopped, small
2 heaped tsp cumin | 2 tsp = 2 tsp | cumin | heaped
a handful of basil | 1 handful = 1 handful | basil
pinch of salt | 1 pinch = 1 pinch | salt
zest of 1 lemon | 1 = 1 | lemon | zest
Grated zest and juice of 2 limes | 2 = 2 | limes | Grated zest and juice
salt to taste | | salt | to taste
freshly ground black pepper | | freshly ground black pepper
vegetable oil, for frying | | vegetable oil | for frying
2 tbsp butter, plus extra for greasing | 2 tbsp = 2 tbsp | butter | plus extra for greasing
1-1/2 cups flour | 1 1/2 cups = 1.5 cup | flour
1 and 1/2 tsp salt | 1 1/2 tsp = 1.5 tsp | salt
1.000 g Mehl | 1000 g = 1000 g | Mehl
0,125 l Sahne | 0.125 l = 0.125 l | Sahne
1,250 kg Äpfel | 1.25 kg = 1.25 kg | Äpfel
2 c. à soupe de sucre | 2 tbsp = 2 tbsp | sucre
1 c. à café de sel | 1 tsp = 1 tsp | sel
1 Tbs butter | 1 tbsp = 1 tbsp | butter
2 garlic cloves (, minced (Note 1)) | 2 = 2 | garlic cloves | minced (Note 1)
200 g de farine | 200 g = 200 g | farine
2 gousses d'ail | 2 gousses = 2 gousses | ail
250 gr. flour | 250 g = 250 g | flour
100gm paneer | 100 g = 100 g | paneer
2 TB oil | 2 tbsp = 2 tbsp | oil
2 Tbs. oil | 2 tbsp = 2 tbsp | oil
2 tablespoon(s) oil | 2 tbsp = 2 tbsp | oil
1 Prise(n) Salz | 1 pinch = 1 pinch | Salz
una pizca de sal | 1 pinch = 1 pinch | sal
2 colheres (sopa) de açúcar | 2 tbsp = 2 tbsp | açúcar
1 łyżeczka soli | 1 tsp = 1 tsp | soli
2 su bardağı un | 2 cups = 2 cup | un
Сахар — 2 ст. л. | 2 tbsp = 2 tbsp | Сахар
Farina 00 200 g | 200 g = 200 g | Farina 00
砂糖 大さじ２ | 2 tbsp = 2 tbsp | 砂糖
۲ قاشق غذاخوری روغن | 2 tbsp = 2 tbsp | روغن
2 כפות סוכר | 2 tbsp = 2 tbsp | סוכר
2 green apples | 2 = 2 | green apples
2 T-bone steaks | 2 = 2 | T-bone steaks
3 T. oil | 3 tbsp = 3 tbsp | oil
1 lb 2 oz flour | 1 1/8 lb = 1.125 lb | flour
500g/1lb 2oz flour | 500 g = 500 g | flour | 1lb 2oz
3 - leeks | 3 = 3 | leeks
8 oz 225g leeks | 8 oz = 8 oz | leeks | 225g
1 stick + 2 tbsp butter | 10 tbsp = 10 tbsp | butter
2 1/2-inch steaks | 2 = 2 | steaks | #1$2-inch
2 1/2-inch piece ginger | 1 piece = 1 piece | ginger | 2 #1$2-inch
Juice of half a lemon | 1/2 = 0.5 | lemon | Juice
2% milk | | 2% milk
Omega 3 | | Omega 3
Vitamin B12 | | Vitamin B12
bananas x6 | 6 = 6 | bananas
1 St. Louis ribs | 1 = 1 | St. Louis ribs
2 St. Eier | 2 St = 2 St | Eier
1 TL, gestr. Zimt | 1 tsp = 1 tsp | Zimt
half and half | | half and half
half-and-half | | half-and-half
▢ 2 carrots | 2 = 2 | carrots
`;

const cases = lines
  .trim()
  .split('\n')
  .map((line) => line.split('|').map((cell) => cell.trim()));

test.each(cases)('%s', (line = '', amount = '', name = '', remarks = '') => {
  const read = readIngredient(line);
  const [first] = read.amount ?? [];
  const numbers = first && [first.quantity, first.quantity_max].filter(Boolean).join('-');
  const shown = first ? `${first.text} = ${numbers} ${first.unit}`.trim() : '';
  const said = [read.preparation, read.purpose, read.comment].flatMap((part) => part?.text ?? []);
  expect([shown, read.name, said.join(', ')]).toEqual([amount, name, remarks]);
  // The editor shows the line as it was written.
  expect(read.user_input).toBe(line.replace('▢ ', ''));
});

test.each([
  ['2 1/4 cups (270 g) flour', { metric: [270, 'g'] }],
  ['200 g/7 oz dark chocolate', { us: [7, 'oz'] }],
  ['1 stick butter, softened', { us: [0.5, 'cup'], metric: [113, 'g'] }],
  ['2 cups ((250 g)) flour', { metric: [250, 'g'] }],
  ['1 cup (190 g) lentils', { metric: [190, 'g'] }],
  ['1 cup lentils (about 190 grams), rinsed', { metric: [190, 'g'] }],
  ['1 cup (6.7 oz/190 g) lentils', { metric: [190, 'g'] }],
  ['8 oz 225g leeks', { metric: [225, 'g'] }],
  ['2 lb steaks (200 g each)', undefined],
  ['2 sticks celery', undefined],
  ['2 cups milk', undefined],
  ['1 can (400 ml) coconut milk', undefined],
])('only measures that are certain: %s', (line, expected) => {
  const { measures } = readIngredient(line);
  const short = Object.entries(measures ?? {}).map(([system, measure]) => [
    system,
    [measure?.amount, measure?.unit_short],
  ]);
  expect(measures && Object.fromEntries(short)).toEqual(expected);
});

test.each([
  ['Produce', '2 onions; fresh basil; 2 red peppers; juice of 1 lemon; 3 cloves garlic; grapes'],
  ['Spices', 'onion powder; 1 tsp dried basil; ground ginger; 4 cloves; garlic salt'],
  ['Canned goods', '1 can tomatoes; 2 x 400 g tins cherry tomatoes; tuna in oil; chicken stock'],
  ['Frozen', 'frozen peas; prawns, frozen; 200 g spinach (frozen); vanilla ice cream'],
  ['Dairy', 'milk; 6 eggs; 200 ml Sahne'],
  ['Meat', '500 g ground beef; chicken thighs'],
  ['Baking', '1,5 kg flour; dried apricots; baking powder'],
  ['Snacks', 'potato chips; peanut butter cookies'],
  ['Oils and condiments', 'apple cider vinegar; strawberry jam'],
  ['Household', 'toilet paper; 2 rolls paper towels; dish soap; AA batteries'],
  ['Personal care', 'toothpaste; shaving cream'],
  ['Pets', 'cat food'],
  ['Produce', '1 kg ziemniaków; Морковь - 1 шт.; 玉ねぎ 1/2個; 2 Frühlingszwiebeln'],
  ['Oils and condiments', "2 c. à soupe d'huile d'olive; 番茄酱 2勺"],
  ['Canned goods', '1 Dose Tomaten; 1 l de caldo de pollo'],
  ['Frozen', '150 g TK-Erbsen; épinards surgelés'],
  ['Spices', '1 TL Zwiebelpulver; ajo en polvo; sel et poivre'],
  ['Baking', '2 su bardağı un; 1 Pck. Vanillezucker'],
  [undefined, 'wall paint; un cadeau'],
])('found under %s', (aisle, goods) => {
  const found = goods.split('; ').map((line) => [line, readIngredient(line).aisle]);
  expect(found.filter(([, other]) => other !== aisle)).toEqual([]);
});
