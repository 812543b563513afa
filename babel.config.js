const path = require('node:path');

const SRC = path.join(__dirname, 'src', path.sep);
const isApplication = (file = '') => file.startsWith(SRC) && !/\.test\.tsx?$/.test(file);

const underJest = {
  // Screens are loaded with import(), which Jest only runs as require().
  plugins: ['@babel/plugin-transform-dynamic-import'],
  // A module runs at first use, as in the bundle: a test pays only for what it reaches. Bare imports run at once.
  overrides: [{ test: isApplication, presets: [['babel-preset-expo', { lazyImports: () => true }]] }],
};

module.exports = (api) => ({ presets: ['babel-preset-expo'], ...(api.env('test') && underJest) });
