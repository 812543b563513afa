/**
 * What is typed or pasted in either language, "1 250,50" or "1,250.50", as a program reads it: "1250.50". A comma or a
 * point before three figures parts thousands: nobody asks for thousandths.
 */
export const toPlainNumber = (text: string) =>
  text
    .replace(/\s/g, '')
    .replace(/[.,](?=\d{3}(?!\d))/g, '')
    .replace(',', '.');
