import pluralize from 'pluralize';
import { singularWords } from '../recipes/ingredients/foods';

/**
 * What a cook would accept in place of something dearer: foods | instead | what else steps call the
 * first, and what to call the second then. Nothing here brings in an allergen or meat that wasn't there.
 */
const TABLE = `
beef chuck, stewing beef | beef shin | chuck > shin
chicken breast | chicken thighs | breast > thighs
lamb shoulder, leg of lamb | lamb neck | shoulder > neck
pancetta, guanciale | bacon
prosciutto | ham
cod, haddock, sea bass, halibut, white fish | pollock
salmon | trout
olive oil | sunflower oil
ghee | butter
parmesan, pecorino | Grana Padano
gruyère, gruyere | Emmental
mascarpone | cream cheese
halloumi | paneer
goat cheese | feta
feta | salad cheese
coconut cream | coconut milk
crème fraîche, creme fraiche | sour cream
greek yoghurt, greek yogurt | plain yoghurt
arborio rice, risotto rice | medium-grain rice
basmati rice, jasmine rice | long-grain rice
shallot | onions
spinach | chard
kale | cabbage
chive | spring onions
cherry tomato | tomatoes
asparagus | green beans
raspberry | frozen raspberries
strawberry | frozen berries
blueberry | frozen blueberries
pine nut | sunflower seeds
flaked almond, almond | sunflower seeds
walnut, cashew, pistachio | sunflower seeds
pecan, hazelnut | walnuts
saffron | turmeric
maple syrup | golden syrup
vanilla extract | vanilla essence
dried apricot | raisins | apricot > raisins
`;

/** Raw, these are there for their taste, or safe where the cheaper one isn't. */
const ONLY_COOKED = new Set(['olive oil', 'spinach', 'kale', 'salmon']);

export type Substitute = {
  /** In the plural where people count it. */
  name: string;
  /** Each way to say the old food, in the singular, with what to say now. */
  wordings: [said: string, now: string][];
  onlyCooked: boolean;
};

const substitutes = new Map<string, Substitute>();
for (const line of TABLE.trim().split('\n')) {
  const [from = '', name = '', more] = line.split(' | ');
  const foods = from.split(', ');
  const [said, now] = more?.split(' > ') ?? [];
  const wordings = foods.map((food): [string, string] => [food, name]);
  if (said && now) wordings.push([said, now]);
  for (const food of foods) {
    const onlyCooked = ONLY_COOKED.has(food);
    substitutes.set(singularWords(food).join(' '), { name, wordings, onlyCooked });
  }
}

export const substituteFor = (food: string) => substitutes.get(food);

/** One of them, or as many as there were. */
export const inNumber = (words: string, isPlural: boolean) =>
  isPlural ? words : pluralize.singular(words);

const patternOf = (said: string) =>
  new RegExp(String.raw`(?<!\p{L})(?:(${pluralize.plural(said)})|${said})(?!\p{L})`, 'giu');

export const mentions = (text: string, { wordings }: Substitute) =>
  wordings.some(([said]) => patternOf(said).test(text));

/** The text with the new food wherever it spoke of the old one. */
export const reworded = (text: string, { wordings }: Substitute) =>
  wordings.reduce(
    (changed, [said, now]) =>
      changed.replace(patternOf(said), (_, plural: string | undefined, at: number) => {
        const words = inNumber(now, plural !== undefined);
        const startsSentence = /(?:^|[.!?:]\s+)$/.test(changed.slice(0, at));
        return startsSentence ? words.charAt(0).toUpperCase() + words.slice(1) : words;
      }),
    text,
  );
