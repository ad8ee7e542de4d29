/*
 * Keeps the step of the invoice tour and runs its closing sequence. `close` starts with the sheet,
 * and `onClosed` then fades the page, tracks the dismissal and removes the overlay.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {useAndroidBackButton} from '@/src/app/Components/screens/useAndroidBackButton';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PAGES} from './pages';

/**
 * Equals the duration of the page's fade-out; a shorter wait would cut the animation off.
 */
const MS_TO_LEAVE = 500;

const track = (kind: string, properties: object) =>
  QNAnalyticsController.newTrackWithProperties(kind, 'invoice_tour', {
    page: ANALYTICS_PAGES.INVOICE._TOUR,
    ...properties,
  });

export function useInvoiceTourViewController(componentId: string, isFromMenu: boolean) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const [step, setStep] = useState(0);
  const [isLeaving, setLeaving] = useState(false);
  const isLast = step === PAGES.length - 1;

  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD, {source: isFromMenu ? 'smaf_menu' : 'first_time'}));
  useAndroidBackButton(() => {
    // Back closes the tour on the first and last pages and otherwise goes one page back.
    if (step === 0 || isLast) close();
    else setStep(step - 1);
    return true;
  }, [step]);

  return {
    actionSheetRef,
    step,
    isLast,
    isLeaving,
    closeTour: close,
    // Has no upper limit of its own: the sheet replaces NEXT on the last page.
    onNext: () => setStep(step + 1),
    onBack: () => setStep(step - 1),
    async onClosed() {
      if (isLeaving) return;
      setLeaving(true);
      await wait(MS_TO_LEAVE);
      // Reported from 1, so leaving on the third page sends 3.
      track(ANALYTICS_EVENT_NAMES._DISMISS, {step: step + 1});
      NavigationAdapter.dismissOverlay(componentId);
    },
  };
}
