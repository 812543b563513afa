import { breachesOf } from './rooms';

test.each([
  ['ui/Button.tsx', "import { COLORS } from '@/theme/tokens';", 0],
  ['ui/Button.tsx', "import type { RouteName } from '@/navigation/RouteName';", 1],
  ['core/member/User.ts', "import { api } from '../../services/platform/api';", 1],
  ['features/reviews/feature.ts', "const load = () => import('./screens/List/ListScreen');", 0],
  ['features/reviews/feature.ts', "const load = () => import('@/features/members/screens/Profile/ProfileScreen');", 1],
  ['features/reviews/tasks/x.ts', "import { MembersSlice } from '../../members/store/MembersSlice';", 1],
  ['features/reviews/tasks/x.ts', "import { MembersSlice } from '@/domain/members/store/MembersSlice';", 0],
  ['features/reviews/tasks/x.ts', "import { members } from '@/fixtures/sampleMembers';", 1],
  ['domain/reviews/tasks/x.ts', "import { MembersSlice } from '@/domain/members/store/MembersSlice';", 0],
  ['domain/members/tasks/x.ts', "import type { Review } from '../../reviews/model/Review';", 1],
  ['domain/members/tasks/x.ts', "import { texts } from '@/features/members/Profile/texts';", 1],
  ['domain/things/x.ts', '', 1],
  ['ui/tag/tags.gallery.tsx', "import { Badge } from '@/domain/members/components/Badge';", 1],
  ['features/reviews/tasks/x.ts', "import store from '@/app/store';", 1],
  ['features/reviews/tasks/x.ts', "import { ads } from '@sandbox/ads/ads';", 1],
  ['features/reviews/tasks/x.test.ts', "import { startStore } from '@test/startStore';", 0],
  ['ui/Share.tsx', "import * as Clipboard from 'expo-clipboard';", 1],
  ['ui/Sheet.tsx', "import {\n  BackHandler,\n  View,\n} from 'react-native';", 1],
  ['ui/Sheet.tsx', "import { KeyboardAvoidingView } from 'react-native';", 0],
  ['features/reviews/screens/List/ListScreen.tsx', 'export default memo(ListScreen);', 1],
  ['utils/x.ts', '', 1],
])('%s with %j: %i', (file, text, count) => {
  expect(breachesOf(file, text)).toHaveLength(count);
});
