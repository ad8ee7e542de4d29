import {useEffect} from 'react';
import {Navigation} from '@/navigation/Navigation';
import type {ScreenAnalytics} from './ScreenAnalytics';
import {useModalScreen} from './useModalScreen';

/** `useModalScreen` with top bar buttons. They call the latest callback, unless `dependencies` are given. */
export function useNavigationScreen(
  componentId: string,
  analytics: ScreenAnalytics = {},
  onBack?: () => void,
  onNavigationButtonPressed?: (buttonId: string) => void,
  dependencies?: unknown[],
): [dismiss: () => void] {
  const [dismiss] = useModalScreen(componentId, analytics, onBack);

  useEffect(
    () =>
      Navigation.events().subscribe('buttonPressed', event => {
        if (event.componentId === componentId) onNavigationButtonPressed?.(event.buttonId);
      }),
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe again
    dependencies,
  );
  return [dismiss];
}
