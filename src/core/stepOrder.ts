/** The order of a flow's steps. What a step is (a route, a tab, local state) is the flow's affair. */
export function stepOrder<const Name extends string>(names: readonly Name[]) {
  const indexOf = (name: Name) => names.indexOf(name);
  return {
    count: names.length,
    indexOf,
    next: (name: Name): Name | undefined => (names.includes(name) ? names[indexOf(name) + 1] : undefined),
    previous: (name: Name): Name | undefined => names[indexOf(name) - 1],
    remaining: (name: Name) => names.length - 1 - indexOf(name),
    isLast: (name: Name) => names.at(-1) === name,
    isDone: (name: Name, current: Name) => names.includes(name) && indexOf(name) < indexOf(current),
  };
}
