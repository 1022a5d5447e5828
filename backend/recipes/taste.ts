import {
  type Ingredient,
  type RecipeTasteProfile,
  TASTE_PROFILE_DIMENSIONS,
  type TasteProfileDimension,
} from '#/core/recipes/records';
import { longestKnown, singularWords } from './ingredients/foods';

/** What tastes of what, from 1 (a hint) to 9 (of little else). */
const STRENGTHS: Record<TasteProfileDimension, string> = {
  umami:
    'soy sauce 8, fish sauce 8, miso 8, miso paste 8, parmesan 7, pecorino 7, anchovy 7, oyster sauce 7, mushroom 6, tomato paste 6, tomato purée 6, gochujang 6, worcestershire sauce 6, bacon 5, pancetta 5, chorizo 5, beef 5, stock 4, tomato 4, prawn 4, cheese 4, cheddar 4, lamb 4, chicken 3, pork 3, salmon 3, tuna 3, feta 3',
  acidity:
    'vinegar 7, lemon juice 7, lime juice 7, lemon 6, lime 6, tamarind 7, kimchi 5, caper 5, gherkin 5, sumac 5, wine 4, yoghurt 4, yogurt 4, buttermilk 4, crème fraîche 4, sour cream 4, tomato 3, passata 3, orange 3, mustard 3, raspberry 4, pineapple 3, mango 2, apple 2',
  richness:
    'butter 7, cream 7, double cream 8, mascarpone 8, cream cheese 7, coconut milk 6, pork belly 8, chocolate 6, cheese 6, cheddar 6, mozzarella 5, parmesan 4, egg yolk 6, avocado 5, peanut butter 6, tahini 5, mayonnaise 6, bacon 5, sausage 5, lamb 5, ground almond 4, oil 3, olive oil 3, egg 3, salmon 4, nut 4, walnut 4, puff pastry 6, milk 2, beef 4',
  aromatic_allium:
    'garlic 6, onion 5, shallot 5, spring onion 4, green onion 4, scallion 4, leek 5, chive 3',
  aromatic_spice:
    "basil 4, mint 5, coriander 4, cilantro 4, parsley 3, dill 4, thyme 4, rosemary 5, sage 5, oregano 4, tarragon 5, bay leaf 3, cumin 5, ground coriander 5, turmeric 4, garam masala 6, curry powder 6, curry paste 6, cardamom 6, star anise 6, lemongrass 6, lime leaf 6, saffron 5, fennel 4, paprika 4, cinnamon 5, nutmeg 4, vanilla 4, za'atar 6, five-spice powder 6, ginger 4",
  sweetness:
    'sugar 7, brown sugar 7, caster sugar 7, icing sugar 7, palm sugar 5, honey 6, maple syrup 6, golden syrup 7, chocolate 5, date 5, raisin 4, banana 4, mango 4, berry 3, strawberry 3, blueberry 3, apple 3, pear 3, peach 3, jam 6, hoisin sauce 4, mirin 3, sweet potato 3, carrot 1, ketchup 3, coconut milk 2',
  fieriness:
    'chilli 6, chili 6, jalapeño 5, red chilli 6, green chilli 6, chilli flake 5, chili flake 5, red pepper flake 5, cayenne 6, chilli powder 5, chili powder 5, gochugaru 5, gochujang 5, sriracha 6, harissa 6, hot sauce 6, curry paste 4, wasabi 7, black pepper 2, kimchi 3',
  warmth:
    'cinnamon 6, ginger 5, cumin 4, garam masala 5, clove 5, nutmeg 5, cardamom 4, allspice 5, star anise 5, paprika 3, black pepper 3, turmeric 3, curry powder 4, mustard 3, rum 3, brandy 3',
};

const strengths = Object.fromEntries(
  TASTE_PROFILE_DIMENSIONS.map((dimension) => [dimension, readStrengths(STRENGTHS[dimension])]),
) as Record<TasteProfileDimension, Map<string, number>>;

/**
 * From 0 to 10 in each dimension: the strongest ingredient counts whole, and every further one
 * takes its share of what is still missing to 10. So two mild things taste more than one, and
 * nothing gets past 10. Amounts don't count; a profile from fewer than three known ingredients is
 * marked as poor.
 */
export function tasteOf(ingredients: Ingredient[], now: Date): RecipeTasteProfile {
  const names = ingredients.map(({ english_name: english, name = '' }) => english || name);
  let known = 0;
  const levels = Object.fromEntries(
    TASTE_PROFILE_DIMENSIONS.map((dimension) => {
      const table = strengths[dimension];
      const found = names.map((name) =>
        table.get(longestKnown(name, (run) => table.has(run)) ?? ''),
      );
      known = Math.max(known, found.filter(Boolean).length);
      const missing = found.reduce<number>((rest, strength = 0) => rest * (1 - strength / 10), 1);
      return [dimension, Math.round((1 - missing) * 100) / 10];
    }),
  ) as Record<TasteProfileDimension, number>;
  return {
    ...levels,
    sweetness_type: levels.sweetness > 6 && levels.umami < 5 ? 'sweet' : 'savory',
    low_data_quality: known < 3,
    generated_at: now.toISOString(),
    source: 'ingredients',
  };
}

function readStrengths(text: string): Map<string, number> {
  return new Map(
    text.split(', ').map((entry) => {
      const at = entry.lastIndexOf(' ');
      return [singularWords(entry.slice(0, at)).join(' '), Number(entry.slice(at + 1))];
    }),
  );
}
