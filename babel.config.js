module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest's modules know no import(); there it becomes a promise of require().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
