import { useEffect } from 'react';

import { CREATE_ENTITY_MAX_NAME_LEN } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { dismissAllModals } from '@/core/utils/modals';
import { CreateEntities, Input, PublicVisibilitySwitch, renderBackModalButton } from '@/ui';

import { renderNextButton } from './renderNextButton';
import { WithCreateCommunityNameBase } from './useCreateCommunityName';

/** The first step: a name, and who may find the community. */
export const CreateCommunityName = WithCreateCommunityNameBase(function CreateCommunityName(props) {
  const { i18n, navigation, name, error, isPublic } = props;
  const clear = useEffectEvent(props.clear);
  const next = useEffectEvent(props.next);
  useEffect(() => {
    renderBackModalButton(navigation, false, (wizard) => dismissAllModals(wizard, false));
    renderNextButton(navigation, i18n.t('next'), () => next());
  }, [i18n, navigation]);
  // However the member leaves, the next creation begins empty.
  useEffect(() => () => clear(), []);
  return (
    <CreateEntities.Page
      title={i18n.t('createCommunityFlow.stepName.title')}
      subtitle={i18n.t('createCommunityFlow.stepName.subTitle')}
    >
      <Input
        testID="createCommunity:id/name"
        name={i18n.t('createCommunityFlow.stepName.namePlaceholder')}
        value={name}
        error={error}
        onChangeText={props.changeName}
        maxLength={CREATE_ENTITY_MAX_NAME_LEN}
      />
      <PublicVisibilitySwitch
        entityType="community"
        isPublic={isPublic}
        makePublic={props.togglePublic}
        navigation={navigation}
      />
    </CreateEntities.Page>
  );
});
