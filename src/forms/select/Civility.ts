import { t } from './texts';

export const Civility = {
  MISS: { value: 'miss', iconName: 'female', i18nKey: 'civility.miss' },
  MS: { value: 'ms', iconName: 'female', i18nKey: 'civility.ms' },
  MR: { value: 'mr', iconName: 'male', i18nKey: 'civility.mr' },
} as const;

export const getCivilityLabel = ({ i18nKey }: (typeof Civility)[keyof typeof Civility]) => t(i18nKey);
