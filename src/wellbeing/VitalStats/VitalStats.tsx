import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { constants } from '@/onboarding';
import { constants as settings } from '@/settings';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  DateField,
  DisclaimerSection,
  FieldPair,
  Icon,
  KeyboardSpacer,
  Layout,
  ScrollView,
  SelectField,
  Text,
  UnitField,
} from '@/ui';

import { ICON_SIZE } from '../QuestionHead';

import { WithVitalStatsBase } from './useVitalStats';

type Props = ViewProps<typeof WithVitalStatsBase>;

const { FT, UNIT_OPTIONS, MIN_DATE, MAX_DATE } = constants;
const NUMBER = {
  keyboardType: 'numeric',
  returnKeyType: 'done',
  maxLength: settings.NUMBER_INPUT_MAX_LENGTH,
  placeholder: '',
} as const;

/** Feet and inches, or centimetres, and the weight; the return key leads from one to the next. */
function Measures(props: Props) {
  const { i18n, errors, height, isMetric } = props;
  const inches = useRef<{ focus(): void } | null>(null);
  const pounds = useRef<{ focus(): void } | null>(null);
  return (
    <>
      <FieldPair>
        {!isMetric && (
          <UnitField
            {...NUMBER}
            fieldName={props.feetLabel}
            value={height.feet}
            unit={i18n.t(FT)}
            unitOptions={UNIT_OPTIONS.HEIGHT_FT}
            onUnitChange={props.onHeightUnit}
            onChangeText={props.onFeet}
            onSubmitEditing={() => inches.current?.focus()}
            error={errors.height}
            testID="vitalStats:id/feet"
          />
        )}
        <UnitField
          {...NUMBER}
          returnRef={(field) => (inches.current = field)}
          fieldName={props.heightLabel}
          value={height.value}
          unit={props.heightUnit}
          unitOptions={UNIT_OPTIONS.HEIGHT_IN}
          onUnitChange={props.onHeightUnit}
          onChangeText={props.onHeight}
          onSubmitEditing={() => pounds.current?.focus()}
          error={isMetric ? errors.height : undefined}
          testID="vitalStats:id/height"
        />
      </FieldPair>
      <UnitField
        {...NUMBER}
        returnRef={(field) => (pounds.current = field)}
        fieldName={props.weightLabel}
        value={props.weight.value}
        unit={props.weightUnit}
        unitOptions={UNIT_OPTIONS.WEIGHT}
        onUnitChange={props.onWeightUnit}
        onChangeText={props.onWeight}
        error={errors.weight}
        testID="vitalStats:id/weight"
      />
    </>
  );
}

/** The survey's page about the member's body; its values go to their profile. */
export const VitalStats = WithVitalStatsBase(function VitalStats(props) {
  const { i18n, errors } = props;
  return (
    <View style={styles.page}>
      <ScrollView
        style={styles.page}
        showsVerticalScrollIndicator={false}
        automaticallyAdjustKeyboardInsets={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.head}>
          <Icon name="user-chart" type="light" size={ICON_SIZE} color={baseColors.primary} />
          <Text role="heading" style={styles.title}>
            {props.title}
          </Text>
        </View>
        <SelectField
          navigation={props.navigation}
          fieldName={i18n.t('Gender')}
          message={i18n.t('choose_gender')}
          options={props.genders}
          selected={props.gender}
          onChange={props.onGenderChange}
          error={props.genderError}
          backButtonVisible
          closeModal
        />
        <DateField
          fieldName={props.dateLabel}
          date={props.dateOfBirth}
          placeholder=""
          min={MIN_DATE}
          max={MAX_DATE}
          disabled={!props.dobEnabled}
          onDateChange={props.onDateChange}
          error={errors.dateOfBirth}
          testID="vitalStats:id/dateOfBirth"
        />
        <Measures {...props} />
        {props.isPrivacyMessageEnabled && (
          <View style={styles.disclaimer}>
            <DisclaimerSection
              title={i18n.t('onboarding.welcome.disclaimerTitle')}
              message={i18n.t('vitalStats.disclaimer.message')}
            />
          </View>
        )}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <Button
          type="primary"
          size="large"
          testID="survey:id/next"
          label={i18n.t('next')}
          isLoading={props.isSaving}
          onPress={props.submitAnswers}
        />
      </Layout.FixedModalFooterButton>
      <KeyboardSpacer />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseColors.white },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  head: { alignItems: 'center', gap: spacing.s3, marginVertical: spacing.s3 },
  title: { ...appFonts.xlBold, textAlign: 'center' },
  disclaimer: { marginTop: spacing.s2, borderRadius: spacing.s1, overflow: 'hidden' },
});
