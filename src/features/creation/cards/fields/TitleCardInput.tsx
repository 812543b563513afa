/*
 * Lets the user enter the ad's title, either from a card or from a read-only line that opens the
 * same sheet. Outside the first step, it appears on the overview step alone, which it learns from
 * the navigation parameter. Both forms hand the title on through `onChange` and share one sheet,
 * so its limits and its tip are the same in either place.
 */
import { useRef, type ComponentProps } from 'react';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { TextInput } from '@/forms/text/TextInput';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { TextInputModal } from '../../sheets/TextInputModal';
import { cardInput, type CardInputProps } from '../cardInput';
import { titleT as t } from './texts';

interface Props extends CardInputProps<string> {
  /** The screen on which the kind of ad is chosen. */
  isFirstStep?: boolean;
  /**
   * True by default; false gives the text line in place of the card.
   */
  isEmbeddedInCard?: boolean;
  /** In place of the field's. */
  rules?: RuleSet;
}

/** A title is given before the steps begin, so among them only the overview shows it. */
export function TitleCardInput({ isFirstStep, isEmbeddedInCard = true, ...props }: Props) {
  const step = useNavigationParam('FORM_BUILDER_AD_CREATION_STEP', 'step');
  // Without a step parameter and outside the first step, nothing is shown.
  if (!isFirstStep && !step?.isOverviewStep) return null;
  return isEmbeddedInCard ? <TitleCard {...props} /> : <TitleLine {...props} />;
}

const TitleCard = cardInput<string, Pick<Props, 'rules'>>({
  renderValue: ({ value }) => value || null,
  renderSheet: (props, ref) => <TitleSheet {...props} ref={ref} />,
});

function TitleLine(props: Props) {
  const sheet = useRef<SheetHandle>(null);

  // The line has no card around it to close the sheet, so it does that itself after handing the
  // title on.
  function confirm(title: string) {
    props.onChange(title);
    sheet.current?.close();
  }

  return (
    <>
      <TextInput
        label={t('label')}
        placeholder={t('placeholder')}
        value={props.value ?? ''}
        hasError={!!props.errorMessage}
        errorText={props.errorMessage}
        editable={false}
        onPress={() => sheet.current?.open()}
      />
      <TitleSheet {...props} ref={sheet} onChange={confirm} />
    </>
  );
}

/**
 * The props are spread first, so the fixed settings win over those of the caller. `ref` passes
 * through with them.
 */
function TitleSheet(props: ComponentProps<typeof TextInputModal>) {
  return (
    <TextInputModal
      {...props}
      isMultiline={false}
      returnKeyType="done"
      maxLength={110}
      placeholder={t('placeholder')}
      tip={{ title: t('tip.title'), description: t('tip.description'), example: t('tip.example') }}
    />
  );
}
