let lastType: string | null = null;

/** The type of the last action that changed the navigation state: a screen that regains focus can tell a back by it. */
export const getNavigationType = () => lastType;

export function setNavigationType(type: string) {
  lastType = type;
}
