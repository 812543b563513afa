const { readFileSync, writeFileSync } = require('node:fs');
const { withDangerousMod } = require('expo/config-plugins');

/** Has `amend` rewrite a source file of an installed library before each build, its own work included. */
module.exports = (config, platform, file, amend) =>
  withDangerousMod(config, [
    platform,
    (mod) => {
      writeFileSync(file, amend(readFileSync(file, 'utf8')));
      return mod;
    },
  ]);
