/*
 * Declares the calls that create, list and update price alerts; an update sends only the price,
 * its uuid being in the path.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body } from '../../catalogue/payloads';

export const priceAlertEndpoints = endpoints({
  createPriceAlert: ['POST v2/price_alerts', 'AdvancedApiError', body<{ classified: string; price: number }>()],
  listPriceAlert: ['GET v2/price_alerts?classified={classified}', 'AdvancedApiError'],
  updatePriceAlert: ['PUT v2/price_alerts/{uuid}', 'AdvancedApiError', body<{ price: number }>({ only: ['price'] })],
});
