import type {ComponentType} from 'react';

interface CaptchaProps {
  siteKey: string;
  /** The URL for which the site key was issued. */
  baseUrl: string;
  onVerify(token: string): void;
  onError(): void;
}

/** Asks the reCAPTCHA service once, without showing anything, whether the visitor is a human. */
export type Captcha = ComponentType<CaptchaProps>;
