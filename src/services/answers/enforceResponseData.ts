import type { ApiResponse } from '@/core/ApiResponse';
import { emptyDataErrorMessageByApiErrorFormat, NoDataError, type ProblemFormat } from './problemFormats';

type Operation<Args extends unknown[], Data> = (...args: Args) => Promise<ApiResponse<Data>>;

/** Turns an answer without data, failed or not, into a failure of the endpoint's format: workers always find a body. */
export const enforceResponseData =
  <Args extends unknown[], Data>(call: Operation<Args, Data>, format: ProblemFormat): Operation<Args, Data> =>
  async (...args) => {
    const response = await call(...args);
    if (response.data) return response;
    return {
      ok: false,
      // A bare 404 still says that the thing is gone.
      status: response.ok ? 0 : response.status,
      // Only a real 4xx is a refusal, which may end the member's session. An empty 200 is an outage, like a bare 503.
      problem: response.problem ?? 'SERVER_ERROR',
      data: emptyDataErrorMessageByApiErrorFormat[format],
      duration: response.duration,
      originalError: { name: NoDataError.name, message: NoDataError.details },
    };
  };

/** The same test for flows of many steps, which one exception ends. A failure that has data comes through. @public */
export const enforceResponseDataAsException =
  <Args extends unknown[], Data>(call: Operation<Args, Data>): Operation<Args, Data> =>
  async (...args) => {
    const response = await call(...args);
    if (!response.data) throw new Error(NoDataError.details);
    return response;
  };
