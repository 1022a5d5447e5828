// Writes the outlines of the library glyphs that src/ui/icon names, and of no others: the libraries
// can only be imported whole or with every weight. Run it after adding a glyph.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';

const root = new URL('../', import.meta.url);
const read = (path) => readFileSync(new URL(path, root), 'utf8');
const names = ['glyphs', 'services', 'flags']
  .map((file) => read(`src/ui/icon/${file}.ts`))
  .join('');

function collect(kind, use, outline) {
  const used = [...names.matchAll(use)];
  const entries = [...new Set(used.map(([, name]) => name))].sort();
  const lines = entries.map(
    (name) => `  ${JSON.stringify(name)}: ${JSON.stringify(outline(name))},`,
  );
  return `export const ${kind}Outlines = {\n${lines.join('\n')}\n};\n`;
}

/** "heart" is the regular weight; "heart-fill" and "heart-bold" are others. */
function phosphor(name) {
  const [, glyph, weight = 'regular'] = name.match(/^(.+?)(?:-(fill|bold))?$/);
  const file = glyph.replace(/(^|-)(\w)/g, (_, __, letter) => letter.toUpperCase());
  const source = read(`node_modules/phosphor-react-native/src/defs/${file}.tsx`);
  const drawing = source.split(`'${weight}',`)[1].split('</>')[0];
  // Paths may start with a relative move, which must not count from the end of the one before.
  return [...drawing.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join('M0 0');
}

const logo = (name) => read(`node_modules/simple-icons/icons/${name}.svg`).match(/ d="([^"]+)"/)[1];

/** With a faint edge, without which a white stripe is lost on a white screen. */
const flag = (name) =>
  read(`node_modules/country-flag-icons/3x2/${name}.svg`)
    .trim()
    .replace(
      /viewBox="0 0 ([\d.]+) ([\d.]+)"(.*)<\/svg>$/s,
      (_, width, height, drawing) =>
        `viewBox="0 0 ${width} ${height}"${drawing}<path fill="none" stroke="#222" stroke-opacity=".2" stroke-width="${(width / 43).toFixed(1)}" d="M0 0h${width}v${height}H0z"/></svg>`,
    );

writeFileSync(
  new URL('src/ui/icon/outlines.ts', root),
  `// Written by scripts/glyphs.mjs.
// Phosphor Icons (MIT, (c) Phosphor Icons), Simple Icons (CC0), country-flag-icons (MIT, (c) catamphetamine).

${collect('line', /\bline\('([\w-]+)'/g, phosphor)}
${collect('logo', /\blogo\('(\w+)'/g, logo)}
${collect('flag', /flagOutlines\.(\w+)/g, flag)}`,
);
execFileSync(
  process.execPath,
  ['node_modules/@biomejs/biome/bin/biome', 'format', '--write', 'src/ui/icon/outlines.ts'],
  { cwd: root },
);
