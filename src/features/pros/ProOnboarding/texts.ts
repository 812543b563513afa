import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('proOnboarding', {
  fr: {
    header: 'Étape {currentStep} sur {numberOfSteps}',
    titleStep1: 'Informations professionnelles',
    titleStep2: 'Zone d’activité',
    next: 'Suivant',
  },
  en: {
    header: 'Step {currentStep} of {numberOfSteps}',
    titleStep1: 'Professional information',
    titleStep2: 'Service Area',
    next: 'Next',
  },
});
