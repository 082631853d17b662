import { LoadingFailed } from './LoadingFailed';
import { NotAvailableContent } from './NotAvailableContent';

interface Props {
  /** What to say when the content is gone. */
  text: string;
  /** Whether nobody knows if it is: its load has failed. */
  hasFailed: boolean;
  onRetry: () => void;
}

/** Stands in for what a page was opened to show. */
export const MissingContent = ({ text, hasFailed, onRetry }: Props) =>
  hasFailed ? <LoadingFailed onRetry={onRetry} /> : <NotAvailableContent text={text} />;
