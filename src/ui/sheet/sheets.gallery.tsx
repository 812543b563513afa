import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { GalleryPage, type GalleryProps } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconCamera, IconImage, IconMibbleStar, IconTrash } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '../button/Button';
import { BulletList } from '../row/BulletList';
import { ListItemWithRightAndLeftIcons } from '../row/ListItemWithRightAndLeftIcons';
import { BasicModal } from './BasicModal';
import { BottomSheet } from './BottomSheet';
import { BottomSheetActions } from './BottomSheetActions';
import { BottomSheetBody } from './BottomSheetBody';
import { BottomSheetModal } from './BottomSheetModal';
import { BottomSheetTitle } from './BottomSheetTitle';
import { NoticeSheet } from './NoticeSheet';
import type { SheetHandle } from './SheetHandle';
import { useScrollAnswers } from './engine/useScrollAnswers';
import { useSheets } from './useSheets';

const NAMES = ['fitted', 'full', 'actions', 'form', 'long', 'basic', 'notice', 'locked', 'detached'] as const;
const LINES = Array.from({ length: 40 }, (_, index) => `Ligne ${index + 1}`);
const FEES = 'Ces frais font vivre le réseau et couvrent le paiement sécurisé de votre séjour.';

export default function SheetsGallery({ openPage }: GalleryProps) {
  const sheets = useSheets<(typeof NAMES)[number] | 'confirm'>();
  const restingSheet = useRef<SheetHandle>(null);
  const [name, setName] = useState('');
  const openTextPage = () => openPage('text');

  return (
    <GalleryPage title="Sheets">
      <Specimen name="Open" isRow>
        {NAMES.map((one) => (
          <Button key={one} text={one} size="small" onPress={() => sheets.open(one)} />
        ))}
        <Button text="resting" size="small" onPress={() => restingSheet.current?.snapToIndex(0)} />
      </Specimen>

      <BottomSheet {...sheets.bind('fitted')} enableDynamicSizing aria-label="Frais de service">
        <BottomSheetTitle>Frais de service</BottomSheetTitle>
        <BottomSheetBody>
          <BulletList items={[{ key: 'fees', text: FEES, tooltipText: 'Toutes taxes comprises' }]} />
        </BottomSheetBody>
      </BottomSheet>
      <BottomSheet {...sheets.bind('full')} aria-label="Liste">
        <BottomSheetTitle>Liste</BottomSheetTitle>
        <BottomSheetFlatList
          data={LINES}
          renderItem={({ item }) => <ListItemWithRightAndLeftIcons title={item} />}
          scrollEventsHandlersHook={useScrollAnswers}
        />
      </BottomSheet>
      <BottomSheet ref={restingSheet} snapPoints={[160, '60%']} backdropComponent={null} containerShadow isLocked>
        <BottomSheetTitle>12 annonces</BottomSheetTitle>
      </BottomSheet>
      <BottomSheet {...sheets.bind('detached')} enableDynamicSizing detached bottomInset={16} style={styles.detached}>
        <BottomSheetTitle>Mise à jour prête</BottomSheetTitle>
      </BottomSheet>

      <BottomSheetActions
        {...sheets.bind('actions')}
        title="Photo de profil"
        items={[
          { text: 'Prendre une photo', icon: <IconCamera size={16} />, action: () => sheets.close('actions') },
          { text: 'Choisir une photo', icon: <IconImage size={16} />, action: openTextPage },
          {
            text: 'Supprimer',
            icon: <IconTrash size={16} color={COLORS.ERROR} />,
            textStyle: { color: COLORS.ERROR },
            action: () => sheets.open('confirm'),
          },
        ]}
      />
      <BottomSheetModal {...sheets.bind('form')} title="Votre prénom">
        <BottomSheetBody style={styles.form}>
          <TextInput autoFocus aria-label="Prénom" value={name} onChangeText={setName} style={styles.field} />
          <Button text="Valider" onPress={() => sheets.close('form')} />
        </BottomSheetBody>
      </BottomSheetModal>
      <BottomSheetModal {...sheets.bind('long')} icon={<IconMibbleStar />} title="Conditions">
        <BottomSheetBody style={styles.form}>
          {LINES.map((line) => (
            <Text key={line}>{line}</Text>
          ))}
        </BottomSheetBody>
      </BottomSheetModal>
      <BasicModal
        isVisible={sheets.bind('basic').isVisible}
        setModalVisible={() => sheets.close('basic')}
        icon={<IconMibbleStar />}
        title="Annonce en pause"
        desc="Son auteur ne reçoit pas de messages pour le moment."
        button="Voir d’autres annonces"
        onSubmit={openTextPage}
      />

      <NoticeSheet
        {...sheets.bind('notice')}
        picture={<IconMibbleStar />}
        title="Dossier créé"
        text="Votre dossier est <b>prêt à être envoyé</b>. Lisez <a id='charter'>la charte</a> avant de postuler."
        actionsById={{ charter: openTextPage }}
        buttons={[{ text: 'Compris', onPress: () => sheets.close('notice') }]}
      />
      <NoticeSheet
        {...sheets.bind('confirm')}
        title="Supprimer la photo ?"
        buttons={[
          {
            text: 'Oui, supprimer',
            type: 'warning',
            onPress: () => (['confirm', 'actions'] as const).forEach(sheets.close),
          },
          { text: 'Annuler', type: 'secondary', onPress: () => sheets.close('confirm') },
        ]}
      />
      <NoticeSheet
        {...sheets.bind('locked')}
        isLocked
        title="Merci pour votre avis"
        text="Seul son bouton ferme ce message."
        buttons={[{ text: 'Continuer', onPress: () => sheets.close('locked') }]}
      />
    </GalleryPage>
  );
}

const styles = StyleSheet.create({
  detached: { marginHorizontal: METRICS.SPACING_16 },
  form: { gap: METRICS.SPACING_16 },
  field: { padding: METRICS.SPACING_12, borderRadius: 8, backgroundColor: COLORS.GREY_1 },
});
