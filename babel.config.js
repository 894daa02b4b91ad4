/** Jest cannot run `import()` itself. */
module.exports = api => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? ['babel-plugin-dynamic-import-node'] : [],
});
