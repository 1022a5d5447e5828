import { fold, tidyLine, wordsPattern } from '../../recipes/words';

export const MEAL_OR_DAY = wordsPattern(`
breakfast, lunch, dinner, snack, snacks, monday, tuesday, wednesday, frühstück, mittagessen, abendessen, montag, dienstag, déjeuner, dîner, lundi, mardi, desayuno, almuerzo, cena, lunes, martes, colazione, pranzo, lunedì, martedì, almoço, jantar, ontbijt, frukost, frokost, middag, śniadanie, obiad, завтрак, обед, ужин`);

/** What slime, cleaners and a trip are made of, and what is bought besides food. Gelatine is called fish glue. */
const GOODS = wordsPattern(`
white glue, clear glue, school glue, pva glue, borax, soap, laundry detergent, detergent, washing powder, bleach, shampoo, toilet paper, toilet roll, shaving foam, shaving cream, contact lens solution, epsom salt, batteries, sunscreen, toothbrush, toothpaste, dishwasher tabs, dishwasher tablets, cement
seife, kernseife, schmierseife, waschmittel, klopapier, toilettenpapier, bastelkleber, spülmittel, spülmaschinentabs, zahnpasta, zahnbürste, batterien, sonnencreme, rasierschaum, zement, savon, savon noir, lessive, colle blanche, papier toilette, papier wc, shampoing, shampooing, eau de javel, dentifrice, brosse à dents, mousse à raser, ciment
jabón, detergente, champú, papel higiénico, pegamento, pasta de dientes, cemento, sabão, sabonete, champô, xampu, papel higiênico, cola branca, cimento, sapone, detersivo, carta igienica, candeggina, colla vinilica, dentifricio, zeep, groene zeep, wasmiddel, wc-papier, toiletpapier, batterijen, tandpasta
tvål, såpa, tvättmedel, toalettpapper, diskmedel, batterier, tandkräm, schampo, sæbe, vaskemiddel, vaskepulver, toiletpapir, opvaskemiddel, såpe, toalettpapir, dopapir, oppvaskmiddel, tannkrem, mydło, proszek do prania, papier toaletowy, płyn do naczyń, szampon, săpun, hârtie igienică, șampon, sabun, deterjan, tuvalet kağıdı, şampuan
мыло, мыла, стиральный порошок, туалетная бумага, батарейки, шампунь, клей пва, зубная паста, цемент, deterjen, sampo, syampu, baterai, tisu toilet, sabon, סבון, נייר טואלט, אבקת כביסה, שמפו, סוללות, צמנט, صابون, شامبو, ورق تواليت, بطاريات, شامپو, دستمال توالت, باتری, साबुन, शैम्पू, डिटर्जेंट, टॉयलेट पेपर
石鹸, 石けん, 洗剤, シャンプー, トイレットペーパー, 電池, 洗濯のり, 肥皂, 香皂, 洗衣液, 洗衣粉, 洗发水, 卫生纸, 牙膏, 牙刷, 电池, 胶水, 洗洁精, 비누, 세제, 샴푸, 두루마리 휴지, 건전지, 치약, 칫솔`);

/** "Breakfast: 2 eggs" over "Lunch: 1 tuna wrap" */
const isDiet = (list: string[]) => {
  const meals = list.map(
    (line) => /^[^:：]{1,20}(?=[:：]|$)/.exec(fold(tidyLine(line)))?.[0] ?? '',
  );
  return new Set(meals.filter((meal) => MEAL_OR_DAY.exec(meal)?.[0] === meal)).size > 1;
};

/**
 * Whether what is listed like a recipe is slime, a trip's luggage or a week's diet. Lemons may be "washed with
 * soap", and who cooks breakfast and dinner has a recipe.
 */
export function isNoDish(list: string[], steps: string[]): boolean {
  const goods = list.filter((line) => GOODS.test(fold(line.replace(/[,，(（].*/s, '')))).length;
  return (goods > 0 && goods >= list.length / 2) || (steps.length === 0 && isDiet(list));
}
