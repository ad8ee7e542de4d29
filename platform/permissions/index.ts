import {Linking} from 'react-native';

/** Opens the app's page in the system settings, where members can still grant a permission that they have denied. */
export const openSystemSettings = () => Linking.openSettings();
