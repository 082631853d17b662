import { previewDialog } from './previewDialog.web';

export const requestStoreReview = (): Promise<boolean> =>
  previewDialog('The store asks for a rating here.', [
    { label: 'Submit ★★★★★', value: true },
    { label: 'Not now', value: true },
  ]);
