import { useState, type ComponentType } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { GalleryPage } from './GalleryPage';
import { Specimen } from './Specimen';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { DRAWINGS } from '@/theme/icons/drawings';
import type { IconProps } from '@/theme/icons/icon';
import * as icons from '@/theme/icons/icons';
import type { Row } from '@/theme/icons/shapes';

const ICONS: Record<string, ComponentType<IconProps>> = icons;
const NAMES = Object.keys(ICONS).sort();
const PER_PAGE = 24;
const PALE_COLORS = ['WHITE', 'GREY_1', 'NEUTRAL_LIGHT_GRAY', undefined];

export default function IconsGallery() {
  const [filter, setFilter] = useState('');
  const [page, setPage] = useState(0);
  const names = NAMES.filter((name) => name.toLowerCase().includes(filter.toLowerCase()));

  return (
    <GalleryPage title="Icons">
      <View style={styles.wrap}>
        <TextInput
          placeholder="Filter"
          onChangeText={(text) => {
            setFilter(text);
            setPage(0);
          }}
          style={styles.control}
        />
        {Array.from({ length: Math.ceil(names.length / PER_PAGE) }, (_, index) => (
          <Text
            key={index}
            role="button"
            onPress={() => setPage(index)}
            style={[styles.control, index === page && styles.current]}
          >
            {names[index * PER_PAGE].slice(4, 12)}…
          </Text>
        ))}
      </View>
      <View style={styles.wrap}>
        {names.slice(page * PER_PAGE, (page + 1) * PER_PAGE).map((name) => (
          <Sizes key={name} name={name} />
        ))}
      </View>
      <Specimen name="States" isRow>
        {[0, 25, 50, 100].map((percentage) => (
          <icons.IconRatingStar key={percentage} percentageFilled={percentage} color={COLORS.BRAND} />
        ))}
        <icons.IconClockMorning size={40} hour={15} minutes={22} aria-label="15:22" />
        <icons.IconBottomBarMembersOutline size={40} hasNotification />
        <icons.IconBottomBarMessageOutline size={40} hasNotification color={COLORS.BRAND} strokeWidth={2} />
        <icons.IconClassified size={40} hasBackground={false} />
        <icons.IconMessage size={40} isFocused />
        <icons.IconMibbleRatingStar size={40} filled />
        <icons.IconMegaphone size={40} colorFilled={COLORS.BRAND_LIGHT} />
        <icons.IconTrashFilled size={40} backgroundColor={COLORS.PAPER_4} />
        <icons.IconLogoTextOneLine />
      </Specimen>
    </GalleryPage>
  );
}

/** Each ground, with a `color` where the icon's own would not show on it. */
function backgroundsOf(name: string) {
  const row = (DRAWINGS as Partial<Record<string, () => Row>>)[name.slice(4)]?.();
  const isPlain = row?.shapes.every(({ fill = 'color', stroke = 'color' }) => fill === 'color' && stroke === 'color');
  const isPale = row && PALE_COLORS.includes(row.color);
  const colorOnBrand = row?.color === 'BRAND' ? COLORS.BRAND_DARKER : undefined;
  return [
    { backgroundColor: COLORS.WHITE, color: isPale ? COLORS.NEUTRAL_400 : undefined },
    { backgroundColor: COLORS.BRAND, color: isPlain ? COLORS.WHITE : colorOnBrand },
  ];
}

function Sizes({ name }: { name: string }) {
  const Icon = ICONS[name];
  return (
    <Specimen name={name} isRow>
      {backgroundsOf(name).map(({ backgroundColor, color }) => {
        const renderAtSize = (size: number) => <Icon size={size} width={size} height={size} color={color} />;
        return (
          <View key={backgroundColor} style={[styles.ground, { backgroundColor }]}>
            {renderAtSize(160)}
            <View style={styles.small}>
              {renderAtSize(40)}
              {renderAtSize(16)}
            </View>
          </View>
        );
      })}
    </Specimen>
  );
}

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: METRICS.SPACING_12 },
  control: { padding: METRICS.SPACING_8, borderRadius: 8, backgroundColor: COLORS.GREY_1, color: COLORS.BLACK },
  current: { backgroundColor: COLORS.BRAND_LIGHT },
  ground: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_4, padding: METRICS.SPACING_4 },
  small: { alignItems: 'center', gap: METRICS.SPACING_16 },
});
