import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { MediaItem } from '#/core/recipes/records';
import { readRecipeText } from '../import/recipeText';
import { recipeOf, writeRecipe } from '../recipes/documents';
import { type Files, Reference, type Services } from '../types';
import { looks } from './looks';
import { creators } from './people';
import { storeDrawing, storeFilm } from './pictures';

/** Who wrote what. All others are Mia's. */
const books: Record<string, string> = {
  pia: 'tomato-basil-spaghetti spaghetti-carbonara mushroom-risotto minestrone margherita-pizza aubergine-parmigiana focaccia tiramisu panna-cotta demo-recipe',
  kenji:
    'miso-ramen chicken-pho pad-thai thai-green-curry vegetable-gyoza salmon-onigiri katsu-curry kimchi-fried-rice bibimbap mapo-tofu chicken-satay summer-rolls banh-mi poke-bowl',
  hanna:
    'soft-pretzels no-knead-bread chocolate-chip-cookies carrot-cake apple-pie lemon-drizzle-cake banana-bread brownies quiche-lorraine belgian-waffles',
  aisha:
    'lamb-tagine fattoush falafel-pittas chicken-shawarma shakshuka jollof-rice demo-web-recipe',
  jonas: 'smash-burgers beef-chilli jerk-chicken schnitzel',
  priya: 'butter-chicken red-lentil-dal palak-paneer mango-lassi',
  nora: 'coq-au-vin pierogi seafood-paella',
};

/** What others saved from the rest, beside their own. */
const saved: Record<string, string> = {
  jonas: 'margherita-pizza chicken-satay black-bean-tacos roast-chicken soft-pretzels guacamole',
  aisha: 'butter-chicken carrot-cake greek-salad ratatouille minestrone red-lentil-dal',
  leo: 'shakshuka tortilla-espanola gazpacho miso-ramen overnight-oats fish-tacos avocado-toast',
  priya: 'fattoush thai-green-curry banana-bread leek-potato-soup',
  tom: 'no-knead-bread soft-pretzels apple-pie shepherds-pie roast-chicken focaccia',
};

const savedByOthers = new Set(Object.values(saved).join(' ').split(' '));

/** Mia leaves these to others, so that there is something to discover. */
const notMias = new Set(
  'demo-recipe demo-web-recipe salmon-onigiri mapo-tofu belgian-waffles jerk-chicken schnitzel summer-rolls brownies palak-paneer mango-lassi panna-cotta'.split(
    ' ',
  ),
);

const HOUR_MS = 3_600_000;
export const hoursAgo = ({ now }: Services, hours: number) =>
  new Date(now().getTime() - hours * HOUR_MS);

export const recipeNames = Object.keys(looks);
export const readSeedRecipe = (name: string) =>
  readRecipeText(readFileSync(join(__dirname, 'recipes', `${name}.txt`), 'utf8'));

const FILMED = new Set(['demo-recipe', 'demo-web-recipe']);

function mediaOf(files: Files, name: string): MediaItem[] {
  const folder = `recipes/${name}`;
  const drawing = storeDrawing(files, name, folder);
  return FILMED.has(name) ? [drawing, storeFilm(files, name, folder, drawing)] : [drawing];
}

export function seedRecipes(services: Services): void {
  const { files, store } = services;
  const owners = new Map(
    Object.entries(books).flatMap(([uid, names]) => names.split(' ').map((name) => [name, uid])),
  );
  store.transaction(() => {
    for (const [i, name] of recipeNames.entries()) {
      const uid = owners.get(name) ?? 'mia';
      const page = creators.find((creator) => creator.uid === uid);
      const username = String(store.get(`users/${uid}`)?.fields.username);
      const made = hoursAgo(services, 900 + i * 17);
      const recipe = recipeOf(
        readSeedRecipe(name),
        {
          id: name,
          ownerId: uid,
          medium: 'scratch',
          creator: page ? { id: page.id, name: page.name } : { id: uid, name: username },
          visibility:
            uid === 'mia' && i % 3 === 0 && !savedByOthers.has(name) ? 'private' : 'public',
          media: mediaOf(files, name),
        },
        made,
      );
      writeRecipe(store, recipe, made);
    }
  });
  const kitchens: Record<string, string[]> = {
    mia: shuffled(recipeNames.filter((name) => !notMias.has(name))),
  };
  for (const uid of [...Object.keys(books), 'leo', 'tom']) {
    kitchens[uid] = [books[uid], saved[uid]].filter(Boolean).join(' ').split(' ');
  }
  for (const [uid, names] of Object.entries(kitchens)) {
    for (const [i, name] of names.entries()) addToKitchen(services, uid, name, 5 + i * 13);
  }
}

function addToKitchen(services: Services, uid: string, name: string, hours: number) {
  const { store } = services;
  const time = hoursAgo(services, hours).toISOString();
  store.set(`users/${uid}/recipes/${name}`, {
    name: String(store.get(`recipes/${name}`)?.fields.name).toLowerCase(),
    recipeRef: new Reference(`recipes/${name}`),
    created_at: time,
    updated_at: time,
  });
}

/** The same mixture every time, so that pictures and journeys can rely on it. */
const shuffled = (names: string[]) =>
  names
    .map((name, i) => ({ name, place: (i * 37 + 11) % 71 }))
    .sort((a, b) => a.place - b.place)
    .map(({ name }) => name);
