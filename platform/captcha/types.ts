import type {ComponentType} from 'react';

interface CaptchaProps {
  siteKey: string;
  /** The address for which the key was given out. */
  baseUrl: string;
  onVerify(token: string): void;
  onError(): void;
}

/** Asks the reCAPTCHA service, once and unseen, whether a person is at work. */
export type Captcha = ComponentType<CaptchaProps>;
