import { getLaunchUrl } from '@/platform/links/incomingUrls';

let waitingLink: string | undefined;

/** The one link from the system that is being opened, or that waits for a sign-in or the end of the onboarding. */
export const initialDeeplinkUrl = {
  async readLaunchLink() {
    waitingLink = (await getLaunchUrl()) || waitingLink;
  },
  /** A link that is held already stays. */
  setInitialUrl(link: string) {
    waitingLink ??= link;
  },
  getInitialUrl: () => waitingLink,
  /** Forgets this link, and no other that may be waiting. */
  clear(link = waitingLink) {
    if (waitingLink === link) waitingLink = undefined;
  },
};
