import { device } from '@/platform/device/device';
import { isInternalFlavor } from '../flavour';

const defaultDeviceId = () => `${device.getUniqueId()}${isInternalFlavor() ? '-internal' : ''}`;

let idAtStart: string | undefined;
let chosenId: string | undefined;

/** The name under which the service knows this device. */
export const QvlDeviceInfo = {
  getUniqueDeviceId: () => chosenId ?? (idAtStart ??= defaultDeviceId()),
  /** An id that was set or reset on purpose: the platform client sends it with every request, session or not. */
  getChosenDeviceId: () => chosenId,
  setCustomDeviceId(id: string) {
    chosenId = id;
  },
  useDefaultDeviceId() {
    chosenId = defaultDeviceId();
  },
};
