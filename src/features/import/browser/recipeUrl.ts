export type RecipeUrlVerdict = 'likely_recipe' | 'likely_not_recipe' | 'uncertain';

const withWww = (...hosts: string[]) => hosts.flatMap((host) => [host, `www.${host}`]);

/** Search engines, social networks, videos, shops and an encyclopedia. */
const NON_RECIPE_HOSTS = new Set([
  ...withWww('google.com', 'bing.com', 'yahoo.com', 'duckduckgo.com'),
  'search.yahoo.com',
  ...withWww('facebook.com', 'instagram.com', 'twitter.com', 'x.com', 'pinterest.com'),
  ...withWww('tiktok.com', 'youtube.com', 'amazon.com', 'ebay.com'),
  'wikipedia.org',
  'en.wikipedia.org',
]);

const segment = (names: string) => new RegExp(`/(${names})(/|$)`, 'i');
const ending = (names: string) => new RegExp(`/(${names})/?$`, 'i');

const NON_RECIPE_PATH_RULES = [
  /^\/$/,
  /^\/index\.html?$/i,
  /^\/home\/?$/i,
  segment('about|about-us|contact|contact-us|privacy|privacy-policy'),
  segment('terms|terms-of-service|terms-of-use|search|faq|help|subscribe|newsletter'),
  segment('login|signin|signup|register|account|cart|checkout'),
  ending('category|categories|tags?|authors?|collections?|shop|store|blog|news'),
  ending('meal-plans?|menu|recipes?'),
];

/** "recipe" and "recipes" in six languages. */
const RECIPE_WORDS = [
  ['recipe', 'recipes'],
  ['receta', 'recetas'],
  ['recette', 'recettes'],
  ['rezept', 'rezepte'],
  ['ricetta', 'ricette'],
  ['receita', 'receitas'],
] as const;

const RECIPE_PATH_RULES = [
  ...RECIPE_WORDS.map(
    ([one, many]) => new RegExp(`/${one}/|/${many}/[^/]|-${one}(/|$)|${one}-`, 'i'),
  ),
  /\/cooking\/.+\/./i,
];

export const FOOD_KEYWORDS = (
  'chicken beef pork lamb fish salmon tuna shrimp turkey seafood steak pasta pizza soup salad ' +
  'sandwich burger taco curry stew chili casserole lasagna risotto paella sushi ramen noodle rice ' +
  'cake cookie bread brownie pancake waffle cheesecake baked grilled fried roasted vegan ' +
  'vegetarian keto'
).split(' ');

export function hasFoodKeywords(path: string): boolean {
  const text = path.toLowerCase();
  return FOOD_KEYWORDS.some((word) => text.includes(word));
}

/** Judges a page by nothing but its address. */
export function analyzeRecipeUrl(address: string): RecipeUrlVerdict {
  if (!URL.canParse(address)) return 'uncertain';
  const { host, pathname } = new URL(address);
  const matches = (rule: RegExp) => rule.test(pathname);
  if (NON_RECIPE_HOSTS.has(host.toLowerCase()) || NON_RECIPE_PATH_RULES.some(matches)) {
    return 'likely_not_recipe';
  }
  const isRecipe = RECIPE_PATH_RULES.some(matches) || hasFoodKeywords(pathname);
  return isRecipe ? 'likely_recipe' : 'uncertain';
}

export const isLikelyRecipeUrl = (address: string): boolean =>
  analyzeRecipeUrl(address) === 'likely_recipe';
