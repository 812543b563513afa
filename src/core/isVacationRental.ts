/** Such an ad has detail screens of its own, so navigation asks this too. Takes an ad of either shape. */
export const isVacationRental = (ad?: { category?: string | null; type?: string | null } | null) =>
  ad?.category === 'vacations__rentals' && ad.type === 'offering';
