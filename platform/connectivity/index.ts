/*
 * Reports the phone's connection through expo-network, once or on each change, with both paths
 * going through `typeOf`.
 */
import * as Network from 'expo-network';
import type {ConnectionType, Connectivity} from './types';

const typeOf = ({isConnected, type}: Network.NetworkState): ConnectionType => {
  // An undefined `isConnected` isn't taken as offline. Whatever else isn't cellular counts as
  // wifi.
  if (isConnected === false) return 'none';
  return type === Network.NetworkStateType.CELLULAR ? 'cellular' : 'wifi';
};

export const connectivity: Connectivity = {
  current: async () => typeOf(await Network.getNetworkStateAsync()),
  subscribe(listener) {
    const subscription = Network.addNetworkStateListener(state => listener(typeOf(state)));
    return () => subscription.remove();
  },
};
