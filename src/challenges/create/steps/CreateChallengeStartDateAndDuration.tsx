/*
 * Asks for the start date and the duration of the goal or challenge being built. Both begin with
 * what the record already holds and live in local state; the duration is kept in days and
 * converted to and from the typed count by two helpers that depend on the frequency. Going forward
 * demands both values, while stepping back hands over whatever is there through useHandOver.
 */
import { useState } from 'react';

import { DATE_FORMATS } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { dayOf, today } from '@/core/utils/days';
import { toNumbers } from '@/core/utils/parsers';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, services } from '@/challenges/model';
import { CreateEntities, DateField, UnitField } from '@/ui';

import { getDurationUnit } from '../durationUnit';
import { useNextButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';
import { openNotice } from '../openNotice';
import { useBuilt } from '../useBuilt';
import { useHandOver } from '../useHandOver';

const { getFrequencyDuration, getOriginDuration } = services.helper;
/**
 * In characters, not in days or periods: the highest count that fits the field is 99.
 */
const DURATION_MAX_LENGTH = 2;

export const CreateChallengeStartDateAndDurationBase = withLogic(
  function useCreateChallengeStartDateAndDuration({ navigation, onPress }: StepProps) {
    const i18n = useTranslator();
    const { frequency, ...built } = useBuilt();
    const [start, setStart] = useState(built.start ?? today);
    // Taken once, so the picker's lower limit doesn't move with each render.
    const [earliest] = useState(() => new Date());
    /** In days; the field counts the periods of the frequency. */
    const [duration, setDuration] = useState(built.duration ?? 0);
    // Not checked as in next: a duration that is still 0 is handed over too.
    useHandOver(navigation, { start, duration });
    // Derived from the days at each render and not kept beside them, so the count and the days
    // can't drift apart. A duration of 0 leaves the field empty instead of showing a zero.
    const count = getOriginDuration(duration, frequency);
    return {
      i18n,
      start,
      earliest,
      count: duration ? String(count) : '',
      unit: getDurationUnit(count, frequency),
      changeStart: (date: Date) => setStart(dayOf(date)),
      // Expects the count as it stands in the field and stores days, the reverse of
      // getOriginDuration above. Both need the same frequency, or the field would show another
      // number than the one typed.
      changeCount: (typed: string) =>
        setDuration(getFrequencyDuration(Number(toNumbers(typed)), frequency)),
      next() {
        // A duration of 0 counts as not filled in, so an untouched field leads to the notice and
        // onPress isn't called.
        if (start && duration) {
          onPress({ id: constants.CREATE_CHALLENGE_ITEM_IDS.date, data: { start, duration } });
          return;
        }
        openNotice(
          navigation,
          i18n.t('createChallenge.startAndDuration.noFieldsTitle'),
          i18n.t('createChallenge.startAndDuration.noFieldsMessage'),
        );
      },
    };
  },
);

/** When the goal or challenge starts, and how long it runs. */
export const CreateChallengeStartDateAndDuration = CreateChallengeStartDateAndDurationBase(
  function CreateChallengeStartDateAndDuration(props) {
    const { i18n, unit } = props;
    useNextButton(props.navigation, i18n.t('next'), props.next);
    return (
      <CreateEntities.Page
        title={i18n.t('createChallenge.startAndDuration.title')}
        subtitle={i18n.t('createChallenge.startAndDuration.subtitle')}
      >
        <DateField
          testID="createChallenge:id/start"
          fieldName={i18n.t('start_date')}
          dateMode="date"
          date={props.start}
          min={props.earliest}
          dateFormat={DATE_FORMATS.monthFullDayYearFull}
          pickerTitle={i18n.t('whenStart')}
          onDateChange={props.changeStart}
        />
        <UnitField
          testID="createChallenge:id/duration"
          fieldName={i18n.t('howLong')}
          unitOptions={[unit]}
          optionsTranslated
          unit={unit}
          value={props.count}
          onChangeText={props.changeCount}
          maxLength={DURATION_MAX_LENGTH}
          keyboardType="numeric"
        />
      </CreateEntities.Page>
    );
  },
);
