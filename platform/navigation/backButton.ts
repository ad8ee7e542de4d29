import {BackHandler} from 'react-native';

/** Android itself leaves the app after a press that no listener has handled. */
export const startBackButton = () => BackHandler;
