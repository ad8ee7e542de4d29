import {LogBox} from 'react-native';

/** The debug build's own box over the screen. */
export const disableLogBox = () => LogBox.ignoreAllLogs();
