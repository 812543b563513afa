import { StyleSheet, View } from 'react-native';
import type { IconProps } from '@/theme/icons/icon';
import { IconArrowNavLeft } from '@/theme/icons/icons';

/** The sign of a boost. */
export function UpwardArrow(props: IconProps) {
  return (
    <View style={styles.turned}>
      <IconArrowNavLeft {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ turned: { alignSelf: 'flex-start', transform: [{ rotate: '90deg' }] } });
