/*
 * Opens the payments of an invoice as a page sheet, with a close button and a button for more
 * payment options. The second button has only an id here, so its press must be handled by whoever
 * listens for that id.
 */
import type {ReportedBlock} from '@/bridge/PageReports';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';

const {PAYMENTS} = Screens.NEW.FLOW.INVOICE;

/**
 * The block is passed as it is now, so read it as late as possible, as `openSelectedSchedule`
 * does.
 */
export const openInvoicePaymentSchedule = (smartFileId: string, block: ReportedBlock) =>
  openModal({
    name: PrivateRoutes.InvoicePaymentSchedule,
    title: 'Payments',
    passProps: {smartFileId, block},
    closeId: PAYMENTS._CLOSE,
    options: {
      modalPresentationStyle: 'pageSheet',
      layout: {componentBackgroundColor: Colors.WHITE._ONE},
      topBar: {
        rightButtons: [
          {
            id: PAYMENTS._CARD_BANK,
            icon: ICON_IMAGE.NAV_BAR._CREDIT_CARD_BANK,
            color: Colors.BLUE._THREE,
            accessibilityLabel: 'More payment options',
            testID: 'e2e_rules',
          },
        ],
      },
    },
  });
