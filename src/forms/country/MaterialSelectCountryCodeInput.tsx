import { useMemo } from 'react';
import { MaterialSelectInput, type MaterialSelectInputProps } from '../select/MaterialSelectInput';
import { getCountries } from './countries';
import { countryChoice, toCountryItems, type CountryItem } from './countryChoice';

/** `data` stands in for the whole table. */
export function MaterialSelectCountryCodeInput({ data, ...props }: Partial<MaterialSelectInputProps<CountryItem>>) {
  const items = useMemo(() => toCountryItems(data ?? getCountries()), [data]);
  return <MaterialSelectInput data={items} {...countryChoice('code')} {...props} />;
}
