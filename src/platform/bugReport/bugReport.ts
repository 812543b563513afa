import { TurboModuleRegistry } from 'react-native';

type Kit = typeof import('@shakebugs/react-native-shake');

export interface FeedbackType {
  title: string;
  /** Attached to every report of this kind. */
  tag: string;
}

interface ReportForm {
  isInspectorEnabled: boolean;
  feedbackTypes: readonly FeedbackType[];
  email: string;
}

/** A public build holds neither half of the kit (`react-native.config.js`, `metro.config.js`). */
function withKit(action: (kit: Kit) => void) {
  // Without its native half the kit throws at import, and Metro reports that as fatal before any `catch` sees it.
  if (TurboModuleRegistry.get('Shake')) action(require('@shakebugs/react-native-shake'));
}

const form: ReportForm = { isInspectorEnabled: true, feedbackTypes: [], email: '' };

/** To the kit these settings are parts of one form, which it only takes whole. */
function changeForm(change: Partial<ReportForm>) {
  const { isInspectorEnabled, feedbackTypes, email } = Object.assign(form, change);
  withKit((kit) => {
    const kinds = feedbackTypes.map(({ title, tag }) => new kit.ShakePickerItem(tag, title, null, tag));
    kit.default.setShakeForm(
      new kit.ShakeForm([
        new kit.ShakeTitle('description', 'Description', '', true),
        new kit.ShakePicker('feedbackType', 'Type de retour', kinds),
        new kit.ShakeEmail('email', 'E-mail', email),
        ...(isInspectorEnabled ? [new kit.ShakeInspectButton()] : []),
        new kit.ShakeAttachments(),
      ]),
    );
  });
}

/** The tool through which staff report bugs and suggestions. For internal builds only. */
export const bugReport = {
  setOpensOnShake: (isEnabled: boolean) => withKit((kit) => kit.default.setInvokeShakeOnShakeDeviceEvent(isEnabled)),
  setInspectorEnabled: (isInspectorEnabled: boolean) => changeForm({ isInspectorEnabled }),
  setFeedbackTypes: (feedbackTypes: readonly FeedbackType[]) => changeForm({ feedbackTypes }),
  setMetadata(name: string, value: string | undefined) {
    // The kit would write the word "undefined".
    if (value) withKit((kit) => kit.default.setMetadata(name, value));
  },
  /** This version of the kit knows an application by its secret alone, and its native half can't do without one. */
  start(_clientId: string | undefined, clientSecret: string | undefined) {
    if (clientSecret) withKit((kit) => void kit.default.start(clientSecret));
  },
  /** Fills the form's e-mail field, and files the reports under that address. */
  setReporter(email: string) {
    changeForm({ email });
    withKit((kit) => kit.default.registerUser(email));
  },
};
