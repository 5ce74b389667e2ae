// Imports from these packages go past their index, which would bring every component into the first script.
const { readFileSync } = require('node:fs');

const packageNames = ['@zq-bc/design-system', '@zq-bc/ports'];

/** Where the things that a package's index exports come from, and what they are called there. */
function readIndex(packageName) {
  const read = file => readFileSync(require.resolve(`${packageName}/src/${file}`), 'utf8');
  const homes = new Map();
  const lines = read('index.ts').matchAll(/export (?:\* as (\w+)|(\*)|\{([^}]*)\}) from '\.\/(.+)'/g);
  for (const [, namespace, everything, names, file] of lines) {
    const source = `${packageName}/src/${file}`;
    if (namespace) homes.set(namespace, { source });
    if (everything)
      for (const [, own] of read(`${file}.ts`).matchAll(/export (?:abstract )?(?:class|const|enum) (\w+)/g))
        homes.set(own, { own, source });
    for (const [name] of names?.matchAll(/\w+( as \w+)?/g) ?? []) {
      const [own, given = own] = name.split(' as ');
      homes.set(given, { own, source });
    }
  }
  return homes;
}

/** A Babel plugin. */
module.exports = ({ types: t }) => {
  const homesOf = new Map(packageNames.map(name => [name, readIndex(name)]));
  return {
    visitor: {
      ImportDeclaration(path) {
        const { source, specifiers, importKind } = path.node;
        const homes = homesOf.get(source.value);
        if (!homes || importKind === 'type') return;
        const values = specifiers.filter(specifier => specifier.importKind !== 'type');
        path.replaceWithMultiple(
          values.map(({ local, imported }) => {
            const home = homes.get(imported.name);
            if (!home) throw path.buildCodeFrameError(`${source.value} exports no ${imported.name}`);
            const specifier = home.own
              ? t.importSpecifier(local, t.identifier(home.own))
              : t.importNamespaceSpecifier(local);
            return t.importDeclaration([specifier], t.stringLiteral(home.source));
          }),
        );
      },
    },
  };
};
