import { findAd } from './ads';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { sendMail } from '@sandbox/kit/sendMail';
import { signedIn } from '@sandbox/kit/signedIn';

export default sandboxModule(({ api }) => {
  api.post('/v2/brochure-requests', async (c) => {
    signedIn(c);
    const { classified = '', email = '', phoneNumber = '' } = await bodyOf<Record<string, string>>(c);
    const ad = findAd(classified.replace('/api/v2/classifieds/', ''));
    if (!ad) throw problem(404, 'Cette annonce n’existe pas.');
    const violations = {
      ...(!email.includes('@') && { email: 'Adresse invalide.' }),
      ...(phoneNumber.replace(/\D/g, '').length < 9 && { phoneNumber: 'Ce numéro est trop court.' }),
    };
    if (Object.keys(violations).length) throw problem(422, 'Demande refusée.', { violations });

    sendMail({ to: email, subject: `Votre brochure : ${ad.title}`, text: ad.description });
    return c.body(null, 201);
  });
});
