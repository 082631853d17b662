import { constants } from '@/onboarding';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { ViewProps } from '@/core/logic';
import { DateField, FieldPair, SelectField, UnitField } from '@/ui';

import { MAX_DATE, MIN_DATE, NUMBER_INPUT_MAX_LENGTH, STATE_KEYS } from '../../constants';
import { ProfileEditorContainer } from '../ProfileEditorContainer';
import { WithUnsavedChangesWrapper } from '../UnsavedChangesWrapper';

import { WithPersonalEditorBase } from './usePersonalEditor';

type Props = ViewProps<typeof WithPersonalEditorBase>;

const { FT, IN, CM, UNIT_OPTIONS } = constants;
const { gender, dateOfBirth, heightInches, weightLbs } = STATE_KEYS;
const NUMBER = {
  keyboardType: 'numeric',
  maxLength: NUMBER_INPUT_MAX_LENGTH,
  placeholder: '',
} as const;

function Gender(props: Props) {
  const i18n = useTranslator();
  const field = props.getFieldByStateKey(gender);
  if (!field) return null;
  const options = (field.enum ?? []).map((key, id) => ({ id, label: key }));
  return (
    <SelectField
      navigation={props.navigation}
      fieldName={i18n.t('Gender')}
      message="choose_gender"
      options={options}
      selected={options.find(({ label }) => label === props.gender) ?? null}
      onChange={(option) =>
        props.onGenderChange(options.indexOf(option as (typeof options)[number]))
      }
      checkboxType="simple"
      translateOptions
      backButtonVisible
      closeModal
    />
  );
}

function Height(props: Props) {
  const i18n = useTranslator();
  const { isMetric, errors, onUnitHeightChange, updatePersonalValue } = props;
  const field = props.getFieldByStateKey(heightInches);
  if (!field) return null;
  return (
    <FieldPair>
      {!isMetric && (
        <UnitField
          {...NUMBER}
          fieldName={props.feetLabel}
          value={field.ftValue}
          unit={i18n.t(FT)}
          unitOptions={UNIT_OPTIONS.HEIGHT_FT}
          onUnitChange={onUnitHeightChange}
          onChangeText={(text) => updatePersonalValue(heightInches, text, 'feetValue')}
          error={errors.heightInches}
          testID="profile:id/heightFeet"
        />
      )}
      <UnitField
        {...NUMBER}
        fieldName={props.inchesOrCmLabel}
        value={field.value}
        unit={i18n.t(isMetric ? CM : IN)}
        unitOptions={UNIT_OPTIONS.HEIGHT_IN}
        onUnitChange={onUnitHeightChange}
        onChangeText={(text) => updatePersonalValue(heightInches, text)}
        error={isMetric ? errors.heightInches : undefined}
        testID="profile:id/heightInches"
      />
    </FieldPair>
  );
}

/** Changes what the wellbeing score needs of a member's body. */
export const PersonalEditor = WithUnsavedChangesWrapper(
  WithPersonalEditorBase(function PersonalEditor(props) {
    const i18n = useTranslator();
    const birth = props.getFieldByStateKey(dateOfBirth);
    const weight = props.getFieldByStateKey(weightLbs);
    return (
      <ProfileEditorContainer
        {...props}
        subtitle={i18n.t('basicPhysicalDetails')}
        onSave={props.saveChanges}
      >
        <Gender {...props} />
        {birth && (
          <DateField
            fieldName={i18n.t('date_of_birth')}
            date={props.dateOfBirth}
            placeholder=""
            min={MIN_DATE}
            max={MAX_DATE}
            disabled={birth.readOnly}
            onDateChange={props.onDateChange}
            testID="profile:id/dateOfBirth"
          />
        )}
        <Height {...props} />
        {weight && (
          <UnitField
            {...NUMBER}
            fieldName={i18n.t('weight')}
            value={weight.value}
            unit={i18n.t(props.units.weightLbs || UNIT_OPTIONS.WEIGHT[0]!)}
            unitOptions={UNIT_OPTIONS.WEIGHT}
            onUnitChange={props.onUnitWeightChange}
            onChangeText={(text) => props.updatePersonalValue(weightLbs, text)}
            error={props.errors.weightLbs}
            testID="profile:id/weightLbs"
          />
        )}
      </ProfileEditorContainer>
    );
  }),
);
