import { useState } from 'react';
import { FilterableSelect, type FilterableSelectProps } from '../select/FilterableSelect';
import { getCountries, type CountryEntry } from './countries';
import { countryChoice, toCountryItems, type CountryItem } from './countryChoice';

interface Props extends Partial<FilterableSelectProps<CountryItem>> {
  /** Which countries are offered. It is asked once, when the field first shows. */
  filterData?(entry: CountryEntry): boolean;
}

export function CountrySelect({ filterData = () => true, ...props }: Props) {
  const [items] = useState(() => toCountryItems(getCountries().filter((entry) => filterData(entry))));
  return <FilterableSelect data={items} {...countryChoice('name')} {...props} />;
}
