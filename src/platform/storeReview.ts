import * as StoreReview from 'expo-store-review';

/** Asks the store for its rating dialog inside the app; answers whether it was asked. */
export async function requestStoreReview(): Promise<boolean> {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
