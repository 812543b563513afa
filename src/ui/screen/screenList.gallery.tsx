import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { HeaderOptions } from '../header/HeaderOptions';
import { List } from '../list/List';
import { Screen } from './Screen';

const MEMBERS = Array.from({ length: 200 }, (_, index) => `Membre ${index + 1}`);

export default function ScreenListGallery() {
  const [error, setError] = useState<string>();
  const failOption = {
    text: 'Fail',
    icon: <IconTrash size={20} />,
    onPress: () => setError('La liste est indisponible'),
  };

  return (
    <Screen
      title="Les membres que vous avez parrainés"
      scrolls={false}
      right={<HeaderOptions options={[failOption]} />}
    >
      <List
        data={MEMBERS}
        errorMessage={error}
        onRefresh={() => setError(undefined)}
        keyExtractor={(name) => name}
        renderRow={(name) => <Text style={styles.row}>{name}</Text>}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_24, color: COLORS.BLACK },
});
