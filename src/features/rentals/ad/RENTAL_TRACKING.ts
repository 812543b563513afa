import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';

/** What events say of any holiday rental. */
export const RENTAL_TRACKING = { ad_category: CategoryEnum.VACATIONS_RENTALS, ad_type: ClassifiedsTypes.OFFERS_TYPE };
