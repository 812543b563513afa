/** How many sponsors a newcomer needs to become a member. */
export const NB_MINIMUM_SPONSORS = 3;
