/*
 * Shows a sheet with two answers, cancel or install, once the store says an update is downloaded.
 * The exported component only reads that flag; the sheet, with its hooks and its animation, is
 * mounted when it turns true. Either answer dispatches its action and closes the sheet.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { InAppUpdateSelectors } from '@/core/update/InAppUpdateSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { HeartBoxOpening } from '@/theme/illustrations/animations';
import { METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { Notice } from '@/ui/sheet/Notice';
import { sheetT as t } from './texts';
import { cancelInAppUpdate, installInAppUpdate } from './updateActions';

function InstallSheet() {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  // Never set back to false: an answered sheet stays closed until it is mounted anew, for example
  // when the flag goes off and on.
  const [isAnswered, setIsAnswered] = useState(false);

  // Closes at once, without waiting for what the action sets off.
  function answer(action: Action) {
    dispatch(action);
    setIsAnswered(true);
  }

  return (
    <BottomSheet
      isVisible={!isAnswered}
      aria-label={t('title')}
      detached
      enableDynamicSizing
      bottomInset={bottom + METRICS.SPACING_16}
      style={styles.sheet}
    >
      <Notice
        picture={
          <View style={styles.frame}>
            <HeartBoxOpening style={styles.box} />
          </View>
        }
        title={t('title')}
        titleSize="h4"
        text={t('description')}
      >
        <View style={styles.buttons}>
          <Button
            type="tertiary"
            text={t('actions.cancel')}
            onPress={() => answer(cancelInAppUpdate())}
            style={styles.button}
          />
          <Button text={t('actions.install')} onPress={() => answer(installInAppUpdate())} style={styles.button} />
        </View>
      </Notice>
    </BottomSheet>
  );
}

/** Offers to install a downloaded update. Until there is one, which is seldom, it loads and draws nothing. */
export default function InAppUpdateBottomSheet() {
  return useTypedSelector(InAppUpdateSelectors.isUpdateDownloaded) && <InstallSheet />;
}

/**
 * The frame crops the drawing: 200 high and raised by 10 in a frame of 160, it loses 10 at the top
 * and 30 at the bottom.
 */
const styles = StyleSheet.create({
  sheet: { marginHorizontal: METRICS.SPACING_16 },
  frame: { width: 200, height: 160, overflow: 'hidden' },
  box: { width: 200, height: 200, marginTop: -10 },
  buttons: { flexDirection: 'row', gap: METRICS.SPACING_12, marginTop: METRICS.SPACING_8 },
  button: { flex: 1 },
});
