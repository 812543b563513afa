/** Selectors that each give the field of their own name. */
export const fieldsOf =
  <State extends object>() =>
  <Name extends keyof State>(...names: Name[]) =>
    Object.fromEntries(names.map((name) => [name, (state: State) => state[name]])) as {
      [One in Name]-?: (state: State) => State[One];
    };
