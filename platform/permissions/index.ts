import {Linking} from 'react-native';

/** Members can still grant a permission there that they have denied. */
export const openSystemSettings = () => Linking.openSettings();
