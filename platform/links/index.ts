import {Linking} from 'react-native';
import type {Links} from './types';

export const links: Links = {
  openURL: async url => void (await Linking.openURL(url)),
  initialURL: () => Linking.getInitialURL(),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url));
    return () => subscription.remove();
  },
};
