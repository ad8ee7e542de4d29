import {useEffect} from 'react';
import {BackHandler} from 'react-native';

/** The handler that was added last is called first. If it returns false, the one before it is called. */
export function useAndroidBackButton(handler: () => boolean, dependencies: unknown[] = []) {
  useEffect(
    () => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
      return () => subscription.remove();
    },
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe again
    dependencies,
  );
}
