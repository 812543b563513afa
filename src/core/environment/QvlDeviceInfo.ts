import { v4 as uuid } from 'uuid';
import { device } from '@/platform/device/device';
import { isInternalFlavor } from '../flavour';

let standInId: string | undefined;

/** The id may lie in a store that is locked or full. No request and no logout may fail for that. */
function deviceId() {
  try {
    return device.getUniqueId();
  } catch {
    return (standInId ??= uuid());
  }
}

const defaultDeviceId = () => `${deviceId()}${isInternalFlavor() ? '-internal' : ''}`;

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
  /** Not a hook. */
  useDefaultDeviceId() {
    chosenId = defaultDeviceId();
  },
};
