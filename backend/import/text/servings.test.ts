import { isOnlyServings, isServingsInTwoLines, servingsIn } from './servings';

test.each([
  [
    'en',
    'Serves 4 | 350 kcal per serving',
    '350 kcal per serving, serves 4',
    'Ingredients (for 4)',
    'Serves 4.0',
  ],
  ['de', 'Portionen: 4', 'Für 4 Personen', '4 bis 6 Portionen', 'Anzahl Personen 4'],
  ['fr', 'Nombre de personnes : 4', 'Pour 4', '4 à 6 personnes'],
  ['es', 'Raciones: 4', 'Para 4 comensales', 'Número de raciones – 4'],
  ['it', 'Persone: 4', 'Dosi per 4 persone', 'Ingredienti per 4'],
  ['pt', 'Porções: 4', 'Rendimento: 4 porções'],
  ['nl', 'Aantal personen: 4', 'Voor 4', '4 porties'],
  ['sv', 'Antal portioner: 4', 'Till 4 personer'],
  ['no and da', 'Porsjoner: 4', 'Antal personer 4'],
  ['pl', 'Porcje: 4', 'Liczba porcji: 4', 'Dla 4 osób'],
  ['ro', 'Porții: 4', 'Pentru 4 persoane', '4 de porții'],
  ['ru', 'Порций: 4', 'На 4 персоны', 'Количество порций — 4'],
  ['tr', 'Kişi sayısı: 4', '4 kişilik', 'Porsiyon 4'],
  ['id and ms', 'Untuk 4 orang', 'Hidangan: 4'],
  ['fil', 'Mga serving: 4', 'Para sa 4 na tao'],
  ['he', '4 נפש', 'מספר מנות: 4', 'עבור 4'],
  ['ar', 'لـ ٤ أشخاص', 'عدد الحصص: ٤', 'يقدم 4', 'تكفي من 4 إلى 6 أشخاص'],
  ['fa', 'تعداد نفرات: ۴', 'برای ۴ نفر'],
  ['hi', 'सर्विंग: 4', '4 लोगों के लिए'],
  ['ja', '4人分', '4〜5人前', '4～5人分', '人数：４'],
  ['zh', '（4人份）', '四人份', '份量：4人份', '份数：4'],
  ['ko', '4인분', '인분 수: 4'],
  ['words', 'SERVES FOUR TO SIX', 'Für vier Personen', 'Ingredients for four people'],
  ['one line with the rest', 'Servings: 4 Calories: 350kcal', 'Serves 4 - 30 minutes'],
])('four are meant in %s', (_, ...lines) => {
  expect(lines.filter((line) => servingsIn(line) !== 4)).toEqual([]);
});

test.each([
  [
    'a weight',
    'Portion: 250 g',
    'Порции: 250 г',
    'Serving size: 150 g',
    'Portionen: 2,5 kg',
    'Für 100 g',
  ],
  ['something to pour', 'Pour 200 ml water', 'Pour 2 cups of milk'],
  ['a time', 'Für 30 Minuten', 'Para 4 horas', 'Pour 1 h'],
  ['a size or a heat', 'Für 26 cm Form', 'Para 180 °C', 'Makes 9-inch pie'],
  ['an energy', 'Servings: 350 calories', '1 Portion = 300 kcal', '1人分 300kcal'],
  [
    'what is in each',
    'kcal per serving: 120',
    'Par portion : 90',
    'На порцию: 150',
    'Kcal/portion: 120',
  ],
  ['something else', 'Serves you right', 'Serves a crowd', 'Step 4', 'Servings: 0'],
  ['a story', 'Two people asked for it', 'For two years I made this', 'Join 140,000 people'],
  ['the end of a larger number', '十二人份'],
])('%s is no number of servings', (_, ...lines) => {
  expect(lines.filter((line) => servingsIn(line) !== undefined)).toEqual([]);
});

test.each([
  ['Makes 24 cookies', 24],
  ['Makes 2 dozen', 24],
  ['Makes 2 x 450g loaves', 2],
  ['Yield: 2 cups', 2],
  ['Servings: 4 cups', 4],
  ['Makes about 3 pints', 3],
  ['两人份', 2],
])('what is made counts as well: %s', (line, count) => expect(servingsIn(line)).toBe(count));

test('a dish and an ingredient say more than how many there are', () => {
  const lines = [
    'Liczba porcji: 4',
    '4人分',
    'Für 4 Personen',
    'Soup for 4 people',
    '2 servings rice',
    '4',
  ];
  expect(lines.filter(isOnlyServings)).toEqual(lines.slice(0, 3));
});

test('a label takes the number below it, unless it has its own', () => {
  expect(isServingsInTwoLines('Liczba porcji', '4')).toBe(true);
  expect(isServingsInTwoLines('Portionen: 4', '1')).toBe(false);
  expect(isServingsInTwoLines('Personen', '4 Eier')).toBe(false);
});
