/*
 * Checks that the lint rules object to what they should and leave the rest alone. Each case is a
 * small source file with the place where it would lie and a word of the expected message. Before
 * the tests all of them are written into a temporary folder beside a copy of the configuration and
 * the rules, and Biome runs over them once. Its messages are gathered by file, and each test then
 * only looks up its own. A path must therefore occur only once among the cases: a second would
 * overwrite the first.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join, resolve, sep } from 'node:path';

const MAY = '';
/**
 * A re-export uses the module without leaving an unused import that could draw an objection of its
 * own.
 */
const from = (module: string) => `export { thing } from '${module}';`;

/** Where something is written, what, and a word of the objection. */
const cases = [
  ['features/recipe/a.ts', from('#/features/kitchen'), MAY],
  ['features/kitchen/a.ts', from('#/features/recipe'), 'lower floors'],
  ['features/kitchen/b.ts', from('#/features/sharing'), 'lower floors'],
  ['features/kitchen/c.ts', "void import('#/features/recipe');", 'lower floors'],
  ['features/accounts/a.ts', from('#/features/import'), 'lower floors'],
  ['features/home/a.ts', from('#/features/kitchen/lists/RecipesList'), 'lower floors'],
  ['features/unplanned/a.ts', from('#/features/accounts'), 'lower floors'],
  ['features/home/b.ts', from('#/app/routes'), MAY],
  ['features/home/c.ts', from('#/app/App'), 'Of app'],
  ['core/a.ts', from('#/features/accounts'), 'core knows'],
  ['core/b.ts', from('#/app/events'), MAY],
  ['ui/a.ts', from('#/features/accounts'), 'Shared controls'],
  ['platform/a.ts', from('#/core/retry'), 'nothing of ours'],

  [
    'ui/b.ts',
    "import { Alert, Modal } from 'react-native';\nAlert.alert(Modal.name);",
    'showAlert',
  ],
  ['ui/c.ts', "import {\n  Modal,\n} from 'react-native';\nModal.name;", 'ModalLayer'],
  [
    'platform/b.ts',
    "import { shareAsync } from 'expo-sharing';\nshareAsync('a');",
    'inSystemWindow',
  ],
  [
    'platform/c.ts',
    "import { shareAsync } from 'expo-sharing';\nimport { inSystemWindow } from './systemWindow';\ninSystemWindow(() => shareAsync('a'));",
    MAY,
  ],
  [
    'core/c.ts',
    "import { runTransaction } from 'firebase/firestore';\nrunTransaction();",
    'transact',
  ],
  [
    'ui/c.tsx',
    "import { BottomSheetScrollView } from '@gorhom/bottom-sheet';\nBottomSheetScrollView.name;",
    'SheetScroll',
  ],
  [
    'ui/n.tsx',
    "import { FadeIn, ZoomInEasyUp } from 'react-native-reanimated';\nprint(FadeIn, ZoomInEasyUp);",
    'leave these animations out',
  ],
  ['ui/d.tsx', "import { t } from '#/i18n';\nt('a');", 'useTranslation'],
  ['ui/d.ts', "import { t } from '#/i18n';\nt('a');", MAY],
  ['ui/useD.ts', "import { t } from '#/i18n';\nt('a');", 'useTranslation'],
  ['ui/e.ts', 'const turn = useSharedValue(0);\nprint(turn.value);', 'get()'],
  ['ui/f.ts', 'const turn = useSharedValue<number>(0);\nturn.value = 1;', 'get()'],
  ['ui/e.tsx', 'print(<View accessibilityState={{}} />);', 'aria-checked'],
  [
    'ui/b.tsx',
    'print(<ScrollView automaticallyAdjustKeyboardInsets />);',
    'KeyboardAwareScrollView',
  ],
  ['ui/j.tsx', 'print(<Text accessibilityLiveRegion="polite" />);', 'useAnnouncement'],
  ['ui/k.tsx', 'print(<Text accessibilityRole="alert" />);', 'useAnnouncement'],
  ['ui/l.tsx', 'print(<Text accessibilityRole="header" />);', MAY],
  ['ui/f.tsx', 'print(<Image transition={200} />);', 'invisible'],
  ['ui/m.tsx', 'print(<Animated.View exiting={FadeOut} />);', 'fadingOut'],
  ['ui/g.tsx', 'print(<FlashList<Row> data={[]} />);', 'ListCell'],
  ['ui/h.tsx', 'print(<FlashList data={[]} CellRendererComponent={ListCell} />);', MAY],
  [
    'features/home/d.tsx',
    "const { id } = useRoute<RouteProp<RouteParams, 'Recipe'>>().params;\nprint(id);",
    MAY,
  ],
  ['features/home/e.tsx', 'print(useRoute().params as Params);', 'RouteParams'],
  ['features/home/f.tsx', 'print(useRoute<RouteProp<Own>>().params);', 'RouteParams'],
  ['ui/i.tsx', 'print(<Pressable onLongPress={print} />);', 'longPressed'],
] as const;

/**
 * The folder has a fresh name on each run, so runs at the same time don't meet.
 */
const house = mkdtempSync(join(tmpdir(), 'tavo-lint-'));
afterAll(() => rmSync(house, { recursive: true }));

/**
 * Keyed by the path as the cases write it, such as `ui/a.ts`. A file without objections has no
 * entry.
 */
const objections: Record<string, string[]> = {};
beforeAll(() => {
  // Both copies keep their places relative to each other. The sources are read from the working
  // directory, so the tests must run at the root of the repository.
  cpSync('biome.json', join(house, 'biome.json'));
  cpSync('scripts/lint', join(house, 'scripts/lint'), { recursive: true });
  for (const [file, code] of cases) {
    const path = join(house, 'src', file);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, `${code}\n`);
  }
  // Made absolute, since Biome is started in the other folder.
  const biome = resolve('node_modules/@biomejs/biome/bin/biome');
  // The temporary folder is no repository, so version control is off. Without a limit on
  // diagnostics, no case loses its message because others came before it.
  const options = ['--vcs-enabled=false', '--reporter=json', '--max-diagnostics=none'];
  // The exit code isn't looked at, as objections are expected here. If Biome gives no JSON, the
  // parsing below throws and the tests fail.
  const { stdout } = spawnSync(process.execPath, [biome, 'lint', ...options, 'src'], {
    cwd: house,
    encoding: 'utf8',
  });
  for (const { location, message } of JSON.parse(stdout).diagnostics) {
    const file = location.path.replaceAll(sep, '/').replace('src/', '');
    objections[file] = [...(objections[file] ?? []), message];
  }
});

// The whole list is compared: exactly one message with the word in it, or none. A second objection
// to the same file, from whatever rule, fails the case too, so the samples must be clean
// otherwise.
test.each(cases)('%s: %s', (file, _, objection) => {
  expect(objections[file] ?? []).toEqual(objection ? [expect.stringContaining(objection)] : []);
});
