import { readFileSync } from 'node:fs';

const { installOnRequest, MODULE_SOURCE } = require('../plugins/withInstallOnRequest');

test('the installed update library, once amended, installs on request and nowhere else', () => {
  const amended: string = installOnRequest(readFileSync(MODULE_SOURCE, 'utf8'));
  expect(amended.match(/\.completeUpdate\(\)/g)).toHaveLength(1);
  expect(amended).toMatch(/AsyncFunction\("completeUpdate"\).*\s+appUpdateManager\.completeUpdate\(\)/);
  expect(installOnRequest(amended)).toBe(amended);
});
