import type { Problem } from '@/core/ApiResponse';

/** A worker's exception, for a slice that keeps the body of a failure. */
export const thrownProblem = ({ name, message }: Error): Problem => ({ type: 'error', title: name, detail: message });
