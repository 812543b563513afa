import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconArrowRight, IconCross, IconLocationPin, IconPhone, IconSearch } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '../button/Button';
import { BulletList } from './BulletList';
import { ListItemSearch } from './ListItemSearch';
import { ListItemWithRightAndLeftIcons as ListItem } from './ListItemWithRightAndLeftIcons';
import { PopoverText } from './PopoverText';
import { StyledPopover } from './StyledPopover';
import { TooltipLink } from './TooltipLink';

const LONG = 'Appartement lumineux avec balcon, proche des écoles et des commerces';

export default function RowsGallery() {
  const [pressed, setPressed] = useState('rien');
  const [isVisible, setIsVisible] = useState(false);

  function followLink() {
    setIsVisible(false);
    setPressed('lien');
  }

  return (
    <GalleryPage title="Rows">
      <Specimen name="Popovers" isRow>
        <StyledPopover
          isVisible={isVisible}
          onRequestClose={() => setIsVisible(false)}
          from={<Button text="Super hôte" size="small" onPress={() => setIsVisible(true)} />}
        >
          <PopoverText options={{ parser: { a: TooltipLink }, actionsById: { more: followLink } }}>
            {"Cet hôte répond vite, n’annule jamais et reçoit d’excellents avis. <a id='more'>En savoir plus</a>"}
          </PopoverText>
        </StyledPopover>
        <StyledPopover placement="bottom" popoverStyle={styles.white} from={<Button text="Jour" size="small" />}>
          <Text size="tiny">3 nuits minimum</Text>
        </StyledPopover>
        <Text size="small">Touché : {pressed}</Text>
      </Specimen>
      <Specimen name="Bullets">
        <BulletList
          items={[
            { key: 'payment', text: 'Paiement sécurisé' },
            { key: 'deposit', text: 'Caution non débitée', tooltipText: 'Une simple empreinte de votre carte suffit.' },
            { key: 'long', text: LONG },
          ]}
        />
      </Specimen>
      <Specimen name="Options">
        <View style={styles.across}>
          <ListItem icon={<IconPhone size={20} />} title="Appeler" onPress={() => setPressed('appel')} />
          <ListItem title="Compte" subtitle="Non connecté" iconRight={<IconArrowRight size={16} />} label="ACCOUNT" />
          <ListItem title={LONG} titleColor={COLORS.BRAND} />
        </View>
      </Specimen>
      <Specimen name="Searches">
        <View style={styles.across}>
          <ListItemSearch icon={<IconLocationPin size={16} />} title="Lyon" />
          <ListItemSearch
            icon={<IconSearch size={16} />}
            title={LONG}
            subtitle={LONG}
            onPress={() => setPressed('recherche')}
            iconAction={<IconCross size={16} />}
            onAction={() => setPressed('croix')}
          />
        </View>
      </Specimen>
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  across: { marginHorizontal: -METRICS.SPACING_24 },
  white: { padding: METRICS.SPACING_8, borderRadius: 8, borderWidth: 1, borderColor: COLORS.PAPER_4 },
});
