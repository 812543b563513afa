import { useState } from 'react';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { URLS } from '@/links/addresses/URLS';
import { openOrTell } from '@/links/outside/openOrTell';
import { PopoverText } from '@/ui/row/PopoverText';
import { StyledPopover } from '@/ui/row/StyledPopover';
import { TooltipLink } from '@/ui/row/TooltipLink';
import { Tag, type TagProps } from '@/ui/tag/Tag';
import { TAG_THEMES } from '@/ui/tag/TAG_THEMES';
import type { TagProps as MarkupProps } from '@/ui/text/tags';

interface Props extends Pick<TagProps, 'tagTheme' | 'icon' | 'isSmall'> {
  /** May hold markup. */
  explanation: string;
  /** Where the explanation's link of this id leads, in the browser. */
  link?: { id: string; url: string };
}

const Link = (props: MarkupProps) => <TooltipLink {...props} fontWeight={600} />;

/** A tag that says what it means when it is pressed. */
export function ExplainedTag({ explanation, link, ...tag }: Props) {
  const [isExplained, setIsExplained] = useState(false);
  const actionsById = link && {
    [link.id]() {
      setIsExplained(false);
      openOrTell(link.url);
    },
  };

  return (
    <StyledPopover
      aria-label={tag.tagTheme.text}
      from={<Tag {...tag} onPress={() => setIsExplained(true)} />}
      isVisible={isExplained}
      onRequestClose={() => setIsExplained(false)}
    >
      <PopoverText options={{ parser: { a: Link }, actionsById }}>{explanation}</PopoverText>
    </StyledPopover>
  );
}

export function SuperHostTag(props: Pick<Props, 'explanation' | 'isSmall'>) {
  const saysFavorite = useFeatureFlag(NewFeaturesEnum.RLX__TRAVELERS_FAVORITE_LABEL)?.isUsed;
  const theme = saysFavorite ? TAG_THEMES.TRAVELERS_FAVORITE : TAG_THEMES.SUPERHOST;
  return <ExplainedTag {...props} tagTheme={theme} link={{ id: 'superHostPage', url: URLS.BLOG_SUPERHOST }} />;
}
