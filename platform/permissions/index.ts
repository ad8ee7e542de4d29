import {Linking} from 'react-native';

/** The app's page in the system settings, where a refusal can be taken back. */
export const openSystemSettings = () => Linking.openSettings();
