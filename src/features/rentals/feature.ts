import { feature } from '@/core/feature';

export const rentalsFeature = feature({
  screens: {
    RLX_CLASSIFIED_DETAIL: () => import('./RentalDetail/ClassifiedDetailScreen'),
    RLX_EQUIPMENTS_SCREEN: () => import('./Equipments/EquipmentsScreen'),
  },
});
