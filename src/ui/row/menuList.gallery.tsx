import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  IconCalendar,
  IconChildren,
  IconHeartOutline,
  IconHelp,
  IconSettingsOutline,
  IconTrash,
} from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { Screen } from '../screen/Screen';
import { Tag } from '../tag/Tag';
import { TAG_THEMES } from '../tag/TAG_THEMES';
import { MenuList } from './MenuList';

export default function MenuListGallery() {
  const [isPro, setIsPro] = useState(true);
  return (
    <Screen title="Profil" scrolls={false}>
      <MenuList
        rows={[
          { title: 'Favoris', icon: <IconHeartOutline size={16} color={COLORS.BLACK} />, label: 'FAVORITES' },
          { title: 'Réservations', icon: <IconCalendar size={16} />, after: <View style={styles.dot} /> },
          'line',
          isPro && {
            title: 'Espace',
            icon: <IconChildren size={16} />,
            after: <Tag isSmall tagTheme={TAG_THEMES.QVL_PRO} />,
          },
          'line',
          {
            title: 'Compte professionnel',
            subtitle: isPro ? 'Activé' : 'Désactivé',
            icon: <IconSettingsOutline size={16} />,
            onPress: () => setIsPro(!isPro),
          },
          { title: 'Aide', icon: <IconHelp size={16} /> },
          { title: 'Supprimer votre compte', icon: <IconTrash size={16} color={COLORS.ERROR} />, color: COLORS.ERROR },
        ]}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.ERROR } });
