/*
 * Turns off React Native's on-screen log messages when called.
 */
import {LogBox} from 'react-native';

export const disableLogBox = () => LogBox.ignoreAllLogs();
