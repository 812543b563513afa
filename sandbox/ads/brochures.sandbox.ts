import { findAd } from './ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { sendMail } from '@sandbox/kit/sendMail';
import { signedIn } from '@sandbox/kit/signedIn';

export default sandboxModule(({ api }) => {
  api.post('/v2/brochure-requests', async (c) => {
    signedIn(c);
    const { classified = '', email = '' } = await bodyOf<{ classified: string; email: string }>(c);
    const ad = findAd(classified.replace('/api/v2/classifieds/', ''));
    if (!ad) throw problem(404, 'Cette annonce n’existe pas.');
    if (!email.includes('@')) throw problem(422, 'Demande refusée.', { violations: { email: 'Adresse invalide.' } });

    sendMail({ to: email, subject: `Votre brochure : ${ad.title}`, text: ad.description });
    return c.body(null, 201);
  });
});
