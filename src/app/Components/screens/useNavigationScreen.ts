import {useEffect} from 'react';
import {Navigation} from '@/navigation/Navigation';
import type {ScreenAnalytics} from './ScreenAnalytics';
import {useModalScreen} from './useModalScreen';

/**
 * `useModalScreen` for a screen with top bar buttons. A press calls the callback of the latest render, unless
 * `dependencies` are given.
 */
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
