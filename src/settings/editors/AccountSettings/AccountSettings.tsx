/*
 * Draws the account form and keeps no state of its own. The outer wrapper supplies
 * `hasUnsavedChanges`, the inner one runs the account logic with it, and what that logic returns
 * arrives here as props. Edits go back through `updateUserValue`, `onLanguageChange` and
 * `changeLocation`, and reach the server only through `save`. The deletion section at the foot
 * works apart from that save.
 */
import { StyleSheet, View } from 'react-native';

import { components } from '@/access';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Input, SelectField } from '@/ui';

import { NameFields } from '../NameFields';
import { ProfileEditorContainer } from '../ProfileEditorContainer';
import { WithUnsavedChangesWrapper } from '../UnsavedChangesWrapper';

import { DeleteAccount } from './DeleteAccount';
import { WithAccountSettingsBase } from './useAccountSettings';

/** The member's names, language and place of work in one form, and the way out. */
export const AccountSettings = WithUnsavedChangesWrapper(
  WithAccountSettingsBase(function AccountSettings(props) {
    // What is taken out here doesn't reach the container; `rest` does, and with it the loading and
    // saving flags that are read from `props` below. Two addresses are in play: `currentEmail` is
    // the account's own, shown read-only, while `email` is the one typed to confirm a deletion.
    const { fields, errors, languages, language, updateUserValue, save, ...rest } = props;
    const i18n = useTranslator();
    // The language field appears only when there are at least two options to choose between.
    // `LocationDetails` gets `hasUnsavedChanges` itself, because `changeLocation` doesn't raise
    // that mark.
    return (
      <ProfileEditorContainer
        {...rest}
        subtitle={i18n.t('account')}
        onSave={save}
        renderTextButton={false}
      >
        <NameFields {...{ fields, errors, updateUserValue }} />
        <Input
          name={i18n.t('email')}
          value={props.currentEmail}
          editable={false}
          disabled
          testID="account:id/email"
        />
        {languages.length > 1 && (
          <SelectField
            navigation={props.navigation}
            fieldName={i18n.t('language')}
            message={i18n.t('language')}
            options={languages}
            selected={language ?? null}
            onChange={(option) => props.onLanguageChange((option as (typeof languages)[number]).id)}
            checkboxType="simple"
            backButtonVisible
            closeModal
          />
        )}
        <components.LocationDetails
          navigation={props.navigation}
          hasUnsavedChanges={props.hasUnsavedChanges}
          changeLocationCallback={props.changeLocation}
          isRegistration={false}
          isCovered={props.isLoading || props.isSaving}
          errors={errors}
        />
        <Button
          label={i18n.t('savingUserToast.success.title')}
          onPress={save}
          style={styles.save}
          testID="account:id/save"
        />
        <View style={[styles.band, { backgroundColor: baseColors.grey85 }]} />
        <DeleteAccount
          email={props.email}
          onEmailChange={props.onEmailChange}
          deleteAccount={props.deleteAccount}
        />
      </ProfileEditorContainer>
    );
  }),
);

/**
 * The negative margin widens the band by `commonPadding` on either side, beyond the column of
 * fields.
 */
const styles = StyleSheet.create({
  save: { marginTop: spacing.s3 },
  band: { height: spacing.s2, marginVertical: spacing.s5, marginHorizontal: -commonPadding },
});
