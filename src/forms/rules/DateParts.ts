/** A date as typed into three boxes. */
export interface DateParts {
  day: string;
  month: string;
  year: string;
}

/** The midnight that starts the typed day, or nothing when there is no such day. The year is taken as written. */
export function readDateParts({ day, month, year }: Partial<DateParts>) {
  if (!/^\d\d?\/\d\d?\/\d{1,4}$/.test(`${day}/${month}/${year}`)) return undefined;
  const date = new Date(2000, 0, 1);
  // Unlike the constructor, this doesn't move the years below 100 into the 1900s.
  date.setFullYear(Number(year), Number(month) - 1, Number(day));
  return date.getMonth() === Number(month) - 1 && date.getDate() === Number(day) ? date : undefined;
}

/** The same, where a year of two digits stands for 1969 to 2068. */
export function readDatePartsWithShortYear({ day, month, year = '' }: Partial<DateParts>) {
  const century = year.length !== 2 ? '' : Number(year) >= 69 ? '19' : '20';
  return readDateParts({ day, month, year: century + year });
}

/** The day as it is written, without leading zeros: as a point in time, it would be the day before west of Greenwich. */
export function toDateParts(isoDay?: string): DateParts | undefined {
  const [, year, month, day] = /^(\d{4})-0?(\d\d?)-0?(\d\d?)/.exec(isoDay ?? '') ?? [];
  return year ? { day, month, year } : undefined;
}
