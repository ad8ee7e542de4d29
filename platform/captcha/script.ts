/** Without a service of its own, a build takes everybody for a person. */
export const DEMO_KEY = 'local';
export const DEMO_TOKEN = 'test-token';

export const scriptUrl = (siteKey: string) =>
  `https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(siteKey)}`;
