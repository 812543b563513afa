// The id of an identity flow is as good as a code while the flow is open.
const SECRET_NAME = /code|token|password|secret|^flow$/i;
const MASK = '***';

/** The values as JSON, without the secrets among them, at any depth. */
export const maskedJson = (values: object) =>
  JSON.stringify(values, (name, value) => (value !== undefined && SECRET_NAME.test(name) ? MASK : value));

/** Some calls write their query into the path. */
export const maskedUrl = (url: string) =>
  url.replace(/([?&])([^=&]+)=[^&]*/g, (pair, mark, name) =>
    SECRET_NAME.test(name) ? `${mark}${name}=${MASK}` : pair,
  );
