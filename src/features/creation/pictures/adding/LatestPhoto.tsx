import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getLatestPhoto } from '@/platform/pictures/getLatestPhoto';
import { METRICS } from '@/theme/tokens';
import { ImageBackground } from '@/ui/image/ImageBackground';

/** What the library's button shows. */
export function LatestPhoto() {
  const [uri, setUri] = useState<string>();
  useEffect(() => void getLatestPhoto().then(setUri), []);
  return <ImageBackground source={{ uri }} style={styles.latest} />;
}

const styles = StyleSheet.create({
  latest: { width: METRICS.GRID_48, height: METRICS.GRID_48, borderRadius: 8, overflow: 'hidden' },
});
