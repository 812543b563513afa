import { isAndroid } from '@/core/flavour';
import { parseUrl } from '@/core/parseUrl';
import { openAndroidCustomTab, openUrl } from '../outside/browserActions';
import { ownOrigins } from '../ownOrigins';
import { isHttpLink } from './linkKinds';

const hostnameOf = (address = '') => parseUrl(address)?.hostname.toLowerCase();

/** The action that shows a web address outside the application; none for any other scheme. */
export function openInBrowser(link: string) {
  if (!isHttpLink(link)) return undefined;
  // Android gives the addresses of our hosts straight back to us, whatever their port. A tab keeps them.
  const ownHostnames = [...ownOrigins.sites(), ...ownOrigins.accounts()].map(hostnameOf);
  return isAndroid() && ownHostnames.includes(hostnameOf(link) ?? '') ? openAndroidCustomTab(link) : openUrl(link);
}
