import '#/testing/iphone';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { type FunctionComponent, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import type { GroceryList } from '#/core/grocery/records';
import { normalizeUserPlate } from '#/core/plates/plates';
import type { Recipe } from '#/core/recipes/records';
import { signedInUserChanged } from '#/core/store/actions';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { store } from '#/core/store/store';
import { ListSharePrompt } from '#/features/grocery/share/ListSharePrompt';
import { RecipeSavedCelebrationOverlay } from '#/features/home/celebration/RecipeSavedCelebrationOverlay';
import { RecipeIngredientScanLoadingScreen } from '#/features/import/overlay/RecipeIngredientScanLoadingScreen';
import { useRecipeImageProcessing } from '#/features/import/photos/useRecipeImageProcessing';
import { RemoveImport } from '#/features/import/processing/RemoveImport';
import { AddPlateModal } from '#/features/plates/edit/AddPlateModal';
import { usePlateActions } from '#/features/plates/edit/usePlateActions';
import { PlateImageModal } from '#/features/plates/viewer/PlateImageModal';
import { buildSameOwnerPlateViewerItems } from '#/features/plates/viewer/plateViewerItems';
import { OwnBanner } from '#/features/profile/own/OwnBanner';
import { PlatesEducation } from '#/features/profile/own/PlatesEducation';
import { PlateOnHero } from '#/features/recipe/plate/PlateOnHero';
import { usePlatePhoto } from '#/features/recipe/plate/usePlatePhoto';
import { RecipeContextProvider } from '#/features/recipe/screen/RecipeContext';
import type { PickedPhoto } from '#/platform/media/photos';
import {
  answer,
  leavePhone,
  pass,
  press,
  refused,
  startPhone,
  UNANSWERED,
  windows,
} from '#/testing/iphone';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { DialogueModal } from '#/ui/dialogue/DialogueModal';
import { ActionMenuSheet } from '#/ui/menus/ActionMenuSheet';

import { eventBus } from './events';
import { openLink } from './links/linking';
import { navigate, navigationRef, resetRoutesToHome } from './navigationRef';
import { SCREENS } from './routes';

/** How long the back end takes. */
let mockWorkMs = 1000;
const mockWork = (answer?: unknown) =>
  new Promise((done) => setTimeout(() => done(answer), mockWorkMs));

let mockRecipes: object[] = [];
let mockTellPlate = (_: unknown) => {};
const mockPlate = {
  uid: 'soup',
  user_id: 'anna',
  recipe_id: 'soup',
  media: { type: 'photo', storage_path: 'a.jpg' },
};
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts'),
  useAuth: () => ({ user: { uid: 'anna' } }),
  useMetrics: () => ({ refreshMetrics: async () => {} }),
  usePreferences: () => ({ userPreferences: {}, isLoading: false }),
  updateUserPreferences: async () => {},
  clearProfileBanner: () => mockWork(),
}));
jest.mock('#/core/plates/plates', () => ({
  ...jest.requireActual('#/core/plates/plates'),
  // The listener hears of it before the files are gone too.
  deleteUserPlate: () => {
    setTimeout(() => mockTellPlate(null), mockWorkMs / 2);
    return mockWork();
  },
  subscribeToUserPlateForRecipe: ({ onUpdate }: { onUpdate: typeof mockTellPlate }) => {
    mockTellPlate = onUpdate;
    const telling = setTimeout(() => onUpdate(mockPlate));
    return () => clearTimeout(telling);
  },
  replaceUserPlateMedia: () => mockWork({ plateId: 'soup' }),
  updateUserPlate: () => mockWork(),
  uploadAndCreateUserPlate: () => mockWork(),
  uploadRecipeUserPlatePhoto: () => mockWork(),
  fetchUserPlate: () => mockWork(null),
}));
jest.mock('#/features/kitchen/paging/useKitchenPicker', () => ({
  useKitchenPicker: () => ({ recipes: mockRecipes, isKitchenEmpty: !mockRecipes.length }),
}));
jest.mock('#/core/http/httpApi', () => ({
  ...jest.requireActual('#/core/http/httpApi'),
  httpApi: { post: () => mockWork({ ok: true, token: 'token' }) },
}));
jest.mock('#/features/import/handOver/photoFiles', () => ({
  encodePhotos: () => mockWork(['photo']),
}));
jest.mock('#/features/import/handOver/readCreatorName', () => ({
  readCreatorName: async () => 'Anna',
}));
jest.mock('#/features/import/handOver/sendImport', () => ({
  rememberPerson: () => () => true,
  sendImport: () => new Promise((done) => setTimeout(() => done(['entry']), 5000)),
}));
jest.mock('#/platform/device/links', () => ({
  ...jest.requireActual('#/platform/device/links'),
  ownUrl: (path: string) => `tavorecipes://${path}`,
}));
jest.mock('#/core/backend/reachServer', () => ({ reachServer: async () => {} }));
jest.mock('#/core/recipes/importKey', () => ({
  whileImportKept: (_: unknown, work: () => unknown) => work(),
}));

const photo = { uri: 'a.jpg', width: 3, height: 4 };
const picked = { assets: [photo] };
const plate = normalizeUserPlate({ uid: 'soup', user_id: 'anna' });

const Stack = createStackNavigator();
const Elsewhere = () => null;
const show = async (Tested: FunctionComponent) => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={SCREENS.ROOT.MAIN_TABS}>{() => <Tested />}</Stack.Screen>
          <Stack.Screen name={SCREENS.RECIPE.IMPORT_NOTE} component={Elsewhere} />
          <Stack.Screen name={SCREENS.RECIPE.RECIPE_PREVIEW_STACK} component={Editor} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass(1500);
};

/** Open at first, but not again after the way home. */
let wasOpen = false;
const useOpen = () => {
  const [isOpen, setIsOpen] = useState(!wasOpen);
  wasOpen = true;
  return { isOpen, close: () => setIsOpen(false) };
};
function Viewer({ from }: { from?: string }) {
  const { isOpen, close } = useOpen();
  const items = buildSameOwnerPlateViewerItems(
    [{ ...plate, recipe_id: from ?? null }],
    'anna',
    'A cook',
    null,
    new Set(),
  );
  return (
    isOpen && (
      <PlateImageModal
        viewerItems={items}
        initialIndex={0}
        viewContext="friend_profile"
        presentedFromRecipeId={from}
        onClose={close}
      />
    )
  );
}
/** As `ProfileScreen` has them. */
function NewPlate() {
  const { pickImage } = usePlateActions({ userId: 'anna' });
  const [asset, setAsset] = useState<PickedPhoto | null>(null);
  return (
    <>
      <ActionButton
        type="action_pill_1"
        title="New plate"
        onPress={async () => setAsset(await pickImage())}
      />
      {asset && <AddPlateModal userId="anna" asset={asset} onClose={() => setAsset(null)} />}
    </>
  );
}
/** Without the way there, which has its own row. */
function Editor() {
  const { isOpen, close } = useOpen();
  return isOpen && <AddPlateModal userId="anna" asset={photo} onClose={close} />;
}
const dish = { uid: 'soup', name: 'Soup', ingredients: [{ name: 'leek' }] } satisfies Recipe;
function Hero() {
  return (
    <PlateOnHero
      recipe={dish}
      own={usePlatePhoto(dish)}
      heroMedia={undefined}
      isSwapped={false}
      onSwap={() => {}}
    />
  );
}
const OnRecipe = () => (
  <RecipeContextProvider initialValue={{ recipe: dish }}>
    <Hero />
  </RecipeContextProvider>
);
const NoPlate = () => {
  useEffect(() => void setTimeout(() => mockTellPlate(null), 100), []);
  return <OnRecipe />;
};
/** The first visit of the profile, on which somebody opens a plate at once. */
function Introduced() {
  const [isOpen, setIsOpen] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const items = buildSameOwnerPlateViewerItems([plate], 'anna', 'A cook', null, new Set());
  return (
    <>
      <ActionButton
        type="action_pill_1"
        title="Visit"
        onPress={() => {
          setIsFocused(true);
          setTimeout(() => setIsOpen(true), 300);
        }}
      />
      {isOpen && (
        <PlateImageModal
          viewerItems={items}
          initialIndex={0}
          viewContext="friend_profile"
          onClose={() => setIsOpen(false)}
        />
      )}
      <PlatesEducation userId="anna" isFocused={isFocused} onTry={() => {}} />
    </>
  );
}
const Banner = () => <OwnBanner userId="anna" />;
function Import() {
  const { handleSelectFromGallery, handleScanDocument } = useRecipeImageProcessing();
  return (
    <>
      <ActionButton type="action_pill_1" title="Library" onPress={handleSelectFromGallery} />
      <ActionButton type="action_pill_1" title="Scan" onPress={handleScanDocument} />
      <RecipeIngredientScanLoadingScreen />
    </>
  );
}
/** As `SheetSpawnButton` and `RecipePreview` have them. */
function RecipeMenu() {
  const [step, setStep] = useState('menu');
  return (
    <>
      <ActionMenuSheet
        visible={step === 'menu'}
        onDismiss={() => {}}
        dimensions={{ width: 9, height: 9 }}
        menuOptions={[
          {
            text: 'Delete',
            icon: { name: 'Trash', size: 9 },
            onPress: () => setStep('question'),
          },
        ]}
      />
      <DialogueModal visible={step === 'question'} title="Delete it?" />
    </>
  );
}
function Celebration() {
  const { isOpen, close } = useOpen();
  const recipe = { uid: 'soup', name: 'Soup', visibility: 'public' } as const;
  return (
    <RecipeSavedCelebrationOverlay
      isVisible={isOpen}
      recipe={recipe}
      creatorDisplayName="A"
      onClose={close}
      titleText="T"
      subtitleText="S"
    />
  );
}
function Prompt() {
  const [mayPrompt, setMayPrompt] = useState(false);
  return (
    <>
      <ActionButton type="action_pill_1" title="Go on" onPress={() => setMayPrompt(true)} />
      <ListSharePrompt list={list} userId={newcomer} mayPrompt={mayPrompt} />
    </>
  );
}
const list = {
  uid: 'list',
  listName: 'Shopping',
  owner_uid: 'anna',
  user_uid: 'anna',
} as unknown as GroceryList;

/** Somebody who hasn't seen the prompt yet. */
let newcomer = '';

const haveBanner = async () =>
  act(
    () =>
      void store.dispatch({
        type: fetchCurrentUserById.fulfilled.type,
        payload: {
          userId: 'anna',
          profile: { uid: 'anna', profile_banner: 'https://tavo.test/banner' },
        },
      }),
  );

beforeEach(() => {
  store.dispatch({ type: signedInUserChanged.type });
  wasOpen = false;
  mockRecipes = [];
});
afterEach(leavePhone);

type Step = () => Promise<unknown>;
const pressing =
  (...names: (string | RegExp)[]) =>
  async () => {
    for (const name of names) await press(name);
  };
const pick = () => answer(picked, 3000);
const leaveByLink = async () => {
  navigate(SCREENS.RECIPE.IMPORT_NOTE);
  await pass(2000);
};
/** As the end of an import of something shared. */
const goHome = async () => {
  resetRoutesToHome({ asksFirst: true });
  await pass(2000);
};
const loseThePlate = async () => mockTellPlate(null);
const importShare = async () => {
  act(() => eventBus.publishEventRecipeImportLoadingScreenShown());
  await pass(500);
};
const seeImport = async () => void screen.getByText(/want to wait/);
const cook = async () => {
  mockRecipes = [{ uid: 'leek', name: 'Leek' }];
};
const settle = () => pass(2 * mockWorkMs + 1000);
const YES = /^Yes|^Delete$|^Discard/;

const flows: [string, number, FunctionComponent, Step[], RegExp][] = [
  ['a viewer is closed', 100, Viewer, [pressing('Close')], /^$/],
  ['a plate is deleted, quickly', 100, Viewer, [pressing('Edit', /^Delete/, YES), settle], /^$/],
  ['a plate is deleted, slowly', 1500, Viewer, [pressing('Edit', /^Delete/, YES), settle], /^$/],
  [
    'a plate is deleted in its editor',
    300,
    Viewer,
    [pressing('Edit', 'Edit', 'More', /^Delete/, YES), settle],
    /^$/,
  ],
  [
    'a plate is deleted on its recipe',
    1500,
    OnRecipe,
    [pressing('Your Plates', 'Edit', /^Delete/, YES), settle],
    /^$/,
  ],
  [
    'a plate of a recipe is deleted in its editor',
    300,
    () => <Viewer from="soup" />,
    [pressing('Edit', 'Edit', 'More', /^Delete/, YES), settle],
    /^$/,
  ],
  [
    'a plate gets another photo, slowly',
    1500,
    Viewer,
    [pressing('Edit', /^Replace/, /^Replace|^Yes/), pick, settle],
    /^$/,
  ],
  [
    'a plate gets another photo, quickly',
    100,
    Viewer,
    [pressing('Edit', /^Replace/, /^Replace|^Yes/), pick, settle],
    /^$/,
  ],
  ['a plate is changed', 100, Viewer, [pressing('Edit', 'Edit', /^Save/), settle], /^Plates[^>]*$/],
  [
    'a plate is linked to a recipe',
    100,
    Viewer,
    [cook, pressing('Edit', 'Edit', /^Link/, /Leek/, /^Save/), settle],
    /^$/,
  ],
  [
    'a plate gets another photo in its editor',
    100,
    Viewer,
    [pressing('Edit', 'Edit', 'More', /^Replace/), pick],
    /^Plates( > Save)?$/,
  ],
  [
    'something is shared into the app while a plate is changed',
    100,
    () => (
      <>
        <Viewer />
        <RecipeIngredientScanLoadingScreen />
      </>
    ),
    [pressing('Edit', 'Edit'), importShare, seeImport, goHome],
    /^$/,
  ],
  [
    'something is shared into the app while a photo is picked for a plate',
    100,
    Viewer,
    [pressing('Edit', 'Edit', 'More', /^Replace/), goHome, pick, settle],
    /^$/,
  ],
  ['a new plate is begun', 100, NewPlate, [pressing('New plate'), pick], /^Add[^>]*$/],
  ['a new plate is discarded', 100, Editor, [pressing('Close', YES), settle], /^$/],
  [
    'a new plate is discarded from the menu',
    100,
    Editor,
    [pressing('More', /^Delete/, YES), settle],
    /^$/,
  ],
  [
    'a new plate gets another photo',
    100,
    Editor,
    [pressing('More', /^Replace/), pick],
    /^Add[^>]*$/,
  ],
  [
    'a new plate is to be linked, and there is no recipe',
    100,
    Editor,
    [pressing(/^Link/, 'Save your first recipe!'), settle],
    /^$/,
  ],
  [
    'a link comes while a new plate has its menu open',
    100,
    Editor,
    [pressing('More'), leaveByLink],
    /^$/,
  ],
  [
    'a link comes while a photo is picked for a new plate',
    100,
    Editor,
    [pressing('More', /^Replace/), leaveByLink, pick, settle],
    /^$/,
  ],
  [
    'a link leads to a tab while a photo is picked on a screen above',
    100,
    Elsewhere,
    [
      async () => navigate(SCREENS.RECIPE.RECIPE_PREVIEW_STACK, {} as never),
      () => pass(1000),
      pressing('More', /^Replace/),
      async () => openLink('tavorecipes://home'),
      pick,
      settle,
    ],
    /^$/,
  ],
  [
    'the first recipe is photographed',
    100,
    NoPlate,
    [pressing('Add plate', /^Upload/), pick, settle],
    /^$/,
  ],
  ['the first banner is picked', 100, Banner, [pressing(/banner/i), pick], /^Add a banner[^>]*$/],
  [
    'the banner is deleted, quickly',
    100,
    Banner,
    [haveBanner, pressing(/banner/i, 'Edit', /^Delete/), settle],
    /^$/,
  ],
  [
    'the banner is deleted, slowly',
    1500,
    Banner,
    [haveBanner, pressing(/banner/i, 'Edit', /^Delete/), settle],
    /^$/,
  ],
  [
    'the banner gets another photo',
    100,
    Banner,
    [haveBanner, pressing(/banner/i, 'Edit', /^Replace/), pick],
    /^Edit banner[^>]*$/,
  ],
  [
    'a photo is imported, quickly',
    100,
    Import,
    [pressing('Library'), () => answer(picked, 1500), seeImport],
    /^$/,
  ],
  [
    'a page is scanned, quickly',
    100,
    Import,
    [pressing('Scan'), () => answer({ scannedImages: ['a.jpg'] }, 1500), seeImport],
    /^$/,
  ],
  ['a prompt is left as it comes', 100, Prompt, [() => press('Go on', 400), leaveByLink], /^$/],
  [
    'a list is shared from its prompt, quickly',
    100,
    Prompt,
    [pressing('Go on', 'Invite a Shopper')],
    /^share sheet[^>]*$/,
  ],
  [
    'an introduction is due while a plate opens',
    100,
    Introduced,
    [pressing('Visit'), pressing('Close')],
    /^[^>]+$/,
  ],
  [
    'a recipe is to be deleted from its menu',
    100,
    RecipeMenu,
    [pressing('Delete')],
    /^Delete it?[^>]*$/,
  ],
  [
    'the first recipe is shared',
    100,
    Celebration,
    [() => pass(3000), pressing(/^Share/), () => answer({ action: 'sharedAction' }, 3000)],
    /^$/,
  ],
  [
    'an import cannot be removed',
    100,
    () => (
      <RemoveImport
        isOffered
        isStuck
        onRemove={() => mockWork().then(() => Promise.reject(new Error('No')))}
      />
    ),
    [pressing(/./, /^Yes|^Delete/), settle],
    /^Failed[^>]*$/,
  ],
  [
    'something is shared into the app just as a new plate comes up',
    100,
    NewPlate,
    [pressing('New plate'), () => answer(picked, 850), goHome],
    /^$/,
  ],
  [
    'a plate is deleted elsewhere while its next photo is picked',
    100,
    OnRecipe,
    [pressing('Your Plates', 'Edit', 'Edit', 'More', /^Replace/), loseThePlate, pick, settle],
    /^$/,
  ],
  [
    'a photo comes from the cloud when its plate has been left',
    100,
    Editor,
    [
      pressing('More', /^Replace/),
      () => answer(picked, 1500, 9000),
      pressing('Close', YES),
      settle,
    ],
    /^$/,
  ],
  [
    'the first recipe is to be printed from the share sheet, and then not',
    100,
    Celebration,
    [
      () => pass(3000),
      pressing(/^Share/),
      () => answer(UNANSWERED, 3000),
      pressing(/^Share/),
      () => answer({ action: 'dismissedAction' }),
    ],
    /^$/,
  ],
];

describe.each([300, 400, 490])('with fades of %i ms', (fadeMs) => {
  test.each(flows)('%s', async (_, workMs, Tested, steps, expected) => {
    startPhone(fadeMs);
    mockWorkMs = workMs;
    newcomer = `bea${fadeMs}`;
    await show(Tested);
    for (const step of steps) await step();
    expect(refused).toEqual([]);
    expect(windows().join(' > ')).toMatch(expected);
  });
});
