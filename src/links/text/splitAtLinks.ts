const REST = '[^\\s<>"«»]';
const EXPLICIT_ADDRESS = `(?:https?://|www\\.)[a-z\\d]${REST}*`;
// Members leave out the blank after a full stop: without "www.", only the endings that are no words make an address.
const BARE_ADDRESS = `(?:[a-z\\d][a-z\\d-]*\\.)+(?:com|fr|org|be|ch|io)(?![\\wÀ-ÿ@-]|\\.\\w)(?:/${REST}*)?`;
// Neither the end of a word nor that of an e-mail address.
const ADDRESS = new RegExp(`(^|[^\\wÀ-ÿ@./-])(${EXPLICIT_ADDRESS}|${BARE_ADDRESS})`, 'gi');

/** What follows an address in a sentence is not part of it, but a bracket that it opened is. */
function withoutPunctuation(address: string) {
  let end = address.length;
  const ending = address.includes('(') ? /[.,;:!?…'’\]]/ : /[.,;:!?…'’\])]/;
  while (ending.test(address[end - 1])) end--;
  return address.slice(0, end);
}

/** A text in its runs, of which the web addresses have a `url`. */
export function splitAtLinks(text: string) {
  const runs: { text: string; url?: string }[] = [];
  let position = 0;
  for (const { 1: before, 2: found, index } of text.matchAll(ADDRESS)) {
    const start = index + before.length;
    const address = withoutPunctuation(found);
    // Keyboards capitalise a first word, and Android knows no "Https".
    const url = /^https?:/i.test(address)
      ? address.replace(/^\w+/, (scheme) => scheme.toLowerCase())
      : `https://${address}`;
    runs.push({ text: text.slice(position, start) }, { text: address, url });
    position = start + address.length;
  }
  return [...runs, { text: text.slice(position) }].filter((run) => run.text);
}
