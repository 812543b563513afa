import { useState } from 'react';
import { MaterialSelectInput, type MaterialSelectInputProps } from '../select/MaterialSelectInput';
import { getCountries } from './countries';
import { countryChoice, toCountryItems, type CountryItem } from './countryChoice';

/** `data` stands in for the whole table. It is read once, when the field first shows. */
export function MaterialSelectCountryInput({ data, ...props }: Partial<MaterialSelectInputProps<CountryItem>>) {
  const [items] = useState(() => toCountryItems(data ?? getCountries()));
  return <MaterialSelectInput data={items} {...countryChoice('name')} {...props} />;
}
