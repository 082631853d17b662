/*
 * Draws the biometrics form without state of its own: the logic wrapper delivers the fields, their
 * errors and an optional link. Each field becomes a `UnitField`, whose handlers are made for that
 * field by `onUnitChange` and `onChangeText`.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { spacing } from '@/theme';
import { InfoSection, UnitField } from '@/ui';

import { ProfileEditorContainer } from '../ProfileEditorContainer';
import { WithUnsavedChangesWrapper } from '../UnsavedChangesWrapper';

import { WithBiometricsEditorBase } from './useBiometricsEditor';

/** Changes what a laboratory or a scale says of the member. */
export const BiometricsEditor = WithUnsavedChangesWrapper(
  WithBiometricsEditorBase(function BiometricsEditor({ fields, errors, link, ...props }) {
    // Labels are translated from `name`, while errors and test ids go by `stateKey`:
    // `bioMetricsBase` labels `lowDensityLipoprotein` as `ldl`, yet its error is found under the
    // long key. `units` is undefined for a field without supported units, hence the empty list. An
    // empty `primaryColor` also falls back to undefined.
    const i18n = useTranslator();
    return (
      <ProfileEditorContainer {...props} subtitle={i18n.t('biometrics')} onSave={props.saveChanges}>
        {link && (
          <View style={styles.link}>
            <InfoSection
              iconName={link.icon ?? ''}
              iconColor={link.primaryColor || undefined}
              title={link.title}
              subtitle={link.urlText ?? ''}
              onPress={props.openLink}
            />
          </View>
        )}
        {fields.map((field) => (
          <UnitField
            key={field.stateKey}
            fieldName={i18n.t(field.name)}
            value={field.value}
            unit={field.unit}
            unitOptions={field.units ?? []}
            optionsTranslated
            onUnitChange={props.onUnitChange(field)}
            onChangeText={props.onChangeText(field)}
            keyboardType="numeric"
            placeholder=""
            error={errors[field.stateKey]}
            testID={`profile:id/${field.stateKey}`}
          />
        ))}
      </ProfileEditorContainer>
    );
  }),
);

const styles = StyleSheet.create({
  // The card brings a margin of its own.
  link: { marginHorizontal: -spacing.s3 },
});
