import { lazy, Suspense, type ComponentType } from 'react';

import { askedKitPage } from '@/platform/previewPage.web';

const Kit = lazy(async () => ({ default: (await import('./KitNavigation')).KitNavigation }));

function AskedKitPage() {
  return (
    <Suspense fallback={null}>
      <Kit page={askedKitPage ?? ''} />
    </Suspense>
  );
}

export const KitPage: ComponentType | null = askedKitPage === null ? null : AskedKitPage;
