/*
 * Obtains a reCAPTCHA token in the page itself and renders nothing. On mount, `tokenFor` loads the
 * script, waits until it is ready and then executes it; a failed load or execution ends in
 * `onError`.
 */
import {useEffect} from 'react';
import {DEMO_KEY, DEMO_TOKEN, scriptUrl} from './script';
import type {Captcha as Component} from './types';

interface Recaptcha {
  ready(callback: () => void): void;
  execute(siteKey: string, options: {action: string}): Promise<string>;
}

/**
 * Exists only once the script has run, so `loadScript` must finish before it is used.
 */
declare const grecaptcha: Recaptcha;

function loadScript(address: string) {
  return new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = reject;
    document.head.append(script);
  });
}

async function tokenFor(siteKey: string) {
  if (siteKey === DEMO_KEY) return DEMO_TOKEN;
  await loadScript(scriptUrl(siteKey));
  await new Promise<void>(resolve => grecaptcha.ready(resolve));
  return grecaptcha.execute(siteKey, {action: 'submit'});
}

export const Captcha: Component = ({siteKey, onVerify, onError}) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks for one token, when it mounts
  useEffect(() => {
    // Cleared on unmount, so that a late token or error doesn't reach a parent that has moved on.
    let isWanted = true;
    tokenFor(siteKey).then(
      token => isWanted && onVerify(token),
      () => isWanted && onError(),
    );
    return () => {
      isWanted = false;
    };
  }, []);
  return null;
};
