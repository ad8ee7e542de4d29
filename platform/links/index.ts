import {Linking} from 'react-native';
import {returnAddress} from '../signInPage';
import type {Links} from './types';

export const links: Links = {
  openURL: async url => void (await Linking.openURL(url)),
  initialURL: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => {
      if (!url.startsWith(returnAddress)) listener(url); // the sign-in itself waits for these
    });
    return () => subscription.remove();
  },
};
