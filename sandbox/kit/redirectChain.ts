/** A link on the first origin that is redirected over each of the others, and then to `last`. */
export const redirectChain = (origins: string[], last: string) =>
  origins.reduceRight((to, origin) => `${origin}/go?to=${encodeURIComponent(to)}`, last);
