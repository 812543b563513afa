import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('confirmSponsorshipScreen', {
  fr: {
    sponsorButton: 'Parrainer',
    ignoreButton: 'Ignorer',
    isARequestTitle: 'Sollicitation de parrainage de…',
    notARequestTitle: 'Comment connaissez vous…',
    label: 'Votre lien avec {name} (obligatoire)',
    helpText: 'Cette information est modifiable et visible des membres.',
    refusedWarningTitle: 'Vous avez refusé de parrainer {name}.',
    refusedWarningBody: 'Vous pouvez aujourd’hui accepter sa demande en renseignant votre lien de parrainage.',
    notFound: 'Cette demande de parrainage n’est plus disponible.',
    sponsorshipLimitReached: 'Vous avez atteint la limite de parrainage de nouveaux inscrits ce mois-ci.',
    infoTitle: 'Devenir parrain, c’est se porter garant\u00a0!',
    infoBody:
      'Lorsque vous acceptez de recommander un proche, vous vous engagez à vous porter garant de son comportement vis-à-vis des autres membres.',
  },
  en: {
    sponsorButton: 'Sponsor',
    ignoreButton: 'Ignore',
    isARequestTitle: 'Sponsorship request from…',
    notARequestTitle: 'How do you know…',
    label: 'Your relationship to {name} (required)',
    helpText: 'This information is public and editable on your profile.',
    refusedWarningTitle: 'You have declined to sponsor {name}.',
    refusedWarningBody: 'You can accept their request by indicating your relationship to one another.',
    notFound: 'This Sponsorship request is no longer available.',
    sponsorshipLimitReached: "You've reached your limit for sponsoring new members this month.",
    infoTitle: 'Sponsoring someone means you are vouching for and recommending them!',
    infoBody:
      'When you agree to sponsor someone, you are agreeing to be responsible for their behavior with other members.',
  },
});
