/** What tells an image view to drop what it shows and start again. */
export const imageRecyclingKey = (picture: string | undefined, _placeholder: string | undefined) => picture;
