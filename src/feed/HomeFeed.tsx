import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { commonPadding } from '@/theme';

import { STREAM_ENTITY_ID_DEFAULT, STREAM_ENTITY_TYPES } from './constants';
import { FeedList } from './FeedList';
import { ShareNews } from './ShareNews';
import { StreamFiltersWrapper } from './StreamFilter';

const postParams = { postToEntityType: STREAM_ENTITY_TYPES.feed };

/** The home feed on a screen of its own, until the home tab shows it below its cards. */
export const HomeFeed = ({ navigation }: Pick<ScreenProps, 'navigation'>) => (
  <FeedList
    entityType={STREAM_ENTITY_TYPES.feed}
    entityId={STREAM_ENTITY_ID_DEFAULT}
    navigation={navigation}
    renderHeader={
      <>
        <View style={styles.share}>
          <ShareNews navigation={navigation} postParams={postParams} hasTouchableOpacity />
        </View>
        <StreamFiltersWrapper navigation={navigation} />
      </>
    }
  />
);

const styles = StyleSheet.create({ share: { padding: commonPadding } });
