/** The sandbox at `origin` under another host name, "link.localhost": to the application, another server. */
export const hostOf = (origin: string, name: string) => `${name}.localhost:${new URL(origin).port}`;
