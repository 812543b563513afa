import { Children } from 'react';
import { isInternalFlavor } from '@/core/flavour';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { ts18n } from '@/i18n/ts18n';
import { textDecorator } from '@/theme/textDecorator';
import { TextDetails } from './TextDetails';

const isFlagOn = () => FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.TRANSLATION_KEY);

/** Translations must stay plain strings, so their keys are kept aside and found again by the text that is drawn. */
export function installTextDetails() {
  if (!isInternalFlavor()) return;
  const keyByText = new Map<string, string>();

  ts18n.onTranslation((key, text) => {
    if (isFlagOn()) keyByText.set(text, key);
    else if (keyByText.size) keyByText.clear();
  });

  textDecorator.current = (content, { fontFamily, fontSize }) => {
    if (!keyByText.size || !isFlagOn()) return content;
    return Children.map(content, (child) =>
      typeof child === 'string' && keyByText.has(child) ? (
        <TextDetails translationKey={keyByText.get(child)} style={{ fontFamily, fontSize }}>
          {child}
        </TextDetails>
      ) : (
        child
      ),
    );
  };
}
