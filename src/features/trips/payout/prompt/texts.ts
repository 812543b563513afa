/*
 * Holds the French and English wording of the two payout prompts and binds each set to its own
 * lookup function: accountT for the sheet driven by the account's status, readinessT for the one
 * driven by the readiness. The sheets ask for a text by its dotted path, such as advantages.title,
 * so renaming or moving a key here means changing the sheet too. Within a set both languages carry
 * the same keys. The two namespaces keep apart names that both sets use, such as title and create,
 * whose wording may differ. The tests search for fragments of the French texts.
 */
import { ts18n } from '@/i18n/ts18n';

export const accountT = ts18n.useTranslations('bottomSheetStripe', {
  fr: {
    title: 'Plus qu’une étape pour recevoir vos paiements',
    titleEnabled: 'Recevez dès maintenant vos paiements\u00a0!',
    infosStatusUncompleted: {
      title: 'Certaines informations sont manquantes',
      description:
        'Stripe nous informe qu’il leur manque certaines informations légales pour finaliser votre compte. Ne manquez pas les prochaines réservations\u00a0!',
    },
    infosStatusPending: {
      title: 'En attente de vérification',
      description:
        'Les informations de votre compte Stripe sont en cours de vérification. Cette étape peut prendre quelques jours\u00a0; vous recevrez une confirmation par email.',
    },
    infosStatusEnabled: {
      title: 'Votre compte est prêt',
      description:
        'Votre compte est validé, vous pouvez dès maintenant recevoir les paiements liés à vos locations saisonnières (service gratuit).',
    },
    descriptionNone:
      'Créez dès maintenant votre compte Stripe (notre partenaire sécurisé de paiement) et renseignez votre IBAN. Vos prochains paiements arriveront directement sur votre compte, <b>sans frais</b>.',
    description:
      'En créant votre compte Stripe (notre partenaire sécurisé de paiement), vous pourrez ajouter votre IBAN et recevoir les paiements liés aux réservations de votre location saisonnière.',
    advantages: {
      title: 'Les principaux avantages\u00a0:',
      advantage3:
        'Vous recevez <b>rapidement 30\u00a0%</b> du prix total de la location par le locataire pour sécuriser et valider la réservation\u00a0;',
      advantage4: 'Fini les demandes d’envoi de chèque par La Poste et les relances aux locataires\u00a0;',
      advantage5: 'Les transactions <b>sont 100\u00a0% sécurisées</b> (via notre partenaire bancaire Stripe).',
    },
    create: 'Ajoutez votre IBAN',
    finalize: 'Finaliser',
    manage: 'Voir vos réservations',
  },
  en: {
    title: 'One more step to complete to receive your vacation payments!',
    titleEnabled: 'Start receiving your vacation payments now!',
    infosStatusUncompleted: {
      title: 'Some information is missing',
      description:
        "Stripe informs us some legal information is missing in order to finalize your account. You don't want to miss the next bookings!",
    },
    infosStatusPending: {
      title: 'Pending approval',
      description:
        'Your Stripe account information is being verified. This step may take a few days; you will be informed by email of the outcome.',
    },
    infosStatusEnabled: {
      title: 'Your account has been approved',
      description:
        'Your account has been approved. Future vacation payments will be transferred directly to your bank account.',
    },
    descriptionNone:
      'Create your Stripe account now (our secure payment partner) and upload your IBAN. Future vacation payments will be transferred directly to your bank account <b>(free of charge)</b>.',
    description:
      'By creating your Stripe account (our secure payment partner), you can add your IBAN to receive vacation payments directly to your bank account.',
    advantages: {
      title: 'The main advantages:',
      advantage3: 'Receive <b>30%</b> of the total rental price from the tenant to secure and validate the booking',
      advantage4: 'No more requests to send checks by mail and no more reminders to tenants',
      advantage5: 'Transactions are <b>100% secure</b> (via our banking partner Stripe)',
    },
    create: 'Add your IBAN',
    finalize: 'Finalize',
    manage: 'Manage your bookings',
  },
});

/**
 * The numbering of the advantages is separate from that of accountT: advantage3 is here the
 * security of transactions, there the 30% paid early. In explanation, the id stripeLink must stay
 * the same in both languages, since the sheet ties its action to that name. A missing IBAN shows
 * giveIbanDescription, explanation and the accordion, while creationDescription goes with the
 * advantages. The accordion's body is drawn by Text and not RichText, so it is written without
 * tags. The tests tell the two descriptions apart by their first words, "Créez dès" and
 * "Renseignez".
 */
export const readinessT = ts18n.useTranslations('bottomSheetStripeNew', {
  fr: {
    title: 'Plus qu’une étape pour recevoir vos paiements\u00a0!',
    creationDescription:
      'Créez dès maintenant votre compte Stripe (notre partenaire sécurisé de paiement) et renseignez votre IBAN. Vos prochains paiements arriveront directement sur votre compte bancaire, sans frais.',
    giveIbanDescription:
      'Renseignez votre IBAN dès maintenant et préparez vos futures réservations. Vos prochains paiements arriveront directement sur votre compte bancaire, sans frais.',
    advantages: {
      title: 'Les principaux avantages\u00a0:',
      advantage1:
        'Vous recevez <b>rapidement 30\u00a0%</b> du prix total de la location par le locataire pour sécuriser et valider la réservation\u00a0;',
      advantage2: 'Fini les demandes d’envoi de chèque par La Poste et les relances aux locataires\u00a0;',
      advantage3: 'Les transactions <b>sont 100\u00a0% sécurisées</b> (via notre partenaire bancaire Stripe).',
    },
    explanation:
      'Ces paiements sont opérés par notre partenaire\u00a0: la plateforme de paiement <a id="stripeLink">Stripe</a>.',
    explanationAccordion: {
      title: 'Pourquoi nous avons choisi Stripe\u00a0?',
      body: 'En tant que prestataire de services de paiement, Stripe offre une infrastructure robuste et des mesures de sécurité avancées pour protéger les informations sensibles de nos clients, telles que les détails de paiement et les données personnelles. Ce qui nous permet de garantir à nos clients un environnement de paiement fiable et sécurisé. De plus, l’équipe d’assistance Stripe est disponible pour répondre à nos questions et résoudre rapidement tout problème éventuel. Ce qui contribue à renforcer notre relation de confiance avec Stripe.',
    },
    create: 'Ajoutez votre IBAN',
  },
  en: {
    title: 'One more step to begin receiving your payments!',
    creationDescription:
      'Create your Stripe account (our secure payment partner) and fill in your IBAN. Your next payments will then be transferred directly to your bank account free of charge.',
    giveIbanDescription:
      'Fill in your IBAN now and get ready for future bookings. Your next payments will arrive directly into your bank account free of charge.',
    advantages: {
      title: 'The main benefits:',
      advantage1:
        'You will <b>promptly receive 30%</b> of the rental price from the tenant in order to secure and confirm the booking',
      advantage2: 'No more requests to send checks by mail, and no more reminders to tenants',
      advantage3: '100% secured transactions (via our banking partner Stripe)',
    },
    explanation: 'These payments are operated by our partner: the <a id="stripeLink">Stripe</a> payment platform',
    explanationAccordion: {
      title: 'Why did we choose Stripe?',
      body: "As a payment service provider, Stripe offers a robust infrastructure and advanced security measures to protect our customers' sensitive information, such as payment details and personal data. This allows us to guarantee our customers a reliable and secure payment environment. Additionally, the Stripe support team is available to answer our questions and resolve any issues quickly. This helps to strengthen our relationship of trust with Stripe.",
    },
    create: 'Add your IBAN',
  },
});
