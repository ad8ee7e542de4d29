/*
 * Loads reusable file templates into a shared store, page by page, and collects the service items
 * offered for a new invoice. A template request sets a loading mark, takes a check from
 * `store.requests`, and writes its result or reports its failure only while that check passes. The
 * invoice part keeps no state and just sorts one response into lists.
 */
import {FirebaseController} from '@/core/FirebaseController';
import {errorDetails} from '@/core/RequestError';
import {FlowService} from '@/model/services/FlowService';
import {showAlert} from '@/platform/dialogs';
import {rootStore} from '@/stores/rootStore';

/**
 * Only a structured message has a text to record. A plain string gives an empty one.
 */
const errorText = (failure: unknown) => {
  const {message} = errorDetails(failure);
  return typeof message === 'object' ? message.error_message : '';
};

/** `isReload` starts again with the first page. */
export async function getReusableSmartFileTemplates(filters: string[], isReload: boolean): Promise<void> {
  const store = rootStore.reusableSmartFileTemplatesStore;
  if (!isReload && !store.shouldLoadMoreTemplates) return;
  if (isReload) store.setIsLoadingTemplates(true);
  else store.setIsLoadingMoreTemplates(true);

  // Taken before the request, so that the code after the await can tell whether this call still
  // counts.
  const isCurrent = store.requests.start();
  try {
    const request = {filters, pageNumber: store.currentPageNumber};
    const page = await FlowService.getReusableSmartFileTemplates(request);
    if (isCurrent()) store.updateTemplates(page, isReload);
  } catch (error) {
    if (!isCurrent()) return;
    if (isReload) {
      store.updateTemplates([], true); // the templates of another picker must not stay
    } else {
      // The pages loaded so far stay in the list.
      store.setIsLoadingMoreTemplates(false);
    }
    FirebaseController.firebaseRecordError(errorText(error));
    showAlert('Oops...', 'An error occurred loading templates', [
      {text: 'OK', onPress: () => store.setShouldLoadMore(false)},
      {text: 'Try again', onPress: () => void getReusableSmartFileTemplates(filters, isReload)},
    ]);
  }
}

/** The items of earlier invoices and the saved packages, for a new invoice. */
export async function getInvoiceServiceItems(searchTerm: string) {
  const userId = rootStore.userStore.id;
  if (!userId) throw 'Error: no user ID';
  // Some servers leave out empty lists.
  const {results = [], templates = []} = await FlowService.getRecentlyUsedInvoiceServiceItems(searchTerm, userId);
  // A result of type 'service' lands in `items` and one of type 'package' in `packages`. Results
  // of other types appear in none of the returned lists.
  const items = results.filter(({type}) => type === 'service');
  const packages = results.filter(({type}) => type === 'package');
  return {
    recentlyUsed: results.filter(({type}) => type === 'service' || type === 'package'),
    allItems: [...packages, ...templates, ...items],
    packages: [...templates, ...packages],
    items,
  };
}
