import { StyleSheet } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';

/** The angle that closes a row. */
export const ListRightIcon = ({ color }: { color?: string }) => (
  <Icon
    name="angle-right"
    type="light"
    size={spacing.s6}
    color={color || baseColors.grey50}
    containerStyle={styles.end}
  />
);

const styles = StyleSheet.create({
  end: { alignSelf: 'center', marginLeft: 'auto' },
});
