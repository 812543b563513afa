import { useState } from 'react';
import { FilterableSelect, type FilterableSelectProps } from '../select/FilterableSelect';
import { getCountries } from './countries';
import { countryChoice, toCountryItems, type CountryItem } from './countryChoice';

export function CountryCodeSelect(props: Partial<FilterableSelectProps<CountryItem>>) {
  const [items] = useState(() => toCountryItems(getCountries()));
  return <FilterableSelect data={items} {...countryChoice('code')} {...props} />;
}
