import { scaleAndConvertProcessedIngredientToGroceryItemIngredient } from '#/core/grocery/fromIngredients';
import { amountText } from '#/core/measurement/amountText';
import { showIngredient } from '#/core/measurement/shownIngredient';
import type { MeasurementSystem, Recipe } from '#/core/recipes/records';
import { transformGroceryItems } from '#/features/grocery/delivery/shopping';
import { displayTextOf } from '#/features/grocery/items/itemText';
import { getRecipeExportHtml } from '#/features/recipe/export/recipeHtml';
import { getRecipeText } from '#/features/recipe/export/recipeText';
import { t } from '#/i18n';
import { readIngredient } from '../../backend/recipes/ingredientLine';

const lines = [
  '1/3 cup honey',
  '1 cup plus 1 tablespoon flour',
  '1 onion',
  '2 eggs plus 2 egg yolks',
  '1 cup lentils (190 g)',
  '250 ml cream',
  '1 can coconut milk',
  '2 su bardağı un',
  '1 Prise Salz',
  '2 dientes de ajo',
  '1 cup (4 oz/113 g) cheese',
  '1 cup beans (15 oz)',
  '10 g de levain ou 1 g de levure',
];

test.each<[number, MeasurementSystem]>([
  [0.5, 'Original'],
  [3, 'Metric'],
  [2, 'US'],
])('%s times in %s: screen, text, page, list and shop say the same', async (scale, system) => {
  const ingredients = lines.map((line) => readIngredient(line));
  const recipe: Recipe = { uid: 'x', ingredients };
  const shown = ingredients.map((ingredient) => showIngredient(ingredient, scale, system));
  const onScreen = shown.map(({ amount, name }) => `${amount} ${name}`);

  const text = getRecipeText(recipe, ['ingredients'], { scale, system }, t);
  const page = await getRecipeExportHtml(recipe, { scale, system });
  const items = scaleAndConvertProcessedIngredientToGroceryItemIngredient(ingredients, scale).map(
    (item, index) => ({ ...item, uid: String(index) }),
  );
  const basket = transformGroceryItems(items, system).map(({ quantity, unit }) =>
    amountText({ ends: [quantity], unit: unit === 'each' ? '' : unit }),
  );

  expect(onScreen.filter((line) => !text.includes(` ${line}`))).toEqual([]);
  expect(onScreen.filter((line) => !page.includes(`<li>${line}`))).toEqual([]);
  expect(items.map((item) => displayTextOf(item, system))).toEqual(onScreen);
  expect(basket).toEqual(shown.map(({ amount }) => amount));
});
