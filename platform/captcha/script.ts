/** The site key of builds without a reCAPTCHA account: they accept every visitor. */
export const DEMO_KEY = 'local';
export const DEMO_TOKEN = 'test-token';

export const scriptUrl = (siteKey: string) =>
  `https://www.google.com/recaptcha/api.js?render=${encodeURIComponent(siteKey)}`;
