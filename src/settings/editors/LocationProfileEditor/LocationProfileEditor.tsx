import { components } from '@/access';

import { ProfileEditorContainer } from '../ProfileEditorContainer';
import { WithUnsavedChangesWrapper } from '../UnsavedChangesWrapper';

import { WithLocationProfileEditorBase } from './useLocationProfileEditor';

/** Changes where the member works. */
export const LocationProfileEditor = WithUnsavedChangesWrapper(
  WithLocationProfileEditorBase(function LocationProfileEditor({ changeLocation, ...props }) {
    return (
      <ProfileEditorContainer {...props} subtitle={props.title} onSave={props.submit}>
        <components.LocationDetails
          navigation={props.navigation}
          hasUnsavedChanges={props.hasUnsavedChanges}
          changeLocationCallback={changeLocation}
          isRegistration={false}
          isCovered={props.isLoading || props.isSaving}
          errors={props.errors}
        />
      </ProfileEditorContainer>
    );
  }),
);
