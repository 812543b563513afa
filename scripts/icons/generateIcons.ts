// Run `npx tsx scripts/icons/generateIcons.ts` after changing a row.
import { copyFileSync, writeFileSync } from 'node:fs';
import { iconTable } from './iconTable';
import { TABLER } from './tabler';

writeFileSync('src/theme/icons/drawings.ts', iconTable());
copyFileSync(`${TABLER}/LICENSE`, 'src/theme/icons/drawings.LICENSE');
