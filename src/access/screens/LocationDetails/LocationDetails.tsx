/*
 * Draws the picker from what the hook in useLocationDetails works out: one select field for each
 * level that is to be shown, from the widest to the narrowest. A choice goes straight back to that
 * field's onChange, and the next render brings the new options.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { BlockingLoading, LoadingFailed, SelectField, Text } from '@/ui';

import type { Place } from './places';
import { WithLocationDetailsBase } from './useLocationDetails';

/**
 * Taken from the field's own props, so the casts below follow SelectField when its options change
 * shape.
 */
type Options = React.ComponentProps<typeof SelectField>['options'];

/** Asks where a member works, from the country down to the department. It saves nothing itself. */
export const LocationDetails = WithLocationDetailsBase(function LocationDetails({
  navigation,
  errors,
  fields,
  isEditable,
  isLoading,
  isCovered = false,
  hasFailed,
  retry,
}) {
  const i18n = useTranslator();
  // Stands in for all the fields. A retry that starts loading takes the failure back, and the
  // fields return.
  if (hasFailed) return <LoadingFailed onRetry={retry} />;
  return (
    <View>
      {!isEditable && (
        <Text size="smRegular" color={baseColors.grey40} style={styles.note}>
          {i18n.t('HRIS.disclaimer')}
        </Text>
      )}
      {fields.map(({ level, label, selected, options, ...field }) => (
        <SelectField
          key={level}
          {...field}
          navigation={navigation}
          fieldName={label}
          selected={(selected ?? null) as NonNullable<Options>[number] | null}
          options={options as Options}
          onChange={(place) => field.onChange(place as Place)}
          error={errors?.[level]}
          checkboxType="rounded"
          backButtonVisible
          closeModal
          shouldShowMessage={false}
        />
      ))}
      <BlockingLoading isLoading={isLoading && !isCovered} />
    </View>
  );
});

const styles = StyleSheet.create({
  note: { paddingTop: spacing.s2 },
});
