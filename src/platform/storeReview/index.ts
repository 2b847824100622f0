import * as StoreReview from 'expo-store-review';

export const isStoreReviewAvailable = (): Promise<boolean> => StoreReview.isAvailableAsync();

/** Resolves when the store's own dialog has run; whether it was filled in, no store tells. */
export const requestStoreReview = (): Promise<void> => StoreReview.requestReview();
