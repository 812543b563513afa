/** `NavigationActions.back`, for the rooms that lie below navigation. */
export const goBackAction = () => ({ type: 'Navigation/BACK' as const });
