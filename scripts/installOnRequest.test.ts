import { readFileSync } from 'node:fs';

const { amend, MODULE_SOURCE } = require('../plugins/withInstallOnRequest');

test('the installed update library, once amended, installs on request alone, and resumes', () => {
  const amended: string = amend(readFileSync(MODULE_SOURCE, 'utf8'));
  expect(amended.match(/\.completeUpdate\(\)/g)).toHaveLength(1);
  expect(amended).toMatch(/AsyncFunction\("completeUpdate"\).*\s+appUpdateManager\.completeUpdate\(\)/);
  expect(amended).toMatch(/AsyncFunction\("startUpdate"\)[^}]*UPDATE_AVAILABLE,\s+[^}]*UPDATE_IN_PROGRESS\s/);
  expect(amend(amended)).toBe(amended);
});
