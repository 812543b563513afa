/*
 * Checks how the service's older form of an ad becomes the record of lists and cards. A table
 * pairs some served fields with the part of the record they must produce, and a separate test
 * makes sure that an anonymous ad shows no picture of its owner. Each case goes through `read`,
 * which supplies the two keys that an ad must have.
 */
import type { ClassifiedResponse } from './Classified';
import { normalizeClassified } from './normalizeClassified';

const read = (fields: Partial<ClassifiedResponse>) => normalizeClassified({ uuid: 'u', slug: 's', ...fields });
const image = (id: number) => ({ id, original: `${id}.jpg`, thumb: '', mini: '' });

// A count of 0 beside two images gives 2, while a count of 5 beside one image is kept. `ownerType`
// is filled from `owner_type` alone, so a served `ownerType` is wiped. A null extra field turns
// into an empty object and keeps its place in the list.
test.each<[Partial<ClassifiedResponse>, object]>([
  [{}, { extraFields: [], isTenantPackActive: false, user: undefined, rentalProposal: undefined }],
  [
    { images: [image(1), image(2)], nbImages: 0 },
    { nbImages: 2, thumbnail: '1.jpg' },
  ],
  [
    { images: [image(1)], nbImages: 5, imageUrl: 'main.jpg' },
    { nbImages: 5, thumbnail: 'main.jpg' },
  ],
  [
    { favorite: true, owner_type: 'PRO', profileId: 'p', advantage: null, status: 'Annonce en doublon' },
    {
      favorite: true,
      isStarred: true,
      ownerType: 'PRO',
      proProfileId: 'p',
      advantage: 'none',
      status: 'Annonce en doublon',
    },
  ],
  [{ ownerType: 'pro' } as never, { ownerType: undefined }],
  [
    { attributes: { isInvestorEligible: true, furnished: true } },
    { isInvestorEligible: true, attributes: { isFurnished: true } },
  ],
  [
    { extraFields: [{ id: 'size', value: 38, value_text: 'Taille 38' }, null] },
    { extraFields: [{ id: 'size', value: 38, valueText: 'Taille 38' }, {}] },
  ],
  [
    {
      adRentalProposal: {
        notEnoughReferrersMessage: 'Trois parrains',
        workflowStep: { steps: ['Visite'], current: 0 },
      },
    },
    {
      rentalProposal: {
        notEnoughReferrersMessage: 'Trois parrains',
        workflowSteps: ['Visite'],
        workflowCurrentStep: 0,
      },
    },
  ],
])('%j gives %j', (wire, held) => {
  expect(read(wire)).toMatchObject(held);
});

test('an anonymous ad carries no picture of its author', () => {
  // Frozen because the pictures must be blanked on a copy: writing to the owner that was passed in
  // would throw.
  const owner = Object.freeze({ firstName: 'Hugo', picture: 'hugo.jpg', face: 'hugo.jpg' });
  expect(read({ owner }).user).toMatchObject(owner);
  const anonymous = read({ owner, anonymous: true });
  expect(anonymous.user?.firstName).toBe('Hugo');
  // Searches the whole record as text, since the picture could remain under `owner` as well as
  // under `user`.
  expect(JSON.stringify(anonymous)).not.toContain('hugo.jpg');
});
