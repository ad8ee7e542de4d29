/*
 * Holds the state of a modal in which a member picks a saved item for an invoice or creates a
 * package. Typed text goes to `term` at once and to `searched` after a pause, and a change of
 * `searched` loads the lists again. The filter works on the lists that are already loaded, so
 * changing it needs no request. Both ways to finish go through `add`, which reports the choice to
 * the caller and then closes the modal.
 */
import {useEffect, useRef, useState} from 'react';
import type {ServiceItem} from '@/bridge/commands/invoiceCommands';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {InvoiceServiceItemsFilterBy, ServiceItemType} from '@/constants/InvoiceEnums';
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import {setItemCompleted} from '@/controllers/SetupGuide/setItemCompleted';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {FlowController} from '@/model/controllers/FlowController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useLatestCallback} from '@/src/app/Components/screens/useLatestCallback';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {itemSections, type SavedItem} from './invoiceItems';

export interface InvoiceServiceItemsProps {
  componentId: string;
  /** A value of `ServiceItemType`: what is added to the invoice, or to a package of it. */
  type: string;
  packageName?: string;
  onItemSelected(item: ServiceItem): void;
  onCreatePackage(name: string): void;
}

const MS_OF_QUIET = 500;
const track = (kind: string, type: string) =>
  QNAnalyticsController.newTrackWithProperties(kind, 'add_invoice_item', {type});

export function useInvoiceServiceItemsViewController(props: InvoiceServiceItemsProps) {
  const {componentId, type, onItemSelected, onCreatePackage} = props;
  const isSubItem = type === ServiceItemType.Service;
  const {All, Items} = InvoiceServiceItemsFilterBy;
  // Inside a package the list starts with single items, so no packages are offered at first. This
  // is only the initial value: a later change of `type` doesn't reset the filter.
  const [filter, setFilter] = useState<InvoiceServiceItemsFilterBy>(isSubItem ? Items : All);
  const [term, setTerm] = useState('');
  const [searched, setSearched] = useState('');
  const {data: lists, ...load} = useLoaded(() => FlowController.getInvoiceServiceItems(searched), [searched], {
    isSearch: true,
  });
  const {status, reload} = load;
  useOnMount(() => track(ANALYTICS_EVENT_NAMES._LOAD, type));

  const onFailed = useLatestCallback(() => {
    // The list shows a failed search itself. An alert would take the focus from the field while the member is typing.
    if (searched) return;
    showAlert('Oops...', 'An error occurred loading items', [
      {text: 'OK'},
      {text: 'Try again', onPress: () => void reload()},
    ]);
  });
  useEffect(() => {
    if (status === 'failed') onFailed();
  }, [status, onFailed]);

  // Each change of `term` cancels the timer of the previous one. Typing "a", "al", "alb" with less
  // than 500 ms between the letters therefore starts one search, for "alb".
  useEffect(() => {
    const timer = setTimeout(() => setSearched(term), MS_OF_QUIET);
    return () => clearTimeout(timer);
  }, [term]);

  const close = () => void NavigationAdapter.dismissModal(componentId, 'InvoiceServiceItems');
  // A ref changes immediately, while a state would keep its old value until the next render. A
  // second tap before the modal is gone thus finds `true` and adds nothing.
  const isAdded = useRef(false);
  const add = (kind: string, send: () => void) => {
    if (isAdded.current) return;
    isAdded.current = true;
    send();
    track(ANALYTICS_EVENT_NAMES._ACTION, kind);
    void setItemCompleted(SetupGuideStepsKeys.ADD_SERVICES);
    close();
  };

  return {
    ...load,
    sections: lists && itemSections(lists, filter),
    isSubItem,
    filter,
    setFilter,
    term,
    setTerm,
    close,
    onItemPressed: (item: SavedItem) => add(type, () => onItemSelected(item as ServiceItem)),
    // Uses `term` and not `searched`, so the name includes letters typed within the last half
    // second.
    onCreatePressed: () => add('new', () => onCreatePackage(term)),
  };
}
