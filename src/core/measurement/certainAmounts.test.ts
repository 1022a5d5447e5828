import type { MeasurementSystem } from '#/core/recipes/records';

import { readIngredient } from '../../../backend/recipes/ingredientLine';
import { ingredientLine, showIngredient } from './shownIngredient';

const linesOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()));

const show = (line: string, language: string, scale: number, system: MeasurementSystem) =>
  ingredientLine(showIngredient(readIngredient(line, '', language), scale, system));

/** language | line | doubled, and the same in metric and in US units where nothing is converted */
const staying = `
en | 2 cups warm water (115F)              | 4 cups warm water, 115F
en | 2 eggs (30C)                          | 4 eggs, 30C
da | 2 æg (20 grader)                      | 4 æg, 20 grader
de | 2 Eier, 10 Minuten gekocht            | 4 Eier, 10 Minuten gekocht
es | 3 filetes de 120 g                    | 6 filetes de 120 g
en | 3 salmon fillets (150 g)              | 6 salmon fillets, 150 g
en | 5 potatoes (1 kg)                     | 10 potatoes, 1 kg
en | 2 (7-ounce) steaks                    | 4 steaks, 7-ounce
en | 3 ramekins (1 cup)                    | 6 ramekins, 1 cup
en | 3 carrots, 2 sliced, 1 whole          | 6 carrots, 2 sliced, 1 whole
en | 2 tbsp olives (300 g)                 | 4 tbsp olives, 300 g
en | 2 packets (8 g) yeast                 | 4 packets yeast, 8 g
fr | 1 pâte feuilletée, coupée en 6 carrés | 2 pâte feuilletée, coupée en 6 carrés
ja | 白だし（10倍濃縮） 小さじ1             | 小さじ2 白だし, 10倍濃縮
en | 2 onions, cut in 1 inch pieces        | 4 onions, cut in 1 inch pieces
en | 1 lb shrimp, 31-40 count              | 2 lb shrimp, 31-40 count
fr | 3 pommes coupées en 2 et 1 entière    | 6 pommes coupées en 2 et 1 entière
en | 1 can tomatoes (14 oz or 400 g)       | 2 cans tomatoes, 14 oz or 400 g
de | 2 Dosen Bohnen (à 400 g oder 425 g)   | 4 Dosen Bohnen, à 400 g oder 425 g
ch | 洋葱 一个（或切成四块）               | 2个 洋葱, 或切成4块
`;

test.each(linesOf(staying))(
  '%s: what is no amount of food stays in %s',
  (language = '', line = '', doubled = '') => {
    const behind = (text: string) => text.replace(/^\S+ \S+/, '');
    expect(show(line, language, 2, 'Original')).toBe(doubled);
    expect(behind(show(line, language, 2, 'Metric'))).toBe(behind(doubled));
    expect(behind(show(line, language, 2, 'US'))).toBe(behind(doubled));
  },
);

/** language | line | doubled | as it is, in metric */
const growing = `
en | 1 cup (4 oz/113 g) grated cheese   | 2 cups grated cheese, 8 oz/226 g   | 113 g grated cheese
en | 90 g sugar (90 g)                  | 180 g sugar                 | 90 g sugar
en | 350g milk (scant 1 1/2 cups)       | 700 g milk, scant 3 cups           | 350 g milk
en | 2 tsp starch dissolved in 2 tbsp water | 4 tsp starch dissolved in 4 tbsp water | 2 tsp starch dissolved in 30 ml water
en | 60 g butter + ¼ cup sugar mixed in thin layers | 120 g butter + 1/2 cup sugar mixed in thin layers | 60 g butter + 60 ml sugar mixed in thin layers
en | 1/2 cup lime juice (from 4 limes)  | 1 cup lime juice, from 8 limes     | 120 ml lime juice, from 4 limes
en | 1 onion, chopped (about 1 cup)     | 2 onions, chopped, about 2 cups    | 1 onion, chopped, about 240 ml
en | 1 tbsp milk and 2 tbsp milk (15 ml) | 2 tbsp milk and 4 tbsp milk, 30 ml | 15 ml milk and 30 ml milk
de | 1 EL Butter, 2 EL Mehl             | 2 EL Butter, 4 EL Mehl             | 14 g Butter, 2 EL Mehl
en | 3 tbsp butter, 1 tbsp melted      | 6 tbsp butter, 2 tbsp melted      | 43 g butter, 14 g melted
en | 1 cup broth (1 cube to 250 ml)     | 2 cups broth, 1 cube to 250 ml     | 240 ml broth, 1 cube to 250 ml
en | 2 l broth with 1 tbsp salt         | 4 l broth with 2 tbsp salt         | 2 l broth with 18.5 g salt
nl | 100 g boter of 80 ml olie          | 200 g boter of 160 ml olie         | 100 g boter of 80 ml olie
ja | 酒 おたま 2杯                      | 4杯 酒 おたま                       | 2杯 酒 おたま
da | 25 g gær (el. 12½ g tørgær)        | 50 g gær, el. 25 g tørgær          | 25 g gær, el. 12.5 g tørgær
de | 1 Würfel Hefe (od. 7 g trockene)   | 2 Würfel Hefe, od. 14 g trockene   | 1 Würfel Hefe, od. 7 g trockene
nl | 50 g verse gist (of 25 g droge)    | 100 g verse gist, of 50 g droge    | 50 g verse gist, of 25 g droge
nl | 1 ui of 2 sjalotten (20 cm)        | 2 ui of 4 sjalotten, 20 cm         | 1 ui of 2 sjalotten, 20 cm
ch | 鲜酵母 20克（或干酵母7克）         | 40克 鲜酵母, 或干酵母14克          | 20克 鲜酵母, 或干酵母7克
ja | 玉ねぎ 1個（または長ねぎ 2本）     | 2個 玉ねぎ, または長ねぎ 4本       | 1個 玉ねぎ, または長ねぎ 2本
he | 500 גרם (2 גביעים) שמנת            | 1000 גרם שמנת, 4 גביעים            | 500 גרם שמנת, 2 גביעים
it | 250 g di mascarpone (1 confezione) | 500 g di mascarpone, 2 confezioni  | 250 g di mascarpone, 1 confezione
ch | 啤酒 330ml（1 瓶）                 | 660 ml 啤酒, 2 瓶                  | 330 ml 啤酒, 1 瓶
fr | 500 g de farine (3 ou 4 tasses)    | 1000 g de farine, 6-8 tasses       | 500 g de farine
ar | 2 و 1/2 كوب حليب                   | 5 كوب حليب                         | 600 ml حليب
fa | یک پیمانه و نیم آرد                | 3 پیمانه آرد                       | 360 ml آرد
sv | 2 och en halv dl mjölk             | 5 dl mjölk                         | 250 ml mjölk
id | 2 setengah cangkir tepung          | 5 cangkir tepung                   | 600 ml tepung
ru | 2 до 3 стаканов муки               | 4-6 стаканов муки                  | 500-750 ml муки
en | 2 cups rice(dry)                   | 4 cups rice, dry                   | 370 g rice, dry
`;

test.each(linesOf(growing))(
  '%s: all measures of a food grow in %s',
  (language = '', line = '', doubled, metric) => {
    expect(show(line, language, 2, 'Original')).toBe(doubled);
    expect(show(line, language, 1, 'Metric')).toBe(metric);
  },
);

/** language | line | as the recipe says it | doubled */
const written = `
en | ¼ cup milk powder (30g)            | 1/4 cup milk powder, 30g           | 1/2 cup milk powder, 60 g
en | 1/2 cup plus 1 tbsp cream          | 1/2 cup + 1 tbsp cream             | 1 cup + 2 tbsp cream
en | one-half cup sugar                 | 1/2 cup sugar                      | 1 cup sugar
en | 1.3 oz cheese                      | 1.3 oz cheese                      | 2.6 oz cheese
en | 1 packet (2 tsp dry yeast)         | 1 packet (2 tsp dry yeast)         | 2 packets (2 tsp dry yeast)
en | 1 pack of biscuits                 | 1 pack biscuits                    | 2 packs biscuits
en | juice of 2-3 limes                 | 2-3 limes, juice                   | 4-6 limes, juice
en | the zest from 2 oranges            | 2 oranges, zest                    | 4 oranges, zest
en | Lemon, juice of 1                  | 1 Lemon, juice                     | 2 Lemons, juice
de | Zitrone, Saft von 1/2              | 1/2 Zitrone, Saft                  | 1 Zitrone, Saft
de | Ei, Eigelb von 1                   | 1 Ei, Eigelb                       | 2 Ei, Eigelb
de | Hefe, Packung von 7                | Hefe, Packung von 7                | Hefe, Packung von 7
de | Karotten, Stücke von 100 g         | Karotten, Stücke von 100 g         | Karotten, Stücke von 100 g
fr | Citron(s) : 2 pièce(s)             | 2 pièces Citron                    | 4 pièces Citron
it | 150/200 g di ricotta               | 150-200 g di ricotta               | 300-400 g di ricotta
en | 1 carrot peeled                    | 1 carrot peeled                    | 2 carrots peeled
en | 1 lemon finely sliced              | 1 lemon finely sliced              | 2 lemons finely sliced
en | 1 mystery                          | 1 mystery                          | 2 mystery
en | 1 bagel, tomato, lettuce           | 1 bagel, tomato, lettuce           | 2 bagels, tomato, lettuce
fr | 1 gousse d'ail écrasée             | 1 gousse d'ail écrasée             | 2 gousses d'ail écrasée
es | 1 taza de arroz                    | 1 taza de arroz                    | 2 tazas de arroz
ja | 豆腐 1丁                           | 豆腐 1丁                           | 豆腐 2丁
ja | 塩 大さじ1強                       | 塩 大さじ1強                       | 塩 大さじ2強
ja | 水 100cc程度                       | 水 100cc程度                       | 水 200 ml程度
ja | A 醤油 大さじ2                     | 大さじ2 A 醤油                     | 大さじ4 A 醤油
ch | 鸡腿 3只                           | 鸡腿 3只                           | 鸡腿 6只
ko | 닭 1마리                           | 닭 1마리                           | 닭 2마리
ko | 고춧가루 2T                        | 고춧가루 2T                        | 고춧가루 4T
fa | سیر 3 حبه پیاز 1 عدد               | سیر 3 حبه پیاز 1 عدد               | سیر 6 حبه پیاز 2 عدد
fa | سیر ۳ حبه                          | سیر ۳ حبه                          | سیر 6 حبه
ja | 醤油、みりん 各大さじ2             | 醤油、みりん 各大さじ2             | 醤油、みりん 各大さじ4
ar | كوب ونصف ماء                       | 1 1/2 كوب ماء                      | 3 كوب ماء
ar | كوب ماء                            | 1 كوب ماء                          | 2 كوب ماء
ar | بصلة واحدة                         | 1 بصلة                             | 2 بصلة
ar | كوبان من الأرز                     | 2 كوب من الأرز                     | 4 كوب من الأرز
he | כוס קמח                            | 1 כוס קמח                          | 2 כוסות קמח
ar | كيلو دجاج                          | 1 كيلو دجاج                        | 2 كيلو دجاج
he | 2 וחצי כוסות קמח                   | 2 1/2 כוסות קמח                    | 5 כוסות קמח
he | ½1 כוסות קמח                       | 1 1/2 כוסות קמח                    | 3 כוסות קמח
he | שתי ביצים                          | 2 ביצים                            | 4 ביצים
tr | un 3 su bardağı                    | 3 su bardağı un                    | 6 su bardağı un
ko | 30분 불린 쌀 2컵                   | 30분 불린 쌀 2컵                   | 30분 불린 쌀 4컵
ja | 食パン(6枚切り) 2枚                | 食パン 2枚, 6枚切り                | 食パン 4枚, 6枚切り
ja | 3倍濃縮めんつゆ 大さじ2            | 3倍濃縮めんつゆ 大さじ2            | 3倍濃縮めんつゆ 大さじ4
en | 4 minute steaks                    | 4 minute steaks                    | 8 minute steaks
ja | 水 (A)大さじ1                      | 大さじ1 水, A                      | 大さじ2 水, A
it | Parmigiano 24 mesi 50 g            | 50 g Parmigiano 24 mesi            | 100 g Parmigiano 24 mesi
fr | 1 boîte 4/4 de tomates             | 1 boîte 4/4 de tomates             | 2 boîte 4/4 de tomates
he | מיץ מ-2 לימונים                    | מיץ מ-2 לימונים                    | מיץ מ-4 לימונים
id | Jahe, memarkan - 2 cm              | 2 cm Jahe, memarkan                | 4 cm Jahe, memarkan
sv | c:a 5 dl mjöl                      | c:a 5 dl mjöl                      | c:a 10 dl mjöl
da | Mos: 1 kg kartofler, 1,5 dl mælk   | Mos: 1 kg kartofler, 1,5 dl mælk   | Mos: 2 kg kartofler, 3 dl mælk
en | 🥚 2 eggs                          | 🥚 2 eggs                          | 🥚 4 eggs
pt | 🧀 2 fatias de queijo              | 🧀 2 fatias de queijo              | 🧀 4 fatias de queijo
en | ✅ 2 cups oats                     | 2 cups oats                        | 4 cups oats
en | ‣ 1 tsp salt                       | 1 tsp salt                         | 2 tsp salt
fr | 2 cc de levure                     | 2 cc de levure                     | 4 cc de levure
es | 200 cc de leche                    | 200 ml de leche                    | 400 ml de leche
it | 8/10 gamberi                       | 8-10 gamberi                       | 16-20 gamberi
en | 5/8 cup milk                       | 1/2 cup + 2 tbsp milk              | 1 1/4 cups milk
en | 2 eggs and 3 yolks                 | 2 eggs and 3 yolks                 | 4 eggs and 6 yolks
nl | 1 ui of 2 sjalotten                | 1 ui of 2 sjalotten                | 2 ui of 4 sjalotten
pl | 2 jajka i 3 żółtka                 | 2 jajka i 3 żółtka                 | 4 jajka i 6 żółtka
it | 100 g burro oppure 80 ml olio      | 100 g burro oppure 80 ml olio      | 200 g burro oppure 160 ml olio
en | 1/4 cup salt in 2 quarts water     | 1/4 cup salt in 2 quarts water     | 1/2 cup salt in 4 qt water
fr | le jus de 2 citrons                | le jus de 2 citrons                | le jus de 4 citrons
pt | o suco de 2 limões                 | o suco de 2 limões                 | o suco de 4 limões
ch | 2个鸡蛋和3个蛋黄                   | 2个 鸡蛋和3个蛋黄                  | 4个 鸡蛋和6个蛋黄
en | juice 1 lemon                      | juice 1 lemon                      | juice 2 lemons
en | 2 - 15 oz cans pumpkin             | 2 cans pumpkin, 15 oz              | 4 cans pumpkin, 15 oz
en | 600ml/1 pint milk                  | 600 ml milk, 1 pint                | 1200 ml milk, 2 pints
es | 1.200 gramos de harina             | 1200 g de harina                   | 2400 g de harina
de | 4 große Ei(er)                     | 4 große Eier                       | 8 große Eier
en | 3 med potatoes                     | 3 med potatoes                     | 6 med potatoes
en | 1 fillet steak                     | 1 fillet steak                     | 2 fillet steaks
en | 4 fillets skinless cod             | 4 fillets skinless cod             | 8 fillets skinless cod
en | 2 x 400g/14oz tins tomatoes        | 2 tins tomatoes, 400g/14oz         | 4 tins tomatoes, 400g/14oz
en | juice of one lime                  | 1 lime, juice                      | 2 limes, juice
fr | ½ pièce(s) Cube de bouillon        | 1/2 pièce Cube de bouillon         | 1 pièce Cube de bouillon
de | 1 gr. Dose/n Tomaten               | 1 gr. Dose/n Tomaten               | 2 gr. Dose/n Tomaten
de | 5 gr. Hefe                         | 5 g Hefe                           | 10 g Hefe
es | 1 cebolla y media                  | 1 1/2 cebolla                      | 3 cebolla
es | 2 tazas                            | 2 tazas                            | 4 tazas
nl | 2 of 3 uien                        | 2-3 uien                           | 4-6 uien
ch | 一勺酱油                           | 1勺 酱油                           | 2勺 酱油
ch | 淀粉 10g（可选）                   | 10 g 淀粉, 可选                    | 20 g 淀粉, 可选
ja | 卵 1個（M）                        | 1個 卵, M                          | 2個 卵, M
ch | 八角两个，干辣椒五个               | 八角2个，干辣椒5个                 | 八角4个，干辣椒10个
ch | 三文鱼 一百五十克                  | 150克 三文鱼                       | 300克 三文鱼
ch | 三分之一杯牛奶                     | 1/3杯 牛奶                         | 2/3杯 牛奶
ch | 五花肉一斤半                       | 五花肉1 1/2斤                      | 五花肉3斤
ch | 一两片姜                           | 1-2片 姜                           | 2-4片 姜
ch | 一两肉                             | 1 两肉                             | 2 两肉
ch | 一根大葱、两片姜                   | 1根 大葱、2片姜                    | 2根 大葱、4片姜
ch | 鸡蛋两个打散                       | 鸡蛋2个打散                        | 鸡蛋4个打散
ch | 葱一根切段                         | 葱1根切段                          | 葱2根切段
ch | 2个鸡蛋，3个蛋黄                   | 2个 鸡蛋,3个蛋黄                   | 4个 鸡蛋,6个蛋黄
ar | 2 كوب حليب، 3 بيضة                 | 2 كوب حليب، 3 بيضة                 | 4 كوب حليب، 6 بيضة
ko | 물 두스푼                          | 2스푼 물                           | 4스푼 물
ko | 두반장 반 큰술                     | 1/2큰술 두반장                     | 1큰술 두반장
ko | 우유 1컵 반                        | 1 1/2컵 우유                       | 3컵 우유
ja | タマネギ 半玉                      | タマネギ 1/2玉                     | タマネギ 1玉
ch | 三文鱼                             | 三文鱼                             | 三文鱼
ch | 九节虾                             | 九节虾                             | 九节虾
ch | 黄豆（两个小时）                   | 黄豆（两个小时）                   | 黄豆（两个小时）
ch | 两杯半脱脂牛奶                     | 两杯半脱脂牛奶                     | 两杯半脱脂牛奶
ko | 열대 과일 한컵                     | 1컵 열대 과일                      | 2컵 열대 과일
ko | 두반장                             | 두반장                             | 두반장
ko | 네모 어묵                          | 네모 어묵                          | 네모 어묵
ko | 사과 반쪽                          | 사과 반쪽                          | 사과 반쪽
ja | 八丁味噌                           | 八丁味噌                           | 八丁味噌
sv | 1 dl mjölk och 2 dl grädde         | 1 dl mjölk och 2 dl grädde         | 2 dl mjölk och 4 dl grädde
fr | sel, 10 grains de poivre           | sel, 10 grains de poivre           | sel, 20 grains de poivre
en | 1 cup granola, 3 cereal bars       | 1 cup granola, 3 cereal bars       | 2 cups granola, 6 cereal bars
en | 2 onions and 3 "beef" tomatoes     | 2 onions and 3 "beef" tomatoes     | 4 onions and 6 "beef" tomatoes
en | salt and pepper, 1 tsp each        | salt and pepper, 1 tsp each        | salt and pepper, 2 tsp each
de | Salz, 3 Gewürznelken               | Salz, 3 Gewürznelken               | Salz, 6 Gewürznelken
tr | şeker, 3 incir                     | şeker, 3 incir                     | şeker, 6 incir
es | trozo de jengibre de 3 cm          | trozo de jengibre de 3 cm          | trozo de jengibre de 6 cm
ja | 生姜 3センチ                       | 生姜 3センチ                       | 生姜 6センチ
ja | 6枚切り食パン 2枚                  | 6枚切り食パン 2枚                  | 6枚切り食パン 4枚
ch | 12个月奶酪 50克                    | 12个月奶酪 50克                    | 12个月奶酪 100克
ko | 2배식초 2스푼                      | 2배식초 2스푼                      | 2배식초 4스푼
it | Savoiardi 24                       | 24 Savoiardi                       | 48 Savoiardi
da | gær (el. 12½ g tørgær)             | gær, el. 12½ g tørgær              | gær, el. 25 g tørgær
ch | 生抽两勺醋一勺糖半勺               | 生抽2勺醋1勺糖1/2勺                | 生抽4勺醋2勺糖1勺
ch | 1勺生抽2勺醋                       | 1勺 生抽2勺醋                      | 2勺 生抽4勺醋
ch | 一大勺淀粉加两大勺水               | 1大勺 淀粉加2大勺水                | 2大勺 淀粉加4大勺水
ch | 可乐一罐或啤酒一瓶                 | 可乐1罐或啤酒1瓶                   | 可乐2罐或啤酒2瓶
ch | 土豆一到两个                       | 1-2个 土豆                         | 2-4个 土豆
ch | 两片月桂叶                         | 2片 月桂叶                         | 4片 月桂叶
ch | 三杯鸡酱 1包                       | 三杯鸡酱 1包                       | 三杯鸡酱 2包
ch | 每碗放一勺                         | 每碗放一勺                         | 每碗放一勺
ch | 鸡蛋两个面粉三勺                   | 鸡蛋两个面粉三勺                   | 鸡蛋两个面粉三勺
ja | 醤油 大さじ一杯                    | 大さじ1 醤油                       | 大さじ2 醤油
ja | 醤油 大さじ1・1/2                  | 大さじ1 1/2 醤油                   | 大さじ3 醤油
ja | 卵 二、三個                        | 2-3個 卵                           | 4-6個 卵
ja | バター10gと油大さじ1               | バター10gと油大さじ1               | バター20 gと油大さじ2
ja | 豆腐1丁と卵1個                     | 豆腐1丁と卵1個                     | 豆腐2丁と卵2個
ja | 薄切り肉 3枚                       | 3枚 薄切り肉                       | 6枚 薄切り肉
ja | 6Pチーズ 2個                       | 6Pチーズ 2個                       | 6Pチーズ 4個
ko | 물한컵                             | 1컵 물                             | 2컵 물
ko | 대파 한대와 양파 반개              | 대파 1대와 양파 1/2개              | 대파 2대와 양파 1개
ko | 닭 10호 1마리                      | 닭 10호 1마리                      | 닭 10호 2마리
ar | 3 بيضات و2 صفار                    | 3 بيضات و2 صفار                    | 6 بيضات و4 صفار
he | 3 ביצים ו2 חלמונים                 | 3 ביצים ו2 חלמונים                 | 6 ביצים ו4 חלמונים
es | 1 cda. y media de azúcar           | 1 1/2 cdas de azúcar               | 3 cdas de azúcar
en | 1- 1/2 cups milk                   | 1 1/2 cups milk                    | 3 cups milk
ru | 1/2 чайной ложки соли              | 1/2 чайной ложки соли              | 1 чайная ложка соли
ru | пол стакана молока                 | 1/2 стакана молока                 | 1 стакан молока
ru | 1 ч. л. разрыхлителя               | 1 ч. л. разрыхлителя               | 2 ч. л. разрыхлителя
fil | kalahating tasa ng gatas           | 1/2 tasa ng gatas                  | 1 tasa ng gatas
`;

/** language | what has a figure without saying how much there is of it */
const figures = `
en | Chinese 5 spice powder
en | Heinz 57 sauce
en | 80/20 ground beef
en | salad for 6 people
en | salt (1 tsp per litre)
en | bread, 2 days old
fr | mélange 4 épices
es | patatas cortadas en 4 trozos
es | filetes de 120 g
it | acqua a 37 gradi
de | Auflaufform (Ø ca. 26 cm)
de | Mehl 405 gesiebt
de | Brot, 2 Tage alt
ja | めんつゆ（3倍濃縮）
ja | 牛乳 600Wで2分
ch | 土豆 切成4块
ko | 양파 4등분
he | סלט ל-8 סועדים
it | parmigiano 24 mesi
fr | mélange 5 baies
de | Salat für 6 Personen
de | Springform 26
en | cake tin 24
fr | farine 55
it | Parmigiano Reggiano 24
tr | Süt %3 yağlı
id | kopi 3in1
ja | 食パン 6枚切り
ja | 手順3のタレ
ko | 3분 카레
ru | мука 1 сорта
ar | دقيق رقم 1
he | בצל חתוך ל-4
fr | lait 1/2 écrémé
ko | 진간장 2, 설탕 1
en | ramekins, 1 cup each
de | Kartoffeln, 2 Zentimeter dick
nl | rum, 7 jaar
it | zucchine a bastoncini di 5 cm
ar | خبز، 2 يوم
hi | पानी 37 डिग्री
ja | 食パン 8枚切
ko | 달걀 10개입
ko | 간장은 고기 1kg당 5스푼
de | Rum, 12-jährigen
pl | imbir, 3-centymetrowy kawałek
ru | сыр, 12 мес
ro | apă, 37 de grade
tr | su 37 derecelik
`;

test.each(linesOf(figures))(
  '%s: "%s" stays as it is, however many eat',
  (language = '', line = '') => {
    expect(show(line, language, 2, 'Original')).toBe(show(line, language, 1, 'Original'));
  },
);

test.each(linesOf(written))('%s: %s', (language = '', line = '', original, doubled) => {
  expect(show(line, language, 1, 'Original')).toBe(original);
  expect(show(line, language, 2, 'Original')).toBe(doubled);
});

test.each([
  ['en', 'Sugar, cinnamon', 'Sugar, cinnamon'],
  ['en', 'parsley, chopped mint, bay leaf', 'parsley, chopped mint, bay leaf'],
  ['en', 'rice, beans & corn', 'rice, beans & corn'],
  ['de', 'Zucker, Zimt', 'Zucker, Zimt'],
  ['es', 'azúcar, pimienta blanca', 'azúcar, pimienta blanca'],
  ['hi', 'चीनी, काली मिर्च', 'चीनी, काली मिर्च'],
  ['fr', 'huile, vinaigre', 'huile, vinaigre'],
  ['en', 'rice, rinsed', 'rice'],
  ['en', '1 cup milk, cream, or water', '1 cup milk'],
  ['nl', '1 ui, fijngehakt', '1 ui'],
  ['en', '1 cup sugar (7 oz / 200 g)', '1 cup sugar'],
  ['en', '3 cups carrots (2 large or 4 small)', '3 cups carrots'],
  ['en', '3 tbsp butter, 1 tbsp melted', '3 tbsp butter'],
  ['en', '2 tbsp sugar, 1 pinch salt', '2 tbsp sugar, 1 pinch salt'],
  ['en', '1 turkey, brined in 3 l water', '1 turkey'],
  ['en', '2 lb ham (900 g smoked ham)', '2 lb ham'],
  ['en', '4 bone-in, skin-on chicken thighs', '4 bone-in, skin-on chicken thighs'],
  ['ru', 'Соль — по вкусу', 'Соль'],
  ['ja', '米 3合', '米 3合'],
  ['id', 'Udang, rebus - 10 ekor', '10 ekor Udang'],
])('%s: a list names every food of "%s"', (language, line, bought) => {
  const { amount, name } = showIngredient(readIngredient(line, '', language), 1, 'Original', true);
  expect(`${amount} ${name}`.trim()).toBe(bought);
});

test.each([
  ['9 g salt', '9 g salt'],
  ['10 g salt', '3/8 oz salt'],
  ['500 g salt', '17 1/2 oz salt'],
])('weights as an American scale shows them: %s', (line, shown) => {
  expect(show(line, 'en', 1, 'US')).toBe(shown);
});
