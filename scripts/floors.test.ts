import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const house = mkdtempSync(join(tmpdir(), 'tavo-floors-'));
copyFileSync('biome.json', join(house, 'biome.json'));
afterAll(() => rmSync(house, { recursive: true }));

function lint(folder: string, imported: string): string {
  const file = join('src', folder, 'room.ts');
  mkdirSync(join(house, 'src', folder), { recursive: true });
  writeFileSync(join(house, file), `export { thing } from '${imported}';\n`);
  const biome = resolve('node_modules/@biomejs/biome/bin/biome');
  const { status, stderr } = spawnSync('node', [biome, 'lint', '--vcs-enabled=false', file], {
    cwd: house,
    encoding: 'utf8',
  });
  if (status === 0) return 'may';
  return stderr.includes('noRestrictedImports') ? 'may not' : stderr;
}

test.each([
  ['features/recipe', 'may', '#/features/kitchen'],
  ['features/kitchen', 'may not', '#/features/recipe'],
  ['features/kitchen', 'may not', '#/features/sharing'],
  ['features/accounts', 'may not', '#/features/import'],
  ['features/home', 'may not', '#/features/kitchen/lists/RecipesList'],
  ['features/unplanned', 'may not', '#/features/accounts'],
  ['features/home', 'may', '#/app/routes'],
  ['features/home', 'may not', '#/app/App'],
  ['core', 'may not', '#/features/accounts'],
  ['platform', 'may not', '#/core/retry'],
])('%s %s import %s', (folder, verdict, imported) => {
  expect(lint(folder, imported)).toBe(verdict);
});
