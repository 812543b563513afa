interface DescribedProblem {
  type: string;
  title: string;
  detail: string;
}

export interface AdvancedApiError extends DescribedProblem {
  /** `propertyPath` is the field's name in the API, or "global". */
  violations?: { propertyPath: string; title: string; type: string }[];
}

export interface ProServiceApiError extends DescribedProblem {
  violations: { propertyPath: string; message: string }[];
}

export interface NotificationServiceApiError extends DescribedProblem {
  status: number;
}

/** The format of the older endpoints. */
export interface ApiError {
  code: number;
  duration: number;
  format: string;
  message: string;
  message_key: string;
  request: unknown[];
  response: unknown[];
  success: boolean;
}

export const NoDataError = {
  details: 'The server returns a response with HTTP code 200 but no data',
  name: 'EMPTY_DATA',
  type: 'CLIENT_ERROR',
} as const;

const emptyBody = { detail: NoDataError.details, title: NoDataError.name, type: NoDataError.type };

/** The body that stands in for missing data. These are shared: read them, never change them. */
export const emptyDataErrorMessageByApiErrorFormat = {
  AdvancedApiError: emptyBody satisfies AdvancedApiError,
  ProServiceApiError: { ...emptyBody, violations: [] } satisfies ProServiceApiError,
  NotificationServiceApiError: { ...emptyBody, status: 0 } satisfies NotificationServiceApiError,
  ApiError: {
    code: 0,
    duration: 0,
    format: '',
    message: NoDataError.details,
    message_key: '',
    request: [],
    response: [],
    success: false,
  } satisfies ApiError,
};

export type ProblemFormat = keyof typeof emptyDataErrorMessageByApiErrorFormat;
