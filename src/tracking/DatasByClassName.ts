import { DatasByEventName } from './DatasByEventName';
import type { EventName, EventRecord } from './EventTypes';

const irregularClassNames: Partial<Record<EventName | 'null', string>> = {
  'ad b2b - information requested': 'AdB2BInformationRequestedEvent',
  'classified - advertising_banner': 'AdAdvertisingClickedEvent',
  'search - ad search page viewed': 'SearchPageLoadEvent',
  'security - ato suspected': 'ATOSuspectedEvent',
  null: 'EmailProviderEvent',
};

function classNameOf(name: EventName | 'null') {
  const words = name.match(/[a-z\d]+/gi) ?? [];
  return irregularClassNames[name] ?? `${words.map((word) => word[0].toUpperCase() + word.slice(1)).join('')}Event`;
}

/** The same records by class name, such as `AdAddedToFavoritesEvent`. */
export const DatasByClassName: Partial<Record<string, EventRecord>> = Object.fromEntries(
  Object.values(DatasByEventName).map((record) => [classNameOf(record.name ?? 'null'), record]),
);

/** @public */
export const EventDatas = DatasByClassName;
