import {BackHandler} from 'react-native';

/** Unanswered presses leave the app. */
export const startBackButton = () => BackHandler;
