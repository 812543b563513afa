import { getLaunchUrl } from '@/platform/links/incomingUrls';

let held: string | undefined;

/** The one link from the system that is being opened, or that waits for a sign-in or the end of the onboarding. */
export const initialDeeplinkUrl = {
  async readLaunchLink() {
    held = (await getLaunchUrl()) || held;
  },
  /** A link that is held already stays. */
  setInitialUrl(link: string) {
    held ??= link;
  },
  getInitialUrl: () => held,
  /** Forgets this link, and no other that may be waiting. */
  clear(link = held) {
    if (held === link) held = undefined;
  },
};
