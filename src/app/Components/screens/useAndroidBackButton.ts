import {useEffect} from 'react';
import {BackHandler} from 'react-native';

/** The newest subscriber is asked first; the first to answer true has handled the press. */
export function useAndroidBackButton(handler: () => boolean, dependencies: unknown[] = []) {
  useEffect(
    () => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
      return () => subscription.remove();
    },
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to subscribe anew
    dependencies,
  );
}
