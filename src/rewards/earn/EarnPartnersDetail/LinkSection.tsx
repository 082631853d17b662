import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { ViewProps } from '@/core/logic';
import { baseColors, spacing } from '@/theme';
import { Button, Icon, Input, Text } from '@/ui';

import { EARN_PARTNERS_STATUS_TYPES, LINK_TYPES } from '../../constants';
import type { EarnPartner } from '../../types';
import { StatusBadge } from '../StatusBadge';
import { STATUS_ICONS } from '../statusIcons';

import { ONE_LINE, TWO_LINES, type WithEarnPartnersDetailBase } from './useEarnPartnersDetail';

type Props = ViewProps<typeof WithEarnPartnersDetailBase> & { partner: EarnPartner };

const { LINKED, PENDING, ERROR } = EARN_PARTNERS_STATUS_TYPES;

interface SectionProps {
  title: string;
  /** A name may be cut; a sentence that tells what has happened is not. */
  lines?: number;
  status?: string | null;
  children: ReactNode;
}

const Section = ({ title, lines, status, children }: SectionProps) => {
  const icon = STATUS_ICONS.get(status ?? '');
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        {icon && <StatusBadge {...icon} size={spacing.s5} />}
        <Text size="lgBold" numberOfLines={lines} style={styles.text}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
};

const OutsideButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button
    type="primary"
    fullWidth
    label={label}
    icon={<Icon name="external-link" type="regular" size={spacing.s3} color={baseColors.white} />}
    buttonContent={styles.outside}
    onPress={onPress}
  />
);

/** Asks for the membership number, and sends what the field shows. */
function NumberForm({ onSend, ...props }: Props & { onSend: () => void }) {
  const i18n = useTranslator();
  return (
    <>
      <Input
        testID="earnPartner:id/number"
        name={i18n.t('earnPartnerMembershipIdentifier')}
        value={props.userAccountNumber}
        onChangeText={props.onChangeNumber}
        error={props.identifierFieldError}
        multiline={false}
        autoCorrect={false}
        noDefaultMargins
      />
      <Button
        testID="earnPartner:id/link"
        type="primary"
        label={i18n.t('linkAccount')}
        isLoading={props.showLinkingStatus}
        onPress={onSend}
      />
    </>
  );
}

/** How the member's account is linked with the partner, and what they can do about it. */
export function LinkSection(props: Props) {
  const i18n = useTranslator();
  const { partner, openAddress } = props;
  const { status } = partner;
  const titled = (key: string) => i18n.t(key, { partner_name: partner.name ?? '' });

  if (!partner.linkingAllowed) {
    return (
      <Section title={titled('shopWithPartnerName')} lines={ONE_LINE}>
        <OutsideButton
          label={i18n.t('shopWithPartner')}
          onPress={() => openAddress(partner.shopPartnerUrl)}
        />
      </Section>
    );
  }
  if (status === LINKED) {
    return (
      <Section title={titled('linkedToPartnerName')} lines={TWO_LINES} status={status}>
        <Button
          testID="earnPartner:id/unlink"
          type="whiteOutline"
          label={i18n.t('unlinkAccount')}
          isLoading={props.showLinkingStatus}
          onPress={props.unlinkPartner}
        />
      </Section>
    );
  }
  if (status === PENDING) {
    return (
      <Section title={i18n.t('linkStatusUpdating')} lines={ONE_LINE} status={status}>
        <Text size="mdRegular" color={baseColors.grey40}>
          {i18n.t(
            partner.linkID
              ? 'earnPartnerAccountPendingAddLink'
              : 'earnPartnerAccountPendingRemoveLink',
          )}
        </Text>
      </Section>
    );
  }
  if (status === ERROR) {
    return (
      <Section title={i18n.t('linkingError')} status={status}>
        <NumberForm {...props} onSend={props.updateLinkPartner} />
      </Section>
    );
  }
  if (partner.linkType === LINK_TYPES.linkWithPartner) {
    const title = titled('linkToPartnerNameWebsite');
    return (
      <Section title={title} lines={ONE_LINE}>
        <OutsideButton label={title} onPress={() => openAddress(partner.linkPartnerUrl)} />
      </Section>
    );
  }
  return (
    <Section title={titled('linkToPartnerName')} lines={ONE_LINE}>
      <NumberForm {...props} onSend={props.linkPartner} />
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.s3 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  text: { flexShrink: 1 },
  outside: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
});
