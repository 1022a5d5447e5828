import type { Fields, Services, Value } from '../types';
import { storeDrawing } from './pictures';
import { hoursAgo } from './recipes';

/** Who posts photos of what they cooked, newest first. A star marks a favourite, a dash a private one. */
const cookedBy: Record<string, string> = {
  mia: `shakshuka* miso-ramen* lemon-drizzle-cake* avocado-toast- margherita-pizza* pad-thai
    buttermilk-pancakes greek-salad tomato-basil-spaghetti chocolate-chip-cookies
    thai-green-curry black-bean-tacos banana-bread`,
  jonas: 'smash-burgers* fish-tacos* beef-chilli chicken-satay',
  aisha: 'lamb-tagine* butter-chicken fattoush',
  leo: 'vegetable-gyoza* bibimbap* belgian-waffles',
  priya: 'palak-paneer* quiche-lorraine red-lentil-dal-',
  tom: 'no-knead-bread* apple-pie',
};

export const cooks = ['mia', 'jonas', 'aisha', 'leo', 'priya'];

const plates = Object.entries(cookedBy).flatMap(([uid, dishes]) =>
  dishes.split(/\s+/).map((dish, place) => ({
    uid,
    place,
    recipe: dish.replace(/[*-]$/, ''),
    favorited: dish.endsWith('*'),
    visibility: dish.endsWith('-') ? 'private' : 'public',
  })),
);

export const cookedDishes = plates.map(({ recipe }) => recipe);

const TRENDING = 8;

type NewPlate = { uid: string; id: string; recipe: string; hours: number };

function addPlate(services: Services, { uid, id, recipe, hours }: NewPlate, fields?: Fields) {
  const path = `users/${uid}/plates/${id}`;
  const media = storeDrawing(services.files, `plate-${recipe}`, path) as Value;
  const time = hoursAgo(services, hours).toISOString();
  services.store.set(path, {
    user_id: uid,
    recipe_id: recipe,
    media,
    uploaded_at: time,
    created_at: time,
    updated_at: time,
    status: 'approved',
    visibility: 'public',
    favorited: false,
    like_count: 0,
    replacement_count: 0,
    replaced_at: null,
    previous_media: null,
    ...fields,
  });
  return { path, media, time };
}

/** As many photos of dishes as wanted on somebody's profile. */
export function fillProfile(services: Services, uid: string, count: number): void {
  for (let i = 0; i < count; i++) {
    const recipe = cookedDishes[i % cookedDishes.length] ?? '';
    addPlate(services, { uid, id: `plate_${i + 1}`, recipe, hours: i + 1 });
  }
}

export function seedPlates(services: Services): void {
  const { store } = services;
  const made = plates.map(({ uid, place, recipe, favorited, visibility }, i) => {
    const id = `plate_${recipe.replaceAll('-', '_')}`;
    const isPublic = visibility === 'public';
    const fans = cooks.filter((fan, k) => isPublic && fan !== uid && (k + i) % 3 !== 0);
    const { path, media, time } = addPlate(
      services,
      { uid, id, recipe, hours: 5 + i + place * 31 },
      { favorited, visibility, like_count: fans.length },
    );
    for (const fan of fans) {
      store.set(`${path}/likes/${fan}`, { user_id: fan, plate_owner_id: uid, created_at: time });
    }
    return { uid, id, recipe, media, likes: fans.length };
  });

  const best = made.toSorted((a, b) => b.likes - a.likes).slice(0, TRENDING);
  for (const [position, { uid, id, recipe, media, likes }] of best.entries()) {
    const owner = store.get(`users/${uid}`)?.fields;
    store.set(`trending_plates/${uid}_${id}`, {
      recipe_id: recipe,
      user_id: uid,
      plate_id: id,
      position,
      plate_media: media,
      plate_status: 'approved',
      plate_visibility: 'public',
      plate_like_count: likes,
      recipe_title: store.get(`recipes/${recipe}`)?.fields.name,
      owner_username: owner?.username,
      owner_profile_photo: owner?.profile_photo,
    });
  }
}
