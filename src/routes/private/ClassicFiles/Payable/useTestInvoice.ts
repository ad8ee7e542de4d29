/*
 * Supplies the screen name, page name and button for trying out an invoice, or `undefined` if the
 * screen wasn't opened by the onboarding route. The button starts the request and then leaves the
 * screen without waiting for it.
 */
import {useState} from 'react';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {GENERIC_ERROR} from '@/controllers/ClassicFiles/fileDetails';
import type {FileScreenData} from '@/controllers/ClassicFiles/openFile';
import {SetupGuideController} from '@/controllers/SetupGuide/SetupGuideController';
import {ABVariantPicker} from '@/core/ABVariantPicker';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {notifyFailure} from '@/model/controllers/notifyFailure';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {PrivateRoutes} from '@/navigation/RouteNames';

const TEST = 'ab.testing.onboarding.send.an.invoice';
/**
 * The test variant is the index into this list, and its length is the number of variants asked
 * for.
 */
const LABELS = ['SEND INVOICE TO MYSELF', 'SEND TEST INVOICE'];
const PAGE = 'onboarding_invoice_recap';

/** A new member tries an invoice out by sending it to themselves. */
export function useTestInvoice(componentId: string, {extraParams, type}: FileScreenData) {
  // Chosen once per mount, so the label and the tracked variant agree. The hook stays above the
  // early return because React needs the same hooks on each render.
  const [abTest] = useState(() => ABVariantPicker.getTestVariant(TEST, LABELS.length));
  if (extraParams?.screenName !== PrivateRoutes.InvoiceOnboardingRecap) return undefined;

  const {isOnboarding, onOnboardingDone} = extraParams;

  async function send(fileId: string) {
    try {
      await WorkspaceController.sendFileEmailPreview(fileId);
      // Reached only if the request succeeded; a failure is logged and shown to the member
      // instead.
      SetupGuideController.onFileSent();
    } catch (error) {
      Log.log('The test invoice was not sent', error);
      notifyFailure(error, GENERIC_ERROR);
    }
  }

  return {
    screenName: `Invoice Onboarding Recap Screen View ${abTest}`,
    page: PAGE,
    button: (file: {id: string}, close?: () => void) => ({
      text: LABELS[abTest],
      onPress() {
        const action = ANALYTICS_EVENT_NAMES._ACTION;
        QNAnalyticsController.newTrackWithProperties(action, 'send_to_myself', {abTest, page: PAGE, type});
        void send(file.id);
        // During onboarding, the callback takes over the navigation, and `close` isn't called.
        if (isOnboarding && onOnboardingDone) onOnboardingDone(componentId);
        else close?.();
      },
    }),
  };
}
