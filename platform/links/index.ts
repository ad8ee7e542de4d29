/*
 * Connects the app's links to React Native's `Linking`, holding back sign-in redirects from
 * subscribers.
 */
import {Linking} from 'react-native';
import {redirectUrl} from '../oauth';
import type {Links} from './types';

export const links: Links = {
  // `void` drops the result of `Linking`, while a failure still rejects.
  openURL: async url => void (await Linking.openURL(url)),
  initialURL: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => {
      if (!url.startsWith(redirectUrl)) listener(url); // these belong to the sign-in, which receives them itself
    });
    return () => subscription.remove();
  },
};
