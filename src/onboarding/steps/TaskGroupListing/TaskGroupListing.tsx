import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';
import { Image, Text } from '@/ui';

import { TaskGroupListingItem } from './TaskGroupListingItem';
import { WithTaskGroupListing } from './useTaskGroupListing';

/** What the first walk holds: its groups in the insurer's edition, elsewhere three promises. */
export const TaskGroupListing = WithTaskGroupListing(function TaskGroupListing({
  isFernwise,
  groups,
  promises,
}) {
  if (isFernwise) {
    return (
      <View style={styles.groups}>
        {groups.map((group) => (
          <TaskGroupListingItem key={group.group_slug} screen={group} />
        ))}
      </View>
    );
  }
  return (
    <View style={styles.promises}>
      {promises.map(({ picture, text }) => (
        <View key={text} style={styles.promise}>
          <Image source={picture} contentFit="contain" style={styles.picture} />
          <Text size="mdMedium" style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  groups: { gap: spacing.s3 },
  promises: { gap: spacing.s5 },
  promise: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  picture: { width: 88, height: 68 },
  text: { flex: 1 },
});
