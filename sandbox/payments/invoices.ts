import { randomUUID } from 'node:crypto';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { seeded } from '@sandbox/kit/seeded';
import { pricesOf } from './plans';

export interface Invoice {
  id: string;
  profileId: string;
  type: 'invoice' | 'creditNote';
  product: string;
  paidAt: string;
  prices: ReturnType<typeof pricesOf>;
}

export const invoices = seeded<Invoice[]>(() => []);

/** For the pages where a professional pays. `amount` is in hundredths, with tax. */
export const addInvoice = (profileId: string, product: string, amount: number) =>
  invoices.push({
    id: randomUUID(),
    profileId,
    type: 'invoice',
    product,
    paidAt: daysAgo(0),
    prices: pricesOf(amount),
  });
