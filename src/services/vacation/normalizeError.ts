import type { ApiResponse, Problem } from '@/core/ApiResponse';

export interface VacationProblem {
  detail: string;
  title?: string;
  /** The status that the body names. */
  type?: number | 'Unknown';
}

/** A failure of the vacation service in the shape of the platform's. */
export function normalizeError({ data }: Pick<ApiResponse, 'data'>): VacationProblem {
  if (!data) return { detail: '', title: 'Unknown error caught', type: 'Unknown' };
  const { detail, title, status } = data as Problem;
  return { detail: detail ?? '', title, type: status };
}
