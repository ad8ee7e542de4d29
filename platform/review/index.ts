import * as StoreReview from 'expo-store-review';

/** The store's own question for a rating. Resolves with whether the device can ask it. */
export async function requestReview() {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
