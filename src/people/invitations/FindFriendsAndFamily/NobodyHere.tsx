import { StyleSheet, View } from 'react-native';

import type { Translator } from '@/i18n';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import { ARROW_ICON } from '../constants';

interface Props {
  i18n: Translator;
  isSearch: boolean;
  inviteByEmail: () => void;
}

/** Where nobody is found, or nobody is a friend yet. */
export const NobodyHere = ({ i18n, isSearch, inviteByEmail }: Props) => (
  <View style={styles.box}>
    {isSearch ? (
      <>
        <Text style={styles.text}>{i18n.t('invitation.whoYouAreLookingFor')}</Text>
        <Button isMedium label={i18n.t('invitation.inviteWithEmail')} onPress={inviteByEmail} />
      </>
    ) : (
      <>
        <Icon name={ARROW_ICON} type="light" size={spacing.s8} color={baseColors.grey50} />
        <Text color={baseColors.grey40} style={styles.text}>
          {i18n.t('friendsAndFamily.searchDescription1')}
        </Text>
        <Text color={baseColors.grey40} style={styles.text}>
          {i18n.t('friendsAndFamily.searchDescription2')}
        </Text>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.s3, padding: commonPadding, paddingTop: spacing.s7 },
  text: { textAlign: 'center' },
});
