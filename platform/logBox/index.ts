import {LogBox} from 'react-native';

/** Hides the box with warnings that debug builds show over the screen. */
export const disableLogBox = () => LogBox.ignoreAllLogs();
