let current = '';

/** Where the sandbox listens. Known before any module loads, so seeds may use it. */
export const origin = () => current;

export function setOrigin(address: string) {
  current = address;
}
