const { existsSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

/** A feature, as others import it. */
const FEATURE = /^#\/features\/\w+$/;
const SUFFIXES = ['.web.tsx', '.web.ts', '.tsx', '.ts'];
const features = join(__dirname, '../../src/features');

/**
 * A bundle has whole files, so with one name of a feature's index comes the feature. This makes each
 * name an import of its own (`#/features/plates?PlateRow`), for which `fileOfName` finds the file.
 */
const namesApart = ({ types }) => ({
  visitor: {
    Program(program) {
      for (const statement of program.get('body')) {
        const { source, specifiers, importKind } = statement.node;
        const isOfFeature = statement.isImportDeclaration() && FEATURE.test(source.value);
        if (!isOfFeature || importKind === 'type') continue;
        const values = specifiers.filter((specifier) => specifier.importKind !== 'type');
        statement.replaceWithMultiple(
          values.map((specifier) =>
            types.importDeclaration(
              [specifier],
              types.stringLiteral(`${source.value}?${specifier.imported.name}`),
            ),
          ),
        );
      }
      program.scope.crawl();
    },
  },
});

const fileAt = (path) => SUFFIXES.map((suffix) => path + suffix).find(existsSync);

/** The file that declares what `file` exports under this name. */
function declaring(file, name) {
  const text = readFileSync(file, 'utf8');
  const declaration = `^export (async )?(function|const|class) ({[^}]*\\b)?${name}\\b`;
  if (new RegExp(declaration, 'm').test(text)) return file;
  for (const [, names, from] of text.matchAll(/^export (\*|{[^}]*}) from '(\.[^']+)'/gm)) {
    const isNamed = names.split(/[{},]/).some((one) => one.trim() === name);
    const next = (isNamed || names === '*') && fileAt(join(dirname(file), from));
    const found = next && declaring(next, name);
    if (found) return found;
  }
  return undefined;
}

/** Undefined for any other import. What can't be found under its name comes from the index. */
function fileOfName(request) {
  const [feature, name] = request.split('?');
  if (!name || !FEATURE.test(feature)) return undefined;
  const index = join(features, feature.split('/')[2], 'index.ts');
  return declaring(index, name) ?? index;
}

module.exports = { namesApart, fileOfName };
