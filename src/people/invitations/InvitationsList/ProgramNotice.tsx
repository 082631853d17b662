import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import type { WithInvitationsListBase } from './useInvitationsList';

type Props = Pick<
  ViewProps<typeof WithInvitationsListBase>,
  'i18n' | 'entity' | 'programName' | 'hideProgramNameRestriction'
>;

/** Tells that nobody outside the programme can come. */
export const ProgramNotice = ({ i18n, entity, programName, hideProgramNameRestriction }: Props) => (
  <View style={[styles.box, { backgroundColor: baseColors.grey85 }]}>
    <Icon name="briefcase" type="light" size={spacing.s7} />
    <Text size="mdMedium" style={styles.text}>
      {i18n.t('invitation.programNameOnly.title', { programName })}
    </Text>
    <Text size="smRegular" style={styles.text}>
      {i18n.t('invitation.programNameOnly.description', {
        programName,
        entityType: entity?.toLowerCase() ?? '',
      })}
    </Text>
    <Button
      type="outlined"
      isSmall
      label={i18n.t('button_dismiss')}
      onPress={hideProgramNameRestriction}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spacing.s1,
    margin: commonPadding,
    padding: spacing.s3,
    borderRadius: spacing.s1,
  },
  text: { textAlign: 'center' },
});
