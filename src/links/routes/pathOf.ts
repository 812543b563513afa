/** The path of an address, still encoded. An address without scheme and host is a path already. */
export function pathOf(address: string | undefined) {
  try {
    return address ? new URL(address, 'https://host.invalid').pathname : undefined;
  } catch {
    return undefined;
  }
}
