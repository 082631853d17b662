import { ListLoading } from './ListLoading';
import { LoadingFailed } from './LoadingFailed';

interface Props {
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/** Stands at the end of a list while more is on its way, and offers another try where that has failed. */
export function ListEnd({ isLoading, hasFailed, retry }: Props) {
  if (isLoading) return <ListLoading />;
  return hasFailed ? <LoadingFailed onRetry={retry} /> : null;
}
