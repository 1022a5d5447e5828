import { bestMatches } from './bestMatches';

const search = (typed: string, names: string[], ...otherTexts: unknown[]) =>
  bestMatches(
    names.map((name) => ({ hit: name, name, otherTexts })),
    typed,
  );
const find = (typed: string, name: string, ...otherTexts: unknown[]) =>
  search(typed, [name], ...otherTexts).length > 0;

const found = [
  ['creme', 'Crème brûlée'],
  ['GRIESSBREI', 'Grießbrei'],
  ['kaesespaetzle', 'Käsespätzle'],
  ['müsli', 'Bircher muesli'],
  ['boeuf', 'Bœuf bourguignon'],
  ['smorrebrod', 'Smørrebrød'],
  ['losos', 'Łosoś'],
  ['firinda sutlac', 'Fırında Sütlaç'],
  ['KISIR', 'Kısır'],
  ['теплый', 'Тёплый салат'],
  ['שקשוקה', 'שַׁקְשׁוּקָה'],
  ['תפוא', 'תפו״א בתנור'],
  ['كبسه', 'كَبْسَة'],
  ['الدجاج', 'دجاج'],
  ['كيكة 3 مكونات', 'كيكة ٣ مكونات'],
  ['قورمه سبزي', 'قورمه‌سبزی'],
  ['मूंग', 'मूँग दाल'],
  ['ｶﾚｰ', 'カレーライス'],
  ['からあげ', '鶏のカラアゲ'],
  ['番茄炒蛋', '番茄 炒蛋'],
  ['पुरी', 'पूरी सब्ज़ी'],
  ['김ㅊ', '김치찌개'],
  ['불곡', '불고기'],
  ['콩나묽', '콩나물국'],
  ['creamy', '𝗖𝗿𝗲𝗮𝗺𝘆 chicken'],
  ['nonnas lasagne ❤️', 'Nonna’s Lasagne'],
  ['oignon', "Soupe à l'oignon"],
  ['🍝', 'Dinners 🍝'],
  ['onepot', 'One-Pot Pasta'],
  ['김치찌개', '김치 찌개'],
  ['cheese and mac', 'Mac & Cheese'],
  ['mac an', 'Mac & Cheese'],
  ['pumpkin pies', 'Pumpkin Pie'],
  ['cherries', 'Cherry clafoutis'],
  ['chili', 'Chilli con carne'],
  ['speghetti', 'Spaghetti carbonara'],
  ['lasange', 'Lasagne'],
  ['brocoli', 'Broccolisuppe'],
  ['pizzza', 'Pizza bianca'],
  ['schockolade', 'Schokoladenkuchen'],
  ['김치찌게', '김치찌개'],
  ['ceasar salad', 'Caesar salad'],
  ['strawberry', 'Strawberries and cream'],
  ['kartoffeln', 'Kartoffelsalat'],
  ['курица', 'Салат с курицей'],
  ['щи с рыбой', 'Щи из рыбы'],
  ['patata', 'Gnocchi di patate'],
  ['börek', 'Su böreği'],
  ['עוגה', 'עוגת שוקולד'],
  ['עוף ותפוחים', 'עוף עם תפוחים'],
  ['soupe de lentilles', 'Soupe aux lentilles'],
  ['परांठा', 'आलू पराठा'],
  ['雞湯', '鸡汤'],
  ['土豆牛肉', '土豆炖牛肉'],
  ['青椒炒肉丝', '青椒肉丝'],
  ['鶏唐揚げ', '鶏の唐揚げ'],
  ['しょうが焼き', '豚の生姜焼き'],
  ['ご飯', '炊き込みごはん'],
] as const;

test.each(found)('"%s" finds "%s"', (typed, name) => expect(find(typed, name)).toBe(true));

test('a name is found at each letter while one types it', () => {
  const beginnings = (name: string) => Array.from(name, (_, i) => name.slice(0, i + 1));
  const lost = found.flatMap(([, name]) => beginnings(name).filter((typed) => !find(typed, name)));
  expect(lost).toEqual([]);
});

test.each([
  ['パン', 'ハンバーグ'],
  ['みそ', 'みぞれ鍋'],
  ['दाल', 'दलिया'],
  ['밥', '바비큐'],
  ['떡국', '떡구이'],
  ['beef', 'Beet salad'],
  ['paste', 'Pasta bake'],
  ['poire', 'Steak au poivre'],
  ['padella', 'Paella'],
  ['brioche', 'Brochettes'],
  ['红烧牛肉面', '红烧羊肉面'],
  ['ap', 'A perfect pie'],
  ['and', 'Lemon tart'],
  ['the', 'Lemon tart'],
  ['сало', 'Салат'],
  ['からあげ', 'からし油あげ'],
  ['味噌煮', '味噌汁'],
  ['bulk', 'Bulgur salad'],
  ['menu2024', 'Menu2025'],
  ['.*', 'Pizza'],
])('"%s" does not find "%s"', (typed, name) => expect(find(typed, name)).toBe(false));

test.each([
  ['もも肉', '鶏もも肉', true],
  ['دجاج', 'صدور الدجاج', true],
  ['الدجاج', 'صدور الدجاج', true],
  ['schokolade', '200 g Zartbitterschokolade', true],
  ['ice', '1 cup rice', false],
  ['cherry', '2 cups cherries', true],
  ['pimiento', '1 pizca de pimienta', false],
])('"%s" among the ingredients finds "%s": %s', (typed, line, isFound) =>
  expect(find(typed, 'Mine', null, line)).toBe(isFound),
);

test.each([
  ['what has the word itself', 'pea', ['Peanut noodles', 'Split pea soup']],
  ['what begins with it', 'la', ['Chocolate', 'Lasagne à la nonna']],
  ['what is written like it', 'lasagne', ['Lasagna', 'Vegan lasagne']],
  ['what has it in its name', 'potatoes', ['Stew', 'Potato salad']],
  ['what is called so', 'käsekuchen', ['Veganer Käsekuchen', 'Käsekuchen']],
  ['what has the words together', 'sweet potato', ['Potato salad, sweet', 'Sweet potato fries']],
])('%s comes first', (_, typed, names) => {
  expect(search(typed, names, '4 potatoes')).toEqual([...names].reverse());
});

test('a pasted book holds nobody up', () => {
  const begin = performance.now();
  const names = Array.from({ length: 20 }, () => 'a '.repeat(15_000));
  search(`${'a'.repeat(99)}b `.repeat(1000), names, 'é'.repeat(30_000));
  expect(performance.now() - begin).toBeLessThan(5000);
});
