import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('SignupConventionScreen', {
  fr: {
    rules:
      'Fini les arnaques et les messages sans suite. Sur Quorvel, vous allez pouvoir vendre, acheter et louer en toute confiance.\n\nPour que vos interactions avec les autres membres se déroulent dans une atmosphère bienveillante, nous vous encourageons à faire preuve de courtoisie envers tout le monde.\nLa politesse est contagieuse, vous verrez.\n',
    more1: 'J’accepte le ',
    more2: 'règlement du site ',
    more3: 'et la ',
    more4: 'politique de confidentialité ',
    alreadymember: 'Déjà membre\u00a0?',
    connexionlink: 'Se connecter',
    button: 'Commencer l’inscription',
  },
  en: {
    rules:
      'No more scams, no-shows, or messages without follow-up. On Quorvel you will be able to sell, buy, and rent with confidence.\n\nTo ensure your interaction with other members takes place in a pleasant environment, we encourage you to be courteous to everyone.\nPoliteness is contagious; you will see.\n',
    more1: 'I accept the ',
    more2: 'site rules ',
    more3: 'and the ',
    more4: 'privacy policy',
    alreadymember: 'Already have an account?',
    connexionlink: 'Log in',
    button: 'Confirm',
  },
});
