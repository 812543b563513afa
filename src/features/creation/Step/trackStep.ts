import { storeAccess } from '@/core/storeAccess';
import { ClassifiedCreationSelectors } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedCreationPicturesSelectors } from '../pictures/uploads/ClassifiedCreationPicturesSlice';
import type { AdCreationStep } from '../schemas/AdCreationStep';
import { trackClassifiedCreationEvent } from '../schemas/trackClassifiedCreationEvent';

/** With the ad and its pictures as they are at this moment. */
export function trackStep(stepName: AdCreationStep['stepName'], phase: 'viewed' | 'filled', isCreation = true) {
  if (!stepName) return;
  const state = storeAccess.getState();
  trackClassifiedCreationEvent(stepName, phase, {
    classified: ClassifiedCreationSelectors.item(state),
    editionType: isCreation ? 'creation' : 'update',
    pictures: ClassifiedCreationPicturesSelectors.pictures(state),
  });
}
