import * as StoreReview from 'expo-store-review';

/** Resolves with false if the device doesn't have the dialog. */
export async function requestReview() {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
