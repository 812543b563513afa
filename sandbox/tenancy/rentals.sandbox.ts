/*
 * Lets members write to the owner of a long-term rental, and lets the owner list those writers and
 * take the ad offline. The stored contacts link the two halves: a message makes its writer a
 * candidate, and only a candidate can be named as the tenant. Going offline with such a tenant
 * leads to `rentTo`, which may add a fee and send a mail.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { origin } from '@sandbox/kit/origin';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { sendMail } from '@sandbox/kit/sendMail';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Ad } from '../ads/Ad';
import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import { demand, isAmong, isText, refusal } from './refusal';
import {
  addContact,
  adOfPath,
  type Contact,
  contacts,
  fees,
  findFee,
  isLongTermRental,
  newFee,
  ownAdOfPath,
} from './rentals';

/**
 * Body of the status route. `service` goes with 'rented_external', `memberId` with
 * 'rented_internal' and `durationInDays` with 'paused'; under another reason each must be left
 * out, or the answer is 422.
 */
interface Status {
  reason: string;
  comment: string;
  service: string;
  memberId: string;
  durationInDays: number;
  deletionType: string;
}

const AD = '/long-term-rentals/public/classifieds/:classifiedId';
const REASONS = ['paused', 'rented_internal', 'rented_external', 'no_longer_rented'];
const SERVICES = ['leboncoin', 'seloger', 'pap', 'ouestfranceimmo', 'studapart', 'agency', 'other'];

/** Each once, in the order of their first message. */
function candidatesFor({ uuid }: Ad) {
  const writers = new Set(contacts.filter(({ adUuid }) => adUuid === uuid).map(({ memberUuid }) => memberUuid));
  // A writer whom `findMember` no longer finds becomes an empty list, which `flatMap` drops.
  return [...writers].flatMap((memberUuid) => findMember(memberUuid) ?? []);
}

function rentTo(tenant: Member, ad: Ad) {
  ad.tenantUuid = tenant.uuid;
  const fee = newFee(ad.uuid, tenant.uuid);
  // The fee's id depends on the ad and the member alone, so letting the same ad to the same member
  // twice neither adds a second fee nor mails again. The tenant is already set on the ad by now,
  // fee or no fee.
  if (!ad.tenantFeeApplicable || findFee(fee.id)) return;
  fees.push(fee);
  // Comes after the push because a fee that the landlord pays must still be found by its id; only
  // the mail to the tenant is left out.
  if (ad.tenantFeePayableBy === 'landlord') return;
  sendMail({
    to: tenant.email,
    subject: `Votre candidature est retenue : ${ad.title}`,
    text: 'Confirmez votre location en réglant les frais de service.',
    link: `${origin()}/fr/ui/rentals/${ad.uuid}/booking?tenantFeeId=${fee.id}&memberId=${tenant.uuid}`,
  });
}

export default sandboxModule(({ services }) => {
  services.post(`${AD}/contacts`, async (c) => {
    const member = signedIn(c);
    const ad = adOfPath(c);
    if (ad.status !== 'published' || !isLongTermRental(ad)) throw refusal(404, 'Ce logement n’est pas à louer.');
    if (ad.owner.uuid === member.uuid) throw refusal(403, 'Cette annonce est la vôtre.');
    if (!member.verifiedAt) throw refusal(403, 'Votre inscription doit d’abord être validée.');

    const { title, content, phoneNumber, replyExpected } = await bodyOf<Contact>(c);
    // `phoneNumber` may be empty but not missing: `isText` with a least of 0 accepts '' and
    // refuses undefined before the pattern is tried.
    demand('Votre message n’a pas pu être envoyé.', {
      title: isText(title),
      content: isText(content),
      phoneNumber: isText(phoneNumber, 0) && /^\+?[\d\s().-]*$/.test(phoneNumber),
      replyExpected: typeof replyExpected === 'boolean',
    });
    const contact = { adUuid: ad.uuid, memberUuid: member.uuid, title, content, phoneNumber, replyExpected };
    return c.json({ conversationId: addContact(contact as Contact) }, 201);
  });

  services.get(`${AD}/contacts`, (c) =>
    c.json(
      candidatesFor(ownAdOfPath(c)).map(({ uuid, firstName, lastName, picture }) => ({
        memberId: uuid,
        fullName: `${firstName} ${lastName}`,
        pictureUrl: picture,
      })),
    ),
  );

  services.put(`${AD}/status`, async (c) => {
    const ad = ownAdOfPath(c);
    const { reason, comment = '', service, memberId, durationInDays: days, deletionType } = await bodyOf<Status>(c);
    const tenant = candidatesFor(ad).find(({ uuid }) => uuid === memberId);
    // Both ends count: 1 and 20 pass, while 0, 21 and 2.5 don't.
    const isPause = Number.isInteger(days) && Number(days) >= 1 && Number(days) <= 20;
    demand('Votre annonce n’a pas pu être mise hors ligne.', {
      reason: isAmong(REASONS, reason),
      comment: isText(comment, 0, 1000),
      service: reason === 'rented_external' ? isAmong(SERVICES, service) : service === undefined,
      memberId: reason === 'rented_internal' ? !!tenant : memberId === undefined,
      durationInDays: reason === 'paused' ? isPause : days === undefined,
      deletionType: isAmong(['archive', 'delete'], deletionType),
    });

    ad.status = deletionType === 'delete' ? 'deleted' : 'unpublished';
    ad.publicationStatus = { type: 'unpublished' };
    // The checks above refuse a `memberId` under any other reason, so a tenant here means
    // 'rented_internal'.
    if (tenant) rentTo(tenant, ad);
    return c.body(null, 204);
  });
});
