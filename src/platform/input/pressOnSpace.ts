/** The props that let the space bar press a switch or a check box. A phone does that by itself. */
export const pressOnSpace: object = {};
