import { feature } from '@/core/feature';

export const rentalsFeature = feature({
  screens: {
    RLX_CLASSIFIED_DETAIL: () => import('./RentalDetail/ClassifiedDetailScreen'),
    RLX_EQUIPMENTS_SCREEN: () => import('./Equipments/EquipmentsScreen'),
    RLX_OWNER_CLASSIFIED_DETAIL: () => import('./OwnerDetail/OwnerClassifiedDetailScreen'),
    BOOKING_CREATION_FLOW: () => import('./BookingCreation/StepScreen'),
  },
  hosts: { BOOKING_CREATION_FLOW: () => import('./BookingCreation/BookingCreationFlow') },
});
