import { useState } from 'react';
import { GalleryPage } from '../gallery/GalleryPage';
import { Specimen } from '../gallery/Specimen';
import { IconLocationPin } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { Tag } from './Tag';
import { TAG_THEMES } from './TAG_THEMES';

export default function TagsGallery() {
  const [isChosen, setChosen] = useState(false);
  const filter = isChosen ? { ...TAG_THEMES.SELECTED_FILTER, text: 'Paris' } : TAG_THEMES.LOCATION;

  return (
    <GalleryPage title="Tags">
      <Specimen name="Shapes" isRow>
        <Tag tagTheme={TAG_THEMES.PRO} />
        <Tag tagTheme={TAG_THEMES.PRO} isSmall />
        <Tag tagTheme={TAG_THEMES.PRO} isRound />
        <Tag tagTheme={TAG_THEMES.PRO} isRound isSmall />
        <Tag tagTheme={TAG_THEMES.BLACK_TAG} />
        <Tag tagTheme={{ ...TAG_THEMES.USER_INFOS, bgColor: COLORS.CONFIRME, text: 'Confirmé' }} />
        <Tag
          tagTheme={filter}
          isRound
          icon={<IconLocationPin size={16} color={filter.fontColor} />}
          onPress={() => setChosen(!isChosen)}
        />
        <Tag
          tagTheme={{ ...TAG_THEMES.ADVANTAGE, text: 'Un avantage au nom bien trop long pour tenir sur un téléphone' }}
        />
      </Specimen>
      <Specimen name="Themes" isRow>
        {Object.entries(TAG_THEMES).map(([key, theme]) => theme.text && <Tag key={key} tagTheme={theme} isSmall />)}
      </Specimen>
    </GalleryPage>
  );
}
