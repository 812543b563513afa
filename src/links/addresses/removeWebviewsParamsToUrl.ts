import { joinAtQuery, splitAtQuery } from './query';

/** The address for a real browser. The other parameters keep their order and their text. */
export function removeWebviewsParamsToUrl(url: string) {
  const parts = splitAtQuery(url);
  const keptPairs = parts.query.split('&').filter((pair) => !/^(webview|appversion|origin)=/.test(pair));
  return joinAtQuery({ ...parts, query: keptPairs.join('&') });
}
