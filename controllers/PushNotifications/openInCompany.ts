/*
 * Runs the step that opens a message's screen, either directly or after a change of company. In
 * the second case an alert asks first, and Cancel leaves both the company and the screen as they
 * are. Both ways go through `openWithFailureNotice`.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {openWithFailureNotice} from '@/controllers/App/openWithFailureNotice';
import {MultiBrandController} from '@/controllers/Company/MultiBrandController';
import {textOf} from '@/controllers/Notifications/notificationData';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {wait} from '@/core/wait';
import {CompanyController} from '@/model/controllers/CompanyController';
import {showAlert} from '@/platform/dialogs';
import {filePush} from './filePush';
import type {Push} from './parsePush';

const MS_AFTER_SWITCH = 500;

/** If the message belongs to another company of the member, they are asked to switch to it first. */
export function openInCompany(push: Push, open: () => unknown) {
  const companyId = textOf(push.data, 'company_id');
  // A message that names no company is treated as one of the connected company.
  if (!companyId || companyId === CompanyController.getConnectedCompanyId()) return openWithFailureNotice(open);

  // The order matters: the screen may open only when the message's own company is connected.
  const switchAndOpen = async () => {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'switch company view notification', {
      companyId,
    });
    await MultiBrandController.switchCompanyBrand(companyId);
    await wait(MS_AFTER_SWITCH);
    // `dispatchPush` files the message while the former company is connected, so it is filed once
    // more after the switch.
    await filePush(push);
    await open();
  };
  // The fallback is worded to fit into the alert's sentence after "belongs to".
  const name = CompanyController.getCompanyById(companyId)?.name ?? 'one of your other companies';
  showAlert(
    '🖖 Notification from Another Dimension',
    `\nThe notification you just opened belongs to ${name}.\nWould you like to switch to that company and view it now?` +
      '\n\nWorry not, you can always switch back from the settings menu.\n',
    [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Switch company', onPress: () => void openWithFailureNotice(switchAndOpen)},
    ],
    {cancelable: false},
  );
}
