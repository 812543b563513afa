import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';

const ARTICLES = {
  'La demande': 'Rien n’est débité tant que l’hôte n’a pas accepté. Sans réponse dans son délai, la demande expire.',
  'Le paiement': 'L’acompte de 30 % et les frais de service sont débités à l’acceptation. Le solde se règle à l’hôte.',
  'L’annulation': 'Jusqu’à 30 jours avant l’arrivée, l’acompte est remboursé, hors frais de service.',
};

export default sandboxModule(({ site }) => {
  site.get('/files/terms-of-vacations-rentals', (c) =>
    webPage(c, {
      title: 'Conditions particulières des locations de vacances',
      body: Object.entries(ARTICLES)
        .map(([title, text]) => `<p><b>${title}.</b> ${text}</p>`)
        .join(''),
    }),
  );
});
