/*
 * Feeds the setup guide from SetupGuideController, which keeps the steps outside React. The update
 * event therefore forces a render, and that render reads the items and the progress again.
 * Mounting tracks the visit and runs the entry callback, and each time the screen becomes visible,
 * the completed steps are asked for. A press is tracked and then handed to onTypePress.
 */
import {useEffect, useReducer} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Screens} from '@/constants/Screens';
import {onTypePress} from '@/controllers/SetupGuide/onTypePress';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useIsScreenVisible} from '@/src/app/Components/screens/useIsScreenVisible';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';

const {_LOAD, _TAPPED} = ANALYTICS_EVENT_NAMES;
const {_SETUP_GUIDE: page} = ANALYTICS_PAGES;

export interface SetupGuideData {
  runOnEntry?(): void;
  /** Called instead of closing the screen. */
  runOnExit?(): void;
}

/** The screen renders again whenever a step is completed. */
export function useSetupGuide(componentId: string, {runOnEntry, runOnExit}: SetupGuideData) {
  // The count itself is never used; changing it is what makes React render again.
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);
  const isVisible = useIsScreenVisible(componentId);
  const {close} = useCloseScreen(componentId);
  // As a hook, useSinglePress has to run on every render, even without a runOnExit. The choice
  // between the two ways out is left to the next line.
  const exit = useSinglePress(() => runOnExit?.())();
  const leave = () => void (runOnExit ? exit : close)?.();

  useAppEvent(EVENT.SETUP_GUIDE._UPDATE, renderAgain);
  useNavigationScreen(componentId, {}, leave, id => {
    if (id === Screens.SETUP_GUIDE.SCREEN._CLOSE) leave();
  });
  useOnMount(() => {
    QNAnalyticsController.startScreen('Setup Guide Screen View');
    QNAnalyticsController.newTrackWithProperties(_LOAD, page, {page});
    runOnEntry?.();
    // Ticks the bank step from the company store right away, without waiting for the query below.
    if (CompanyStoreController.isCompletedBankVerification()) {
      SetupGuideController.setItemChecked(SETUP_GUIDE.TASK._CONNECT_BANK);
    }
  });
  // Depends on visibility and not just on mounting, so a step completed on another screen is
  // picked up when the member comes back. Nothing is asked while the screen is hidden.
  useEffect(() => {
    if (isVisible) void tryAndLog('Asking for the steps that are done', SetupGuideController.queryCompletedSteps);
  }, [isVisible]);

  return {
    items: SetupGuideController.getSetupGuideItems(),
    progress: SetupGuideController.getPercentageCompleted(),

    onItemPress(step: string) {
      // Tracked first, so the tap is counted even when opening the step fails.
      QNAnalyticsController.newTrackWithProperties(_TAPPED, 'setup_step', {page, step});
      void tryAndLog(`The step ${step}`, () => onTypePress(step, componentId));
    },
  };
}
