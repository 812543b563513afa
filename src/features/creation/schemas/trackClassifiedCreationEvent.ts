/*
 * Turns a step of the ad form and its phase into one analytics event. The pair is looked up in a
 * table that gives the event's name and the facts it carries; all facts are worked out from the
 * ad, and only the named ones are sent, next to category, type and kind of edition. The filled
 * visibility step also tells the place. Whatever fails on the way is caught and logged, so the
 * form goes on.
 */
import { logger } from '@/core/logger';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { AdsVisibility } from '@/domain/classified/model/statuses/AdsVisibility';
import { isGoogleLocation, isQvlLocation } from '@/domain/location/model/LocationValue';
import type { EventProperties } from '@/tracking/EventTypes';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

type Phase = 'viewed' | 'filled';

interface Context {
  classified: NewClassified;
  editionType: 'creation' | 'update';
  /**
   * Kept apart from the ad's `photos`: these entries serve only to count the ones with an error.
   */
  pictures?: Record<string, { error?: unknown }>;
}

/**
 * The values are what the event carries, so rewording one changes the reported data. A public ad
 * is reported as 'members'.
 */
const AUDIENCES = {
  [AdsVisibility.AllButNetwork]: 'all_without_network',
  [AdsVisibility.OnlyNetwork]: 'only_network',
  [AdsVisibility.Public]: 'members',
};

/**
 * Empty input is settled here: no photos count as 0, and no advantage becomes 'none'. A missing or
 * empty price stays undefined rather than 0, while the text '12.50' becomes the number 12.5 and
 * '0' is still reported as 0.
 */
const adFactsOf = ({ classified: ad, pictures = {} }: Context) => ({
  ad_title: ad.title,
  n_photos: ad.photos?.length ?? 0,
  nb_pictures_in_error: Object.values(pictures).filter(({ error }) => error).length,
  ad_price: ad.price?.price ? Number.parseFloat(ad.price.price) : undefined,
  ad_is_description_filled: !!ad.description,
  ad_description_length: ad.description?.length ?? 0,
  ad_booking_option: ad.isSecureBookingActivated,
  ad_property_type: ad.propertyType,
  ad_visibility: ad.visibility && AUDIENCES[ad.visibility],
  ad_exclusivity: ad.advantage || 'none',
  has_sms_notification_enabled: ad.isSmsNotificationEnabled,
  ad_is_phone_number_filled: !!ad.phoneNumber,
});

function placeFactsOf({ location, zip }: NewClassified): EventProperties {
  if (isGoogleLocation(location)) return { ad_zip: zip };
  // Stops every other kind of location, a missing one included, before `rawInfos` is read. Not
  // even the zip is sent then.
  if (!isQvlLocation(location)) return {};
  const { address, type } = location.rawInfos;
  // The address name is taken for a department only if the place is of type 'administrative'; for
  // a city it is dropped.
  const department = type === 'administrative' ? address?.name : undefined;
  return { ad_country: address?.country, ad_department: department, ad_zip: zip };
}

/**
 * Derived from the function above, so renaming a fact there makes the lists that still use the old
 * name fail to compile.
 */
type Fact = keyof ReturnType<typeof adFactsOf>;

// prettier-ignore
const SUMMARY_FACTS: Fact[] = [
  'has_sms_notification_enabled', 'ad_booking_option', 'n_photos', 'ad_exclusivity', 'ad_is_phone_number_filled',
  'ad_property_type', 'ad_visibility',
];

// prettier-ignore
const EVENTS = [
  ['adDetails', 'viewed', 'ad creation - title photos description viewed', []],
  ['adDetails', 'filled', 'ad creation - title photos description filled', [
    'ad_title', 'n_photos', 'nb_pictures_in_error', 'ad_price', 'ad_is_description_filled', 'ad_description_length',
    'ad_booking_option',
  ]],
  ['adComplementaryMore', 'viewed', 'ad creation - tell us more viewed', []],
  ['adComplementaryMore', 'filled', 'ad creation - tell us more filled', ['ad_property_type']],
  ['adComplementaryVisibility', 'viewed', 'ad creation - location and visibility viewed', []],
  ['adComplementaryVisibility', 'filled', 'ad creation - location and visibility filled', ['ad_visibility', 'ad_exclusivity']],
  ['adContactDetails', 'viewed', 'ad creation - phone number viewed', ['has_sms_notification_enabled']],
  ['adContactDetails', 'filled', 'ad creation - phone number filled', ['has_sms_notification_enabled', 'ad_is_phone_number_filled']],
  ['adOverview', 'viewed', 'ad creation - summary viewed', SUMMARY_FACTS],
  ['adOverview', 'filled', 'ad creation - summary filled', [...SUMMARY_FACTS, 'nb_pictures_in_error', 'ad_is_description_filled']],
] as const;

/** Reports that a step was shown or completed. Never throws; a step without events sends nothing. */
export function trackClassifiedCreationEvent(stepName: string, phase: Phase, context: Context) {
  try {
    const { category, type } = context.classified;
    // Checked before the step is looked up, so an ad lacking either value is logged even for a
    // step without events. The throw ends in the `catch` below and doesn't reach the caller.
    if (!category || !type)
      throw new Error(`classified.category and classified.type cannot be null${JSON.stringify({ category, type })}`);

    // A pair without a row leaves both names undefined and ends the call. An empty list of facts
    // is still truthy, so the rows with `[]` do send their event, with the common properties
    // alone.
    const [, , name, factNames] = EVENTS.find((row) => row[0] === stepName && row[1] === phase) ?? [];
    if (!name || !factNames) return;
    const facts = adFactsOf(context);
    // Spreading `false` adds nothing, so the place facts need no branch of their own.
    trackQvlEvent(name, {
      ad_category: category,
      ad_type: type,
      type_edition: context.editionType,
      ...Object.fromEntries(factNames.map((fact) => [fact, facts[fact]])),
      ...(stepName === 'adComplementaryVisibility' && phase === 'filled' && placeFactsOf(context.classified)),
    });
  } catch (error) {
    logger.error('Error in AnalyticsUtils', error);
  }
}
