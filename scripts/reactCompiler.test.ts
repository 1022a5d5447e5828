import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { transformSync } from '@babel/core';

/**
 * What the React Compiler passes over, without a word when the app is built: it works anew at each
 * drawing, and so does whatever is given its functions. Keep it from growing: take a computed default
 * with `??` in the body, and what has `?.`, `??` or a condition out of a `try`.
 */
const PASSED_OVER = {
  'features/accounts/impersonation/useDraggableBadge.ts': 'Cannot access refs during render',
  'features/import/share/ShareIntentHandler.tsx': 'Cannot access variable before it is declared',
  'features/onboarding/account/PageCreateUsername.tsx': 'Cannot access refs during render',
  'features/recipe/media/VideoModalWithControls.tsx': 'This value cannot be modified',
};

type Event = { kind: string; detail?: { reason?: string; options?: { reason: string } } };

function objection(file: string): string | undefined {
  const code = readFileSync(file, 'utf8');
  if (!/function (use)?[A-Z]|const (use[A-Z]|[A-Z][a-z])\w* = /.test(code)) return undefined;
  const events: Event[] = [];
  const logger = { logEvent: (_: unknown, event: Event) => events.push(event) };
  transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', noEmit: true, logger }]],
  });
  const detail = events.find(({ kind }) => kind !== 'CompileSuccess')?.detail;
  return detail?.reason ?? detail?.options?.reason;
}

test('the React Compiler takes in all components and hooks but these', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file))
    .map((file) => [file.replaceAll(sep, '/'), objection(join('src', file))]);
  expect(Object.fromEntries(files.filter(([, why]) => why))).toEqual(PASSED_OVER);
}, 300_000);
