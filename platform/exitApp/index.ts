/*
 * Leaves the app through React Native's `BackHandler`, which has no effect on iOS.
 */
import {BackHandler} from 'react-native';

export const exitApp = () => BackHandler.exitApp();
