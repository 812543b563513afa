// `btoa` and `atob` only know bytes: texts go through UTF-8, or an accent in a password would throw.

export const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

export const fromBase64 = (base64: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)));
