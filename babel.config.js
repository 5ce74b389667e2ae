module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      // Jest's modules know no import(); there it becomes a promise of require().
      test: { plugins: ['@babel/plugin-transform-dynamic-import', './scripts/lib/directImports.cjs'] },
      production: { plugins: ['./scripts/lib/directImports.cjs'] },
    },
  };
};
