import { useTranslator } from '@/core/hooks/useTranslator';

import { NameFields } from '../NameFields';
import { ProfileEditorContainer } from '../ProfileEditorContainer';
import { WithUnsavedChangesWrapper } from '../UnsavedChangesWrapper';

import { WithNameEditorBase } from './useNameEditor';

/** Changes how the member is called. */
export const NameEditor = WithUnsavedChangesWrapper(
  WithNameEditorBase(function NameEditor({ fields, errors, updateUserValue, ...props }) {
    const i18n = useTranslator();
    return (
      <ProfileEditorContainer {...props} subtitle={i18n.t('name')} onSave={props.saveChanges}>
        <NameFields {...{ fields, errors, updateUserValue }} onSubmit={props.saveChanges} />
      </ProfileEditorContainer>
    );
  }),
);
