interface Described {
  type: string;
  title: string;
  detail: string;
}

export interface AdvancedApiError extends Described {
  /** `propertyPath` is the field's name in the API, or "global". */
  violations?: { propertyPath: string; title: string; type: string }[];
}

export interface ProServiceApiError extends Described {
  violations: { propertyPath: string; message: string }[];
}

export interface NotificationServiceApiError extends Described {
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

const described = { detail: NoDataError.details, title: NoDataError.name, type: NoDataError.type };

/** The body that stands in for missing data. These are shared: read them, never change them. */
export const emptyDataErrorMessageByApiErrorFormat = {
  AdvancedApiError: described satisfies AdvancedApiError,
  ProServiceApiError: { ...described, violations: [] } satisfies ProServiceApiError,
  NotificationServiceApiError: { ...described, status: 0 } satisfies NotificationServiceApiError,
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
