import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { components as feed, constants as feedConstants } from '@/feed';
import { components as settings, constants } from '@/settings';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  FixedHeader,
  HtmlParser,
  MembersStrip,
  Text,
  TextSeeMore,
  type FixedHeaderHandle,
} from '@/ui';

import type { WithCommunityItemDetailsBase } from './useCommunityItemDetails';

/** The title goes into the bar as it passes under it, below the picture. */
const TITLE_OFFSET = -160;
const SHARE_HEIGHT = 220;

type Props = ViewProps<typeof WithCommunityItemDetailsBase> & {
  onRef: (header: FixedHeaderHandle) => void;
  onTitlePassed: (isPassed: boolean) => void;
};

/** What a community is, who belongs to it, and the way in; it stands above the posts. */
export function PageHeader(props: Props) {
  const { i18n, navigation, community, isMember, isJoining, shownMembers } = props;
  const { name = '', description } = community ?? {};
  return (
    <View style={[styles.page, { backgroundColor: baseColors.white }]}>
      <FixedHeader
        title={name}
        titleStyle={appFonts.xlBold}
        navigation={navigation}
        offsetBottom={TITLE_OFFSET}
        onRef={props.onRef}
        stateChanged={props.onTitlePassed}
        style={styles.title}
      />
      {description ? (
        <TextSeeMore
          // An edited text is measured anew.
          key={description}
          numberOfLines={3}
          isChallengeCommunitiesDetailsPage
        >
          <HtmlParser html={description} />
        </TextSeeMore>
      ) : null}
      {shownMembers.length > 0 && (
        <MembersStrip
          members={shownMembers}
          sizeAvatar="xlsmall"
          onPress={props.openMembers}
          text={props.membersText}
          invitedByText={props.invitedByText}
        />
      )}
      {isMember ? (
        <View style={styles.wide}>
          <settings.PrivacySection
            slug={constants.PRIVACY_SLUGS.COMMUNITIES}
            navigation={navigation}
            isLightStyle
            hasVerticalPadding
          />
        </View>
      ) : null}
      {props.canJoin && (
        <Button
          isMedium
          type={isJoining ? 'processing' : 'primary'}
          spinnerColor={isJoining ? baseColors.white : undefined}
          label={i18n.t('joinCommunity')}
          disabled={isJoining}
          onPress={props.joinCommunity}
          testID="community:id/join"
        />
      )}
      {(isMember || props.canJoin) && (
        <View style={!isMember && styles.closed}>
          <feed.ShareNews
            navigation={navigation}
            title={name}
            postParams={{
              postToEntityId: props.communityId,
              postToEntityType: feedConstants.STREAM_ENTITY_TYPES.group,
            }}
            hasTouchableOpacity
          />
          <View style={styles.wide}>
            <feed.StreamFiltersWrapper navigation={navigation} />
          </View>
          {!isMember && (
            <View style={[styles.veil, { backgroundColor: `${baseColors.white}E6` }]}>
              <Text size="mdBold" style={styles.prompt}>
                {i18n.t('joinToView')}
              </Text>
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: spacing.s3, paddingHorizontal: commonPadding, paddingTop: spacing.s3 },
  title: { paddingTop: 0, paddingBottom: 0 },
  // These have a margin of their own.
  wide: { marginHorizontal: -commonPadding },
  closed: { height: SHARE_HEIGHT, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', paddingBottom: spacing.s5 },
  prompt: { textAlign: 'center' },
});
