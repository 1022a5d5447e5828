import { longestKnown, singularWords } from '../recipes/ingredients/foods';
import { PRICE_TABLE } from './priceTable';

const prices = new Map<string, number>();
for (const line of PRICE_TABLE.split('\n')) {
  const [price, names] = line.split(' | ');
  for (const name of names?.split(', ') ?? []) {
    prices.set(singularWords(name).join(' '), Number(price));
  }
}

/** The food in a text that has a price, by its name in the price table: "chicken stock" is a stock. */
export const pricedFood = (text: string) => longestKnown(text, (words) => prices.has(words));

/** Dollars per kilo. */
export const priceOf = (food: string) => prices.get(food) ?? 0;
