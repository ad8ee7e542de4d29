/*
 * Opens two sheets for the items of an invoice, one to reorder them and one to add to them. What
 * the member does there comes back through callbacks, which turn it into a command and inject it
 * into the web page. No state is kept here, so the page has to apply each command itself.
 */
import type {ServiceItem} from '@/bridge/commands/invoiceCommands';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {screenLayout} from '@/navigation/screenLayout';
import type {InvoiceLine} from '@/src/routes/private/New/FlowActionSheets/Invoice/Items/reorderLines';

/**
 * These commands are called without their object, so they must not use `this`.
 */
const {onInvoiceReorderItem, invoiceServicesCreateNew, invoiceServicesCreateFromExiting} = FlowBuilderCommands;

/** Each move is sent to the page at once. */
export const openReorderInvoiceItems = (initialData: readonly InvoiceLine[]) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: screenLayout(
            PrivateRoutes.InvoiceServiceItemsReorder,
            {
              initialData,
              // The type of `change` is taken from the command, so the compiler notices when the
              // two no longer match. `initialData` is only the order at the time of opening and
              // isn't updated from here.
              onReorderItem: (change: Parameters<typeof onInvoiceReorderItem>[0]) =>
                injectJavaScript(onInvoiceReorderItem(change)),
            },
            {
              modalPresentationStyle: 'pageSheet',
              topBar: {
                visible: true,
                title: {text: 'Reorder items', ...DESIGN._TITLE},
                rightButtons: [
                  {
                    id: Screens.NEW.FLOW.INVOICE.REORDER._DONE,
                    text: 'DONE',
                    fontSize: 16,
                    testID: TestIds.FLOW.BUILDER.INVOICE.SERVICES_REORDER_DONE,
                  },
                ],
              },
            },
          ),
        },
      ],
    },
  });

/** Opens the list of items that the company has sold before. The member can also create a new one. */
export const openInvoiceAddItemPackage = (data: {blockId: string; type: string; packageName?: string}) =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: screenLayout(
            PrivateRoutes.InvoiceServiceItems,
            {
              type: data.type,
              packageName: data.packageName,
              // The screen gets the type and the package name, but not the block's id. The
              // callbacks hold on to the id instead, so a new item goes to the block for which the
              // sheet was opened.
              onCreatePackage: (name: string) => injectJavaScript(invoiceServicesCreateNew(name, data.blockId)),
              // An item from the list is passed on whole, whereas a new one is known only by its
              // name.
              onItemSelected: (item: ServiceItem) =>
                injectJavaScript(invoiceServicesCreateFromExiting(item, data.blockId)),
            },
            {
              modalPresentationStyle: 'pageSheet',
              layout: {componentBackgroundColor: Colors.WHITE._ONE},
              topBar: {visible: false},
            },
          ),
        },
      ],
    },
  });
