/*
 * Drives the breathing exercise through three steps: waiting for two seconds, breathing until the
 * view reports the end, then the quote. The steps only move forward, and a new visit starts again
 * at waiting.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {quotes} from './quotes';

const MS_UNTIL_BREATHING = 2000;

export function useZenViewController(componentId: string) {
  const [step, setStep] = useState<'waiting' | 'breathing' | 'quote'>('waiting');
  // The initializer runs once per mount, so re-renders keep the same quote. Math.random() stays
  // below 1, which keeps the index in range: with 4 quotes, 0.6 gives floor(2.4) = 2.
  const [quote] = useState(() => quotes[Math.floor(Math.random() * quotes.length)]);

  const close = () => NavigationAdapter.dismissModal(componentId, 'AB31');
  useNavigationScreen(
    componentId,
    {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, eventName: 'zen', pageName: 'Zen Screen View'},
    close,
  );
  // The returned cleanup cancels the delayed step if the screen closes during the wait.
  useOnMount(() => {
    const timer = setTimeout(() => setStep('breathing'), MS_UNTIL_BREATHING);
    return () => clearTimeout(timer);
  });

  return {
    step,
    quote,
    close,
    // Called by Pulse after its last exhale. Closing earlier clears the timer in Pulse, so
    // zen_ended stands for a completed exercise.
    onBreathingEnd() {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'zen_ended', {});
      setStep('quote');
    },
  };
}
