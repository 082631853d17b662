import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, Icon, Text } from '@/ui';

import { FeedItemOptions } from './FeedItemOptions';
import { WithFeedItemHeaderBaseBase } from './useFeedItemHeader';

/** Who has posted, what about and when. */
export const FeedItemHeader = WithFeedItemHeaderBaseBase(function FeedItemHeader(props) {
  const { streamItemId, navigation, name, sentence, points, date, onlyMeText } = props;
  return (
    <View style={styles.row}>
      <Avatar
        url={props.avatarURL}
        // A post that was loaded earlier still names the member's last picture.
        isCurrentUser={props.isOwn}
        name={name}
        id={props.authorId}
        navigation={navigation}
        style={styles.avatar}
      />
      <View style={styles.texts}>
        {onlyMeText ? (
          <View style={styles.mark}>
            <Icon name="lock" type="solid" size={spacing.s2} color={baseColors.grey40} />
            <Text size="xsRegular" color={baseColors.grey40}>
              {` ${onlyMeText}`}
            </Text>
          </View>
        ) : null}
        {sentence ? (
          <Text size="mdRegular">
            {sentence}
            {points ? (
              <Text size="mdBold" color={baseColors.secondary}>
                {points}
              </Text>
            ) : null}
          </Text>
        ) : (
          <Text size="mdBold" color={baseColors.primary} onPress={props.goToUserDetails}>
            {name}
          </Text>
        )}
        <Text size="xsRegular" color={baseColors.grey40}>
          {date}
        </Text>
      </View>
      <FeedItemOptions streamItemId={streamItemId} navigation={navigation} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: commonPadding,
    paddingBottom: spacing.s2,
  },
  avatar: { marginRight: spacing.s2 },
  texts: { flex: 1, gap: 2 },
  mark: { flexDirection: 'row', alignItems: 'center' },
});
