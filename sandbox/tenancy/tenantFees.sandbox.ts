/*
 * Answers what the service fee of a rental amounts to, whether one applies and who pays it. The ad
 * itself carries the last two, while a fee row exists only once the ad has been let to a member.
 * Routes under `PUBLIC` go through `ownAdOfPath` and so serve the owner alone; those under `OPEN`
 * only read.
 */
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import type { Ad } from '../ads/Ad';
import { findAd } from '../ads/ads';
import { demand, isAmong, refusal } from './refusal';
import { adOfPath, feeIdOf, findFee, isLongTermRental, ownAdOfPath, toTenantFee } from './rentals';

const PUBLIC = '/long-term-rentals/public/classifieds/:classifiedId';
const OPEN = '/long-term-rentals/open';
const NO_FEE = 'Cette location n’a pas de frais de service.';

const toApplicable = ({ tenantFeeApplicable = false, tenantFeePayableBy: payableBy }: Ad) => ({
  tenantFeeApplicable,
  payableBy,
});

export default sandboxModule(({ services }) => {
  // The second path has no id, so `findFee` gets undefined and the caller receives the same 404 as
  // for an unknown fee.
  services.on('GET', [`${OPEN}/tenant_fees/:tenantFeeId`, `${OPEN}/tenant_fees/`], (c) => {
    const fee = findFee(c.req.param('tenantFeeId'));
    const ad = findAd(fee?.adUuid);
    if (!fee || !ad) throw refusal(404, 'Cette réservation n’existe pas.');
    return c.json(toTenantFee(ad, fee.memberUuid));
  });

  services.get(`${OPEN}/classifieds/:classifiedId/tenant_fees`, (c) => {
    const ad = adOfPath(c);
    if (!ad.tenantFeeApplicable) throw refusal(404, NO_FEE);
    // Quotes the amounts before anything is let. `memberId` matters only for the priority tenant's
    // deduction.
    return c.json(toTenantFee(ad, c.req.query('memberId')));
  });

  services.get(`${PUBLIC}/tenant_fees`, (c) => {
    const fee = findFee(feeIdOf(ownAdOfPath(c).uuid, c.req.query('memberId') ?? ''));
    if (!fee) throw refusal(404, 'Ce logement n’a pas été loué à ce membre.');
    return c.json({ tenantFeeId: fee.id });
  });

  services.get(`${PUBLIC}/tenant_fee_applicable`, (c) => c.json(toApplicable(ownAdOfPath(c))));

  // Asked for any ad that has just been published. The tenant pays until the owner says otherwise.
  services.post(`${PUBLIC}/tenant_fee_applicable`, (c) => {
    const ad = ownAdOfPath(c);
    // All three must hold; a missing price or one of 0 means no fee.
    ad.tenantFeeApplicable = isLongTermRental(ad) && ad.ownerType === 'individual' && !!ad.price;
    // A choice already made survives a repeated call: 'landlord' stays 'landlord'. It is cleared
    // once no fee applies.
    ad.tenantFeePayableBy = ad.tenantFeeApplicable ? (ad.tenantFeePayableBy ?? 'tenant') : undefined;
    return c.json(toApplicable(ad));
  });

  services.put(`${PUBLIC}/tenant_fee_applicable`, async (c) => {
    const ad = ownAdOfPath(c);
    if (!ad.tenantFeeApplicable) throw refusal(422, NO_FEE);
    const { payableBy } = await bodyOf<{ payableBy: Ad['tenantFeePayableBy'] }>(c);
    demand('Choisissez qui règle les frais de service.', {
      payableBy: isAmong(['tenant', 'landlord', 'shared'], payableBy),
    });
    ad.tenantFeePayableBy = payableBy;
    return c.body(null, 204);
  });
});
