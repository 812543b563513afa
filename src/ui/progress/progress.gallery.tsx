import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconSecurity } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { Button } from '../button/Button';
import { CountdownProgressBar } from './CountdownProgressBar';
import { ErrorNotification } from './ErrorNotification';
import { ProgressBar } from './ProgressBar';
import { countdownProgressBarT } from './texts';

const LONG_ERROR =
  'Cette adresse e-mail est déjà utilisée par un autre membre. Connectez-vous, ou choisissez-en une autre.';
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000);

export default function ProgressGallery() {
  const [value, setValue] = useState(25);
  const [isVisible, setVisible] = useState(false);
  const [error, setError] = useState<string>();

  function fail(message?: string) {
    setError(message);
    setVisible(true);
  }

  return (
    <>
      <GalleryPage title="Progress">
        <Specimen name="ProgressBar">
          <ProgressBar />
          <ProgressBar value={value} />
          <ProgressBar value={100} secondaryColor={COLORS.INFO} />
          <Button type="secondary" size="small" text="Avancer" onPress={() => setValue((value + 25) % 125)} />
        </Specimen>
        <Specimen name="CountdownProgressBar">
          {[6, 1].map((count) => (
            <CountdownProgressBar
              key={count}
              dates={{ startDate: inDays(count - 8), endDate: inDays(count) }}
              icon={<IconSecurity size={30} />}
              text={countdownProgressBarT('text', { count })}
            />
          ))}
        </Specimen>
        <Specimen name="ErrorNotification" isRow>
          <Button type="warning" size="small" text="Erreur inconnue" onPress={() => fail()} />
          <Button type="warning" size="small" text="Erreur longue" onPress={() => fail(LONG_ERROR)} />
        </Specimen>
      </GalleryPage>
      <ErrorNotification isVisible={isVisible} error={error} onClose={() => setVisible(false)} />
    </>
  );
}
