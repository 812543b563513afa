import type { ReactNode } from 'react';
import { METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Screen } from '@/ui/screen/Screen';

/** The frame of a page of specimens. A page that shows a whole screen draws its own. */
export function GalleryPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen title={title}>
      <Column gap={METRICS.SPACING_24}>{children}</Column>
    </Screen>
  );
}
