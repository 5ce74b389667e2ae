// Imports from the design system go past its index, which would bring every component into the first script.
const { readFileSync } = require('node:fs');

const packageName = '@zq-bc/design-system';
const folder = 'src';
const read = file => readFileSync(require.resolve(`${packageName}/${folder}/${file}`), 'utf8');

/** Which file has what the index exports, and under which name. */
function readIndex() {
  const homes = new Map();
  for (const [, names, file] of read('index.ts').matchAll(/export (\*|\{[^}]*\}) from '\.\/(.+)'/g)) {
    const exported =
      names === '*'
        ? [...read(`${file}.ts`).matchAll(/export const (\w+)/g)].map(([, name]) => name)
        : names.match(/\w+( as \w+)?/g);
    for (const name of exported) {
      const [own, given = own] = name.split(' as ');
      homes.set(given, { own, file: `${packageName}/${folder}/${file}` });
    }
  }
  return homes;
}

/** A Babel plugin. */
module.exports = ({ types: t }) => {
  const homes = readIndex();
  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers, importKind } = path.node;
        if (source.value !== packageName || importKind === 'type') return;
        path.replaceWithMultiple(
          specifiers
            .filter(specifier => specifier.importKind !== 'type')
            .map(({ local, imported }) => {
              const { own, file } = homes.get(imported.name);
              return t.importDeclaration(
                [t.importSpecifier(local, t.identifier(own))],
                t.stringLiteral(file),
              );
            }),
        );
      },
    },
  };
};
