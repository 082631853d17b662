import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Icon, SelectField, Text } from '@/ui';

import { WithStreamFilterBase } from './useStreamFilter';

/** What a feed shows, or in which order, as a word that opens the choice. */
export const StreamFilter = WithStreamFilterBase(function StreamFilter(props) {
  const { navigation, filterOptions, translateOptions, selected, text, onChange } = props;
  if (!text) return null;
  return (
    <View style={styles.shrinking}>
      <SelectField
        fieldName=""
        options={filterOptions}
        selected={selected}
        translateOptions={translateOptions}
        checkboxType="rounded"
        backButtonVisible
        closeModal
        navigation={navigation}
        onChange={onChange}
      >
        <View
          style={styles.face}
          testID={props.filtersByTimeAdded ? 'feed:id/order' : 'feed:id/audience'}
        >
          <Text size="smMedium" color={baseColors.secondary} numberOfLines={1} style={styles.text}>
            {text}
          </Text>
          <Icon name="caret-down" type="solid" size={spacing.s3} color={baseColors.secondary} />
        </View>
      </SelectField>
    </View>
  );
});

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  face: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0, minHeight: 44 },
  text: { flexShrink: 1 },
});
