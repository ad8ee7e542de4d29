import {BackHandler} from 'react-native';

/** Asked after every screen, because it subscribes before the first one. Unanswered presses leave the app. */
export const listenToBackButton = (goBack: () => boolean) => BackHandler.addEventListener('hardwareBackPress', goBack);
