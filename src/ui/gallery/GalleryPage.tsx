import type { ReactNode } from 'react';
import { METRICS } from '@/theme/tokens';
import { Column } from '../layout/Column';
import { Screen } from '../screen/Screen';

/** What every page is handed: those of the lower rooms know no navigator. */
export interface GalleryProps {
  openPage(page: string): void;
}

/** The frame of a page of specimens. A page that shows a whole screen draws its own. */
export function GalleryPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen title={title}>
      <Column gap={METRICS.SPACING_24}>{children}</Column>
    </Screen>
  );
}
