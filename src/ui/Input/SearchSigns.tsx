import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { baseColors, spacing } from '@/theme';

import { Icon } from '../Icon';

interface Props {
  isEmpty: boolean;
  clear?: () => void;
  children: ReactNode;
}

/** What stands around the text of a search bar: its glyph, and a button that clears it. */
export function SearchSigns({ isEmpty, clear, children }: Props) {
  return (
    <>
      <Icon name="search" type="regular" size={spacing.s3} color={baseColors.grey50} />
      {children}
      {!isEmpty && (
        <Icon
          name="times"
          type="light"
          size={spacing.s3}
          color={baseColors.white}
          accessibilityLabel={t('remove')}
          onPress={clear}
          containerStyle={styles.clear}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  clear: {
    width: spacing.s4,
    height: spacing.s4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s4 / 2,
    backgroundColor: baseColors.grey50,
  },
});
