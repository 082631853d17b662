import { StyleSheet, View } from 'react-native';

import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { services, type DateText } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import { capitalized } from '@/core/utils/capitalized';

const { getDateName, getDateString } = services.activitiesHelper;

/** The strip above the logs of one day: "Today  Mar 4". */
export function LogDayHeader({ date }: { date: DateText }) {
  const i18n = useTranslator();
  useToday();
  return (
    <View accessible role="heading" style={[styles.strip, { backgroundColor: baseColors.grey90 }]}>
      <Text size="smBold">{capitalized(getDateName(date, i18n))}</Text>
      <Text size="smRegular" color={baseColors.grey40}>
        {getDateString(date)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: spacing.s1,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s1,
  },
});
