/** What a developer asks of one start of the application. A phone has no place to say it. */
export const getLaunchOption = (_name: string): string | undefined => undefined;
