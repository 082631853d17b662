import { Pressable, StyleSheet, View } from 'react-native';

import { components as social } from '@/social';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, Text } from '@/ui';

import { FeedItemImage } from './FeedItemImage';
import { WithFeedItemEntityCardBaseBase } from './useFeedItemEntityCard';

const ENTITY_CARD_BORDER_RADIUS = 8;
const SHADOW = { opacity: 0.15, height: 8 };

/** The community, event or challenge that a post tells of. */
export const FeedItemEntityCard = WithFeedItemEntityCardBaseBase(
  function FeedItemEntityCard(props) {
    const { streamItemId, stream, name, icon, image, additionalData, navigation } = props;
    if (!stream || !(name || additionalData || image)) return null;
    return (
      <Pressable
        testID={`contentContainer:id/${streamItemId}`}
        // Its name and the button in it are what a screen reader presses.
        accessible={false}
        onPress={() => props.onEntityDetails()}
        style={[styles.card, { backgroundColor: baseColors.white }]}
      >
        {image ? (
          <View testID={`contentImg:id/${streamItemId}`} style={styles.picture}>
            <FeedItemImage stream={stream} />
          </View>
        ) : null}
        <View
          testID={`joinBtnContainer:id/${streamItemId}`}
          style={[styles.body, !image && styles.alone]}
        >
          <View style={styles.row}>
            {icon ? (
              <Icon name={icon} type="light" size={spacing.s5} color={baseColors.secondary} />
            ) : null}
            <View style={styles.texts}>
              {name ? (
                <Text
                  size="lgMedium"
                  accessibilityRole="link"
                  onPress={() => props.onEntityDetails()}
                >
                  {name}
                </Text>
              ) : null}
              {additionalData ? (
                <Text size="smRegular" color={baseColors.grey40}>
                  {additionalData}
                </Text>
              ) : null}
            </View>
          </View>
          <social.JoinButton {...{ stream, streamItemId, navigation }} buttonStyle={styles.join} />
        </View>
      </Pressable>
    );
  },
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: commonPadding,
    marginBottom: spacing.s3,
    borderRadius: ENTITY_CARD_BORDER_RADIUS,
    shadowOpacity: SHADOW.opacity,
    shadowRadius: SHADOW.height,
    shadowOffset: { width: 0, height: SHADOW.height },
    elevation: 1,
  },
  picture: {
    overflow: 'hidden',
    borderTopLeftRadius: ENTITY_CARD_BORDER_RADIUS,
    borderTopRightRadius: ENTITY_CARD_BORDER_RADIUS,
  },
  body: { padding: spacing.s3 },
  alone: { marginTop: spacing.s1 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  texts: { flex: 1, gap: 2 },
  join: { marginTop: spacing.s3 },
});
