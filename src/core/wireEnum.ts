type Values = Record<string, string>;

/** Reads a text as one of the values, else as `otherwise`: for enumerations that are written as they are held. */
export const oneOf =
  <Enum extends Values, Other = undefined>(values: Enum, otherwise?: Other) =>
  (text: unknown) =>
    (Object.values(values).find((value) => value === text) ?? otherwise) as Enum[keyof Enum] | Other;

/** Both directions of an enumeration that the service writes otherwise: application value to wire value. */
export const twoForms = <App extends string, Wire, NoApp = undefined, NoWire = undefined>(
  wireOf: Record<App, Wire>,
  otherwise: { app?: NoApp; wire?: NoWire } = {},
) => ({
  normalize: (wire: unknown) =>
    ((Object.keys(wireOf) as App[]).find((app) => wireOf[app] === wire) ?? otherwise.app) as App | NoApp,
  toResponse: (app: unknown) =>
    (Object.hasOwn(wireOf, app as App) ? wireOf[app as App] : otherwise.wire) as Wire | NoWire,
});

/** Choices for an input, labelled in the current language each time they are asked for. */
export const optionsOf = <Value extends string>(
  values: Record<string, Value> | Value[],
  labelOf: (value: Value) => string,
) =>
  Object.values(values).map((value) => ({
    value,
    get label() {
      return labelOf(value);
    },
  }));

export const byValue = <Option extends { value: string }>(options: readonly Option[]) =>
  Object.fromEntries(options.map((option) => [option.value, option])) as Record<Option['value'], Option>;
