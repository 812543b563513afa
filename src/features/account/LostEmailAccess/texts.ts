/*
 * Holds the French and English words of the page for a lost mailbox, along with the subject and
 * body of the mail that it prepares.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * Both languages need the same keys, because the screen asks for them by path, as in
 * "email.subject". The body is a list of lines joined by line breaks, where an empty string gives
 * a blank line. The part between asterisks is for the member to overwrite in their mail
 * application. The screen fills {address} when no mail could be opened.
 */
export const t = ts18n.useTranslations('lostEmailAccessScreen', {
  fr: {
    title: 'Vous n’avez plus accès à votre e-mail\u00a0?',
    instructions1:
      'Partagez à notre équipe la <b>nouvelle adresse e-mail</b> que vous souhaitez utiliser pour vous connecter à votre compte Quorvel.',
    instructions2: 'Joignez une copie de votre <b>pièce d’identité</b>.',
    email: {
      subject: 'Modifier l’adresse e-mail de mon compte',
      body: [
        'Bonjour,',
        '',
        'Je n’ai plus accès à l’adresse e-mail de référence de mon compte Quorvel.',
        'Merci de remplacer l’adresse existante par la nouvelle\u00a0: *votre nouvelle adresse e-mail ici*',
        '',
        'P.-S.\u00a0: n’oubliez pas de joindre votre pièce d’identité.',
        '',
        'Cordialement,',
      ].join('\n'),
    },
    button: 'Contacter notre équipe',
    cannotOpenMail: 'Votre messagerie n’a pas pu s’ouvrir. Écrivez-nous à {address}.',
  },
  en: {
    title: 'Do you no longer have access to your email?',
    instructions1:
      'Tell our team the <b>new email address</b> you would like to use for logging into your Quorvel account.',
    instructions2: 'Attach a copy of your <b>ID</b>.',
    email: {
      subject: 'Change my account email address',
      body: [
        'Hello,',
        '',
        'I no longer have access to the email address of my Quorvel account.',
        'Please change my old address to this new one: *Your new email here*',
        '',
        'Kind regards,',
      ].join('\n'),
    },
    button: 'Contact our team',
    cannotOpenMail: 'Your mail app could not be opened. Write to us at {address}.',
  },
});
