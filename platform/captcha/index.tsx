/*
 * Obtains a reCAPTCHA token in an invisible web view. The page loads the script, runs it and posts
 * the token back as a message; an empty message stands for failure and leads to `onError`. The
 * demo key skips the page and answers on mount.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {WebView} from 'react-native-webview';
import {DEMO_KEY, DEMO_TOKEN, scriptUrl} from './script';
import type {Captcha as Component} from './types';

/**
 * Escaping "<" keeps a key that contains "</script>" from ending the script element early.
 */
const quoted = (text: string) => JSON.stringify(text).replace(/</g, '\\u003c');

const pageFor = (siteKey: string) => `
<script src="${scriptUrl(siteKey)}"></script>
<script>
  const answer = text => window.ReactNativeWebView.postMessage(text);
  if (!window.grecaptcha) answer('');
  else grecaptcha.ready(() =>
    grecaptcha.execute(${quoted(siteKey)}, {action: 'submit'}).then(answer, () => answer(''))
  );
</script>`;

export const Captcha: Component = ({siteKey, baseUrl, onVerify, onError}) => {
  const isDemo = siteKey === DEMO_KEY;
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks for one token, when it mounts
  useEffect(() => {
    if (isDemo) onVerify(DEMO_TOKEN);
  }, []);

  // Returns after the hook, since hooks must run in the same order on every render.
  if (isDemo) return null;
  return (
    <View style={styles.unseen}>
      <WebView
        source={{html: pageFor(siteKey), baseUrl}}
        onError={onError}
        onMessage={({nativeEvent}) => (nativeEvent.data ? onVerify(nativeEvent.data) : onError())}
      />
    </View>
  );
};

const styles = StyleSheet.create({unseen: {width: 1, height: 1, opacity: 0, position: 'absolute'}});
