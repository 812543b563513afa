/** Props for a view whose presses must leave the focus in the field that has it. On a phone they always do. */
export const leavingFocus: object = {};
