/** An invoice or a credit note of a professional profile. */
export interface Invoice {
  id: string;
  /** Only "invoice" and "creditNote" have words. */
  type: string;
  product: string;
  paidAt: string;
  /** In hundredths. The one of type "vat" is what was paid. */
  prices?: { type: string; amount: number }[];
  /** The document's path on the site. */
  url: string;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getInvoices: Invoice[];
  }
}

export const isKnownType = ({ type }: Invoice) => type === 'invoice' || type === 'creditNote';

export const normalizeInvoiceResponseList = (invoices: Invoice[]) => invoices.map((invoice) => ({ ...invoice }));
