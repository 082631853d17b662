import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { DATE_FORMATS } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { services, type DateText } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

const { addDays, formatDay, listDays, startOfWeek } = services.helper;

export interface MonthCalendarProps {
  /** The first day of the month. */
  month: DateText;
  renderDay: (date: DateText) => ReactNode;
  /** Weeks begin on Monday; otherwise on the day with which they begin in the member's language. */
  isoWeek?: boolean;
  isTitleHidden?: boolean;
}

const WEEK = 7;
const MOST_DAYS = 31;

/** The days of a month, each in the column of its weekday; null fills the first and the last week. */
function getWeeks(month: DateText, isoWeek: boolean): (DateText | null)[][] {
  const isOwn = (date: DateText) => date.slice(0, 7) === month.slice(0, 7);
  const days = listDays(startOfWeek(month, isoWeek), addDays(month, MOST_DAYS - 1));
  const weeks = Array.from({ length: Math.ceil(days.length / WEEK) }, (_, week) =>
    Array.from({ length: WEEK }, (__, day) => days[week * WEEK + day] ?? ''),
  );
  return weeks
    .filter((week) => week.some(isOwn))
    .map((week) => week.map((date) => (isOwn(date) ? date : null)));
}

/** One month, without the days of its neighbours. The caller draws the days. */
export const MonthCalendar = memo(function MonthCalendar(props: MonthCalendarProps) {
  const { month, renderDay, isoWeek = false, isTitleHidden } = props;
  const i18n = useTranslator();
  const { dayNamesShort } = services.activitiesHelper.calendarLocaleConfig(i18n.currentLocale());
  const weeks = getWeeks(month, isoWeek);
  const isMondayFirst = startOfWeek(month, isoWeek) === startOfWeek(month);
  const names = isMondayFirst ? [...dayNamesShort.slice(1), dayNamesShort[0]!] : dayNamesShort;
  return (
    <View style={styles.month}>
      {!isTitleHidden && (
        <Text role="heading" size="mdMedium" style={styles.title}>
          {formatDay(month, DATE_FORMATS.monthFull)}
        </Text>
      )}
      <View style={styles.week} aria-hidden>
        {names.map((name) => (
          <Text
            key={name}
            size="xsRegular"
            color={baseColors.grey40}
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            style={styles.name}
          >
            {name}
          </Text>
        ))}
      </View>
      {weeks.map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((date, weekday) => (
            <View key={weekday} style={styles.day}>
              {date && renderDay(date)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  month: { paddingHorizontal: commonPadding },
  title: {
    minHeight: 44,
    lineHeight: 44,
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  week: { flexDirection: 'row' },
  name: { flex: 1, textAlign: 'center', paddingVertical: spacing.s1 },
  day: { flex: 1, alignItems: 'center' },
});
