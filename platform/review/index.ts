import * as StoreReview from 'expo-store-review';

/** Shows the app store's dialog for a rating. Resolves with false if the device doesn't have it. */
export async function requestReview() {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
