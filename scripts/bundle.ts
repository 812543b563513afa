// npm run bundle -- android | ios | web
import { exportBundle } from './exportBundle';

void exportBundle(process.argv[2] ?? 'android').then((isBuilt) => process.exit(isBuilt ? 0 : 1));
