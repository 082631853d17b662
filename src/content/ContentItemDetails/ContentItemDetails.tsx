import { LoadingFailed } from '@/ui';
import { routeScreen } from '@/ui/routeScreen';

import { CMSContent } from './CMSContent';
import { LegacyContent } from './LegacyContent';
import { WithContentItemDetailsBase } from './useContentItemDetails';

/** One item of the library, to read, to watch or to open. */
export const ContentItemDetails = routeScreen(
  WithContentItemDetailsBase(function ContentItemDetails(props) {
    const { item } = props;
    if (props.hasFailed) return <LoadingFailed onRetry={props.retry} />;
    return item && props.itemIsCMSContent ? (
      <CMSContent {...props} item={item} />
    ) : (
      <LegacyContent {...props} />
    );
  }),
);
