import type { Services } from '../types';
import { storePortrait } from './pictures';
import { settleIn } from './settledIn';

type Person = { uid: string; name: string; username: string; bio: string; follows: string };

/** Mia is the one to sign in as: her kitchen is full, and everybody else knows her. */
const people: Person[] = [
  {
    uid: 'mia',
    name: 'Mia Berg',
    username: 'miacooks',
    bio: 'Weeknight cook, weekend baker. Never enough garlic.',
    follows: 'jonas aisha leo priya pia',
  },
  {
    uid: 'jonas',
    name: 'Jonas Lind',
    username: 'jonaslind',
    bio: 'If it fits on a grill, it goes on the grill.',
    follows: 'mia leo tom',
  },
  {
    uid: 'aisha',
    name: 'Aisha Karim',
    username: 'aishas_table',
    bio: 'Big pots, long tables.',
    follows: 'mia priya jonas hanna',
  },
  {
    uid: 'leo',
    name: 'Leo Marín',
    username: 'leomarin',
    bio: 'Learning one dish a week.',
    follows: 'mia jonas kenji',
  },
  { uid: 'priya', name: 'Priya Nair', username: 'priya.eats', bio: '', follows: 'aisha mia' },
  {
    uid: 'tom',
    name: 'Tom Walsh',
    username: 'grandpatom',
    bio: 'Bread since 1971.',
    follows: 'mia hanna',
  },
];

type CreatorPage = {
  id: string;
  uid: string;
  name: string;
  username: string;
  bio: string;
  color: string;
  followers: number;
  links?: { platform: string; link: string }[];
  /** Hasn't uploaded one yet. */
  hasNoPicture?: boolean;
};

/** Pia is the one to sign in as to look after a creator's page. */
export const creators: CreatorPage[] = [
  {
    id: 'pias-table',
    uid: 'pia',
    name: "Pia's Table",
    username: 'piastable',
    bio: 'Italian home cooking, the way my grandmother shouted it across the kitchen.',
    color: '#C8452F',
    followers: 1840,
    links: [
      { platform: 'instagram', link: 'https://instagram.example/piastable' },
      { platform: 'youtube', link: 'https://youtube.example/@piastable' },
      { platform: 'other', link: 'piastable.example' },
    ],
  },
  {
    id: 'steam-and-smoke',
    uid: 'kenji',
    name: 'Steam & Smoke',
    username: 'steamandsmoke',
    bio: 'Street food from Seoul to Saigon, cooked in a very small flat.',
    color: '#1F7A6B',
    followers: 1265,
  },
  {
    id: 'golden-crumb',
    uid: 'hanna',
    name: 'Golden Crumb',
    username: 'goldencrumb',
    bio: 'Everything that comes out of an oven.',
    color: '#B7791F',
    followers: 930,
  },
  {
    id: 'slow-sundays',
    uid: 'nora',
    name: 'Slow Sundays',
    username: 'slowsundays',
    bio: 'Dishes that take their time.',
    color: '#4A5FA5',
    followers: 85,
    hasNoPicture: true,
  },
];

export function seedPeople(services: Services): void {
  const { accounts, store, now } = services;
  // The console lists the newest first, and Mia is the one to find there at once.
  for (const { uid, name, username, bio, ...person } of [...people, ...creators].reverse()) {
    const isPictured = !('hasNoPicture' in person && person.hasNoPicture);
    accounts.create({ uid, email: `${uid}@tavo.test`, displayName: name });
    store.update(`users/${uid}`, {
      name,
      username,
      bio,
      ...(isPictured && {
        profile_photo: storePortrait(services.files, uid, `users/${uid}/profile_photo`),
      }),
      onboarding_complete: true,
      onboarding_variant: 'A',
    });
    settleIn(services, uid);
  }
  // Leo has chosen a language, Priya has settings without one, and the others have none yet.
  store.set('users/leo/settings/user_configured', { language: 'da' });
  store.set('users/priya/settings/user_configured', {
    notifications: { push: true, email: false },
  });
  accounts.create({
    uid: 'admin',
    email: 'admin@tavo.test',
    displayName: 'Administrator',
    claims: { adminRole: 'super_admin' },
  });
  store.set('users/admin/meta/roles', { roles: ['dev'], adminRole: 'super_admin' });
  // Without a username nobody is asked to follow them.
  store.update('users/admin', { name: 'Admin', onboarding_complete: true });

  for (const [place, creator] of creators.entries()) {
    store.set(`creators/${creator.id}`, {
      name: creator.name,
      username: creator.username,
      user_id: creator.uid,
      status: 'active',
      featured: place < 2,
      display_priority: 100 - place,
      followers: creator.followers,
      biography: creator.bio,
      color: creator.color,
      ...picturesOf(services, creator),
      call_to_action: { is_enabled: false, link: '', mobile: null, desktop: null },
      social_links: creator.links ?? [],
      additional_links: [],
      channels: {},
      created_at: now(),
    });
    store.update(`users/${creator.uid}`, { is_creator: true, creator_id: creator.id });
    for (const fan of people.slice(0, 4 - place)) {
      store.add(`users/${fan.uid}/following`, { creator_id: creator.id, created_at: now() });
    }
  }
  for (const { uid, follows } of people) {
    for (const followee of follows.split(' ')) {
      store.set(`users/${uid}/user_following/${followee}`, { followee_uid: followee });
    }
  }
  for (const [position, uid] of ['aisha', 'leo', 'tom', 'priya', 'jonas', 'mia'].entries()) {
    store.set(`suggested_users/${uid}`, { user_id: uid, position });
  }
}

function picturesOf(services: Services, { id, uid, hasNoPicture }: CreatorPage) {
  if (hasNoPicture) return { avatar: null, media: null, display_media: [] };
  const path = `creators/${id}/avatar`;
  storePortrait(services.files, uid, path);
  const item = { id: 'avatar', type: 'photo', source: 'import', storage_path: path };
  const media = { ...item, download_url: path };
  return { avatar: path, media, display_media: [{ ...media, image_type: 'avatar' }] };
}
