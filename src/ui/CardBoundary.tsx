import type { ReactNode } from 'react';

import { ErrorBoundary } from './ErrorBoundary';
import { LoadingFailed } from './LoadingFailed';

const renderFailure = (retry: () => void) => <LoadingFailed onRetry={retry} />;

/** Around one card among others: when it can't be drawn, it fails alone. */
export const CardBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary renderFailure={renderFailure}>{children}</ErrorBoundary>
);
