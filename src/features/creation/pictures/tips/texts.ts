import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('picturesTipsModal', {
  fr: {
    titles: {
      wideShots: '📐 Plans larges',
      viewpoints: '📸 Variez les points de vues',
      quality: '✨ La qualité',
      assets: '✨ Vos atouts',
      framing: '🖼 Le cadrage',
    },
    vacationsRental: {
      step1: {
        text: '<b>Photographiez chaque pièce en plan large.</b> Les locataires découvrent ainsi tous les espaces du logement.',
      },
      step2: {
        text: '<b>Montrez chaque pièce sous plusieurs angles.</b> Ces vues d’ensemble aident les locataires à s’y projeter.',
      },
      step3: {
        text: '<b>Soignez la qualité de vos photos.</b> Nettes, en lumière naturelle et au format paysage, elles se voient mieux.',
      },
      step4: {
        text: '<b>Mettez vos atouts en valeur.</b> Piscine, vue, décoration\u00a0: montrez ce qui rend le lieu unique.',
      },
    },
    realEstate: {
      step1: {
        text: '<b>Photographiez chaque pièce en plan large.</b> Les membres découvrent ainsi tous les espaces du logement.',
      },
      step2: {
        text: '<b>Montrez chaque pièce sous plusieurs angles.</b> Ces vues d’ensemble aident les membres à s’y projeter.',
      },
      step3: {
        text: '<b>Soignez la qualité de vos photos.</b> Nettes, en lumière naturelle et au format paysage, elles se voient mieux.',
      },
      step4: {
        text: '<b>Mettez vos atouts en valeur.</b> Poutres apparentes, jardin, vue\u00a0: montrez ce qui rend le lieu unique.',
      },
    },
    home: {
      step1: { text: '<b>Prenez plusieurs vues.</b> Les membres voient ainsi l’objet dans son ensemble.' },
      step2: {
        text: '<b>Soignez la qualité de vos photos.</b> Choisissez un fond neutre et la lumière naturelle, sans flash.',
      },
      step3: { text: '<b>Privilégiez le format portrait.</b> L’objet doit être visible en entier et bien cadré.' },
    },
    next: 'Suivant',
    previous: 'Précédent',
    addPictures: 'Ajouter des photos',
    weDoNotRecommend: 'Nous déconseillons',
    good: 'Bon exemple',
    bad: 'Exemple à éviter',
  },
  en: {
    titles: {
      wideShots: '📐 Wide shots',
      viewpoints: '📸 Vary the viewpoints',
      quality: '✨ Quality',
      assets: '✨ Your assets',
      framing: '🖼 Framing',
    },
    vacationsRental: {
      step1: { text: '<b>Take a wide shot of every room.</b> That way tenants see all the spaces of your home.' },
      step2: {
        text: '<b>Show each room from several angles.</b> Overall views help tenants picture themselves there.',
      },
      step3: {
        text: '<b>Take good-quality photos.</b> Sharp, in natural light and in landscape format, they stand out best.',
      },
      step4: { text: '<b>Show off your assets.</b> A pool, a view, the decoration: show what makes the place unique.' },
    },
    realEstate: {
      step1: { text: '<b>Take a wide shot of every room.</b> That way members see all the spaces of your home.' },
      step2: {
        text: '<b>Show each room from several angles.</b> Overall views help members picture themselves there.',
      },
      step3: {
        text: '<b>Take good-quality photos.</b> Sharp, in natural light and in landscape format, they stand out best.',
      },
      step4: {
        text: '<b>Show off your assets.</b> Exposed beams, a garden, a view: show what makes the place unique.',
      },
    },
    home: {
      step1: { text: '<b>Take several views.</b> That way members see the whole item.' },
      step2: { text: '<b>Take good-quality photos.</b> Choose a neutral background and natural light, with no flash.' },
      step3: { text: '<b>Favour the portrait format.</b> The whole item should be visible and well framed.' },
    },
    next: 'Next',
    previous: 'Previous',
    addPictures: 'Add photos',
    weDoNotRecommend: "We don't recommend",
    good: 'Good example',
    bad: 'Example to avoid',
  },
});
