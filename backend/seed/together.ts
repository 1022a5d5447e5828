import type { MediaItem } from '#/core/recipes/records';
import type { Services } from '../types';
import { seedGroceries } from './groceries';
import { cooks, seedPlates } from './plates';
import { hoursAgo } from './recipes';

/** What people do with recipes and with each other. */
export function seedTogether(services: Services): void {
  seedFolders(services);
  seedPlates(services);
  seedReviews(services);
  seedGroceries(services);
}

type Folder = {
  id: string;
  name: string;
  owner: string;
  /** Beside the owner, with their roles. */
  members?: Record<string, string>;
  visibility?: string;
  recipes: string;
  creator?: boolean;
};

const folders: Folder[] = [
  {
    id: 'weeknights',
    name: 'Weeknights',
    owner: 'mia',
    recipes:
      'tomato-basil-spaghetti red-lentil-dal shakshuka chickpea-coconut-curry kimchi-fried-rice black-bean-tacos',
  },
  {
    id: 'sunday-baking',
    name: 'Sunday baking',
    owner: 'mia',
    visibility: 'public',
    recipes: 'lemon-drizzle-cake apple-pie no-knead-bread chocolate-chip-cookies carrot-cake',
  },
  {
    id: 'noodle-club',
    name: 'Noodle club',
    owner: 'mia',
    members: { jonas: 'admin', leo: 'editor', priya: 'viewer' },
    recipes: 'miso-ramen chicken-pho pad-thai spaghetti-carbonara',
  },
  {
    id: 'family-table',
    name: 'Family table',
    owner: 'aisha',
    members: { mia: 'editor', priya: 'editor' },
    visibility: 'friends',
    recipes: 'lamb-tagine butter-chicken fattoush jollof-rice',
  },
  {
    id: 'green-evenings',
    name: 'Green evenings',
    owner: 'priya',
    members: { mia: 'viewer' },
    recipes: 'palak-paneer falafel-pittas ratatouille',
  },
  {
    id: 'summer-party',
    name: 'Summer party',
    owner: 'jonas',
    recipes: 'smash-burgers guacamole fish-tacos chicken-satay greek-salad',
  },
  {
    id: 'pias-drafts',
    name: 'Ideas for autumn',
    owner: 'pia',
    recipes: 'mushroom-risotto minestrone',
  },
  {
    id: 'pias-family',
    name: 'For the family',
    owner: 'pia',
    visibility: 'friends',
    recipes: 'tiramisu demo-recipe',
  },
  {
    id: 'pias-classics',
    name: 'The classics',
    owner: 'pias-table',
    visibility: 'public',
    creator: true,
    recipes: 'spaghetti-carbonara mushroom-risotto tiramisu aubergine-parmigiana',
  },
  {
    id: 'pias-pans',
    name: 'One pan, no fuss',
    owner: 'pias-table',
    visibility: 'public',
    creator: true,
    recipes: 'tomato-basil-spaghetti mushroom-risotto minestrone',
  },
  {
    id: 'pias-oven',
    name: 'From the oven',
    owner: 'pias-table',
    visibility: 'public',
    creator: true,
    recipes: 'margherita-pizza focaccia aubergine-parmigiana',
  },
  {
    id: 'pias-sweets',
    name: 'Dolci',
    owner: 'pias-table',
    visibility: 'public',
    creator: true,
    recipes: 'panna-cotta tiramisu',
  },
  {
    id: 'pias-soups',
    name: 'Soup weather',
    owner: 'pias-table',
    visibility: 'public',
    creator: true,
    recipes: 'minestrone',
  },
  {
    id: 'pias-bread',
    name: 'Bread and friends',
    owner: 'pias-table',
    visibility: 'public',
    creator: true,
    recipes: 'focaccia margherita-pizza',
  },
  {
    id: 'crumb-beginners',
    name: 'First loaves',
    owner: 'golden-crumb',
    visibility: 'public',
    creator: true,
    recipes: 'no-knead-bread soft-pretzels banana-bread',
  },
];

function seedFolders(services: Services) {
  const { store } = services;
  for (const [i, folder] of folders.entries()) {
    const { id, name, owner, members = {}, visibility = 'private', creator } = folder;
    const recipes = folder.recipes.split(' ');
    const media = store.get(`recipes/${recipes[0]}`)?.fields.media;
    const time = hoursAgo(services, 20 + i * 30);
    store.set(`folders/${id}`, {
      name,
      name_lower: name.toLowerCase(),
      description: '',
      owner_uid: owner,
      visibility,
      display_media: Array.isArray(media) ? media.slice(0, 1) : [],
      recipes,
      collaborators: [owner, ...Object.keys(members)],
      permissions: { [owner]: 'admin', ...members },
      ...(creator && { isCreatorOwned: true, creatorId: owner }),
      created_at: time,
      updated_at: time,
    });
  }
}

/** recipe | person | stars | text */
const reviews = `
tomato-basil-spaghetti | aisha | 5 | Made it with the last tins in the cupboard. The kids asked for it again the next day.
tomato-basil-spaghetti | leo | 4.5 | I used twice the garlic. No regrets.
tomato-basil-spaghetti | tom | 4 |
spaghetti-carbonara | mia | 5 | Finally no scrambled eggs. Taking the pan off the heat is the whole trick.
spaghetti-carbonara | jonas | 4 | Needs more pepper than it says.
margherita-pizza | jonas | 5 | The overnight dough is worth it. Works on the grill, too.
margherita-pizza | mia | 4.5 | Best base so far, mine needed 12 minutes.
miso-ramen | leo | 5 | Tastes like the place around the corner, for a third of the price.
miso-ramen | mia | 4.5 |
shakshuka | mia | 5 | Sunday breakfast from now on.
shakshuka | priya | 4.5 | Lovely with a little harissa.
shakshuka | leo | 4 |
butter-chicken | aisha | 5 | Grilling the chicken first makes all the difference.
butter-chicken | mia | 4.5 | Mild enough for everybody at the table.
no-knead-bread | tom | 5 | Fifty years of bread and I still come back to this one.
no-knead-bread | mia | 5 | The crust sings when it cools.
chocolate-chip-cookies | priya | 5 | Gone in an hour.
chocolate-chip-cookies | mia | 4.5 | Chill the dough. Really.
smash-burgers | leo | 4.5 | Open a window first.
smash-burgers | mia | 4 | Crisp edges, messy kitchen.
lamb-tagine | mia | 5 |
greek-salad | aisha | 4 | Simple and right.
thai-green-curry | priya | 4.5 | I added tofu.
apple-pie | tom | 4.5 | Good pastry. I leave out the lemon.
beef-chilli | mia | 4 | The chocolate sounds odd and tastes great.
vegetable-gyoza | jonas | 3.5 | Delicious, but my folding needs practice.
lemon-drizzle-cake | aisha | 5 |
buttermilk-pancakes | leo | 5 | Fluffy!
`;

function seedReviews(services: Services) {
  const { store } = services;
  for (const [i, line] of reviews.trim().split('\n').entries()) {
    const [recipeId = '', uid = '', stars, text = ''] = line.split('|').map((cell) => cell.trim());
    const person = store.get(`users/${uid}`)?.fields;
    const recipe = store.get(`recipes/${recipeId}`)?.fields;
    const [media] = (recipe?.media ?? []) as unknown as MediaItem[];
    const fans = cooks.filter((fan, place) => fan !== uid && (place * 2 + i) % 5 === 0);
    const time = hoursAgo(services, 30 + i * 19);
    const path = `reviews/review-${i + 1}`;
    const photo = photoOfDish(services, uid, recipeId, `${path}/photo_1.webp`);
    store.set(path, {
      user_id: uid,
      recipe_id: recipeId,
      stars: Number(stars),
      text,
      // A path shows as well as an address, and doesn't depend on the ports.
      photo_url: photo,
      photo_storage_path: photo,
      photo_size: null,
      attach_to_plate: false,
      display_name: person?.name,
      username: person?.username,
      profile_photo: person?.profile_photo,
      recipe_name: recipe?.name,
      recipe_image: media?.storage_path ?? null,
      creator_name: recipe?.creator_name,
      like_count: fans.length,
      created_at: time,
      deleted_at: null,
    });
    for (const fan of fans) {
      store.set(`${path}/likes/${fan}`, { user_id: fan, created_at: time });
    }
  }
}

/** Whoever has shown the dish on a plate shows it with their review too. */
function photoOfDish(
  { files, store }: Services,
  uid: string,
  recipeId: string,
  path: string,
): string | null {
  const [plate] = store.query({
    from: `users/${uid}/plates`,
    where: [
      ['recipe_id', '==', recipeId],
      ['visibility', '==', 'public'],
    ],
    limit: 1,
  });
  const { storage_path } = (plate?.fields.media ?? {}) as MediaItem;
  const file = storage_path ? files.read(storage_path) : undefined;
  if (!file) return null;
  files.write(path, file.bytes, file.contentType);
  return path;
}
