/** Ends a flow of many steps for a reason that its message tells the member. Any other error is a fault of ours. */
export class Refusal extends Error {}
