import { Text } from 'react-native';
import type * as phone from './BaseFastText';

export const BaseFastText: typeof phone.BaseFastText = Text;
