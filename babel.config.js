module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Screens are loaded with import(), which Jest only runs as require().
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
