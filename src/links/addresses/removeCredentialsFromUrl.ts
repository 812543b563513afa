export const removeCredentialsFromUrl = (url: string) => url.replace(/^([a-z][a-z\d+.-]*:\/\/)[^/\\?#]*@/i, '$1');
