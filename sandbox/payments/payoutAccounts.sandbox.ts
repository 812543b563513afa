/*
 * Plays the opening of a payout account, from the identity form to the page for bank details.
 * Every step reads or changes the one record that `payoutAccountOf` keeps for a member, and its
 * `stage` decides what the status routes answer. The older flow and the readiness check read that
 * same stage in different words. The onboarding page has no session: a key on the record leads to
 * it, and leaving the page removes the key.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import type { AccountName } from '@sandbox/accounts';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { hostOf } from '@sandbox/kit/hostOf';
import { origin } from '@sandbox/kit/origin';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { webPage } from '@sandbox/kit/webPage';
import type { Member } from '@sandbox/members/Member';
import { memberOf } from '@sandbox/members/members';
import {
  amountWaiting100,
  type Holder,
  type PayoutAccount,
  payoutAccountOf,
  payoutAccounts,
  STAGES,
} from './payoutAccounts';

const COUNTRIES = ['FR', 'BE', 'DE', 'ES', 'IT', 'LU', 'PT'];
/**
 * The one filled zip that the form refuses, which gives a way to reach that refusal.
 */
const UNKNOWN_ZIP = '99999';

const isFilled = (text: string) => !!text.trim();

/**
 * Typed by `Holder`, so a field added there needs a check here. The order counts, because the form
 * reports the first failure alone.
 */
const CHECKS: Record<keyof Holder, [isSound: (text: string) => boolean, refusal: string]> = {
  firstName: [isFilled, 'Votre prénom est obligatoire.'],
  lastName: [isFilled, 'Votre nom est obligatoire.'],
  email: [(text) => /^\S+@\S+\.\S+$/.test(text), 'Cette adresse email n’est pas valide.'],
  birthDate: [
    (text) => /^\d{4}-\d\d-\d\dT/.test(text) && Date.parse(text) < Date.now(),
    'Cette date de naissance n’est pas valide.',
  ],
  street: [isFilled, 'Votre adresse est obligatoire.'],
  zip: [(text) => isFilled(text) && text !== UNKNOWN_ZIP, 'Ce code postal n’existe pas.'],
  city: [isFilled, 'Votre ville est obligatoire.'],
  country: [(text) => COUNTRIES.includes(text), 'Les versements ne sont pas proposés dans ce pays.'],
};

/**
 * The keys travel as the `outcome` of the submitted address. The first two are also names of
 * stages, `unchanged` is not.
 */
const OUTCOMES = { enabled: 'Terminer', inVerification: 'Envoyer mes justificatifs', unchanged: 'Continuer plus tard' };

function owner(c: Context, uuid: string | undefined) {
  const member = signedIn(c);
  if (member.uuid !== uuid) throw problem(403, 'Ce compte de paiement n’est pas le vôtre.');
  return member;
}

/**
 * Prefills the form until an identity has been stored. A birthdate of 1990-04-12 becomes
 * 1990-04-12T00:00:00+00:00, the form that the check on `birthDate` accepts. With `withoutNames`,
 * the names are empty and have to be typed before the form passes.
 */
function knownOf(
  { firstName, lastName, email, birthdate, street, zip, city, country }: Member,
  { withoutNames }: PayoutAccount,
) {
  const names = withoutNames ? { firstName: '', lastName: '' } : { firstName, lastName };
  return { ...names, email, birthDate: `${birthdate}T00:00:00+00:00`, street, zip, city, country };
}

function onboarded(c: Context) {
  const account = [...payoutAccounts.values()].find(({ onboardingKey }) => onboardingKey === c.req.param('key'));
  if (!account) throw problem(404, 'Ce lien a expiré.');
  return account;
}

export default sandboxModule(({ api, site, control }) => {
  api.get('/v2/accounts/:uuid', (c) => {
    const { uuid } = owner(c, c.req.param('uuid'));
    const { status, requirements } = STAGES[payoutAccountOf(uuid).stage];
    return c.json({ status, uuidMember: uuid, requirements });
  });

  api.post('/v2/accounts', (c) => {
    const account = payoutAccountOf(signedIn(c).uuid);
    // Replaces any earlier key, so an address given before stops working.
    account.onboardingKey = randomUUID();
    return c.json({ url: `http://${hostOf(origin(), 'payouts')}/onboarding/${account.onboardingKey}` }, 201);
  });

  api.get('/v2/booking_accounts/:uuid/validate', (c) => {
    const member = owner(c, c.req.param('uuid'));
    const account = payoutAccountOf(member.uuid);
    return c.json({
      status: account.isOlderFlow ? 'account_incompatible' : STAGES[account.stage].readiness,
      member: { uuid: member.uuid, ...(account.holder ?? knownOf(member, account)) },
      payoutAmountWaiting100: amountWaiting100(member.uuid),
      allowedCountryCodes: COUNTRIES,
    });
  });

  api.post('/v2/booking_accounts', async (c) => {
    const { uuid, ...holder } = await bodyOf<Holder & { uuid: string }>(c);
    const account = payoutAccountOf(owner(c, uuid).uuid);
    for (const [field, [isSound, refusal]] of Object.entries(CHECKS)) {
      const value = holder[field as keyof Holder];
      // The type is tested first, since a missing field or a number would make `trim` throw
      // instead of giving a 422.
      if (typeof value !== 'string' || !isSound(value))
        throw problem(422, refusal, { violations: { [field]: refusal } });
    }
    // Later stages are refused, so a second form can't send an enabled account back to
    // `missingIban`.
    if (account.stage !== 'none' && account.stage !== 'incomplete')
      throw problem(409, 'Votre compte de paiement existe déjà.');
    Object.assign(account, { stage: 'missingIban', holder });
    return c.body(null, 201);
  });

  site.get('/onboarding/:key', (c) => {
    // Called for its 404 alone: a key that is no longer on a record shows no page.
    onboarded(c);
    const buttons = Object.entries(OUTCOMES).map(([outcome, text]) => ({ text, submit: `?outcome=${outcome}` }));
    return webPage(c, {
      title: 'Vos coordonnées bancaires',
      text: 'Indiquez le compte qui recevra vos versements.',
      buttons,
    });
  });

  site.post('/onboarding/:key', (c) => {
    const account = onboarded(c);
    const outcome = c.req.query('outcome');
    // Any other outcome, even a missing one, turns `none` into `incomplete` and leaves a stage
    // such as `missingIban` as it is.
    if (outcome === 'enabled' || outcome === 'inVerification') account.stage = outcome;
    else if (account.stage === 'none') account.stage = 'incomplete';
    delete account.onboardingKey;
    return c.redirect(`${origin()}/ui/stripe-account/status`, 303);
  });

  control.post('/payout-account', async (c) => {
    const { account = 'host', stage = 'none', ...rest } = await bodyOf<PayoutAccount & { account: AccountName }>(c);
    // Checks own keys only, so that an inherited name such as `toString` doesn't pass for a stage.
    if (!Object.hasOwn(STAGES, stage)) throw problem(400, `No such stage: ${stage}`);
    // Replaces the whole record: a holder, flag or key that the call leaves out is gone.
    payoutAccounts.set(memberOf(account).uuid, { stage, ...rest });
    return c.body(null, 204);
  });
});
