import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { CreateEntities, Input, renderBackButton } from '@/ui';

import { updateNewCommunity } from '../actions';
import { CREATE_COMMUNITY_ITEM_IDS } from '../constants';
import { getNewCommunity } from '../selectors';

import type { StepProps } from './nextScreens';
import { renderNextButton } from './renderNextButton';

export const WithCreateCommunityDescriptionBase = withLogic(function useCreateCommunityDescription({
  onPress,
}: StepProps) {
  const dispatch = useAppDispatch();
  const { description = '' } = useAppSelector(getNewCommunity);
  return {
    i18n: useTranslator(),
    description,
    changeDescription: (text: string) => dispatch(updateNewCommunity({ description: text })),
    next: () => onPress({ id: CREATE_COMMUNITY_ITEM_IDS.image, data: { description } }),
  };
});

const FIELD_HEIGHT = 100;

/** What the new community is about, if its maker wants to tell. */
export const CreateCommunityDescription = WithCreateCommunityDescriptionBase(
  function CreateCommunityDescription(props) {
    const { i18n, navigation } = props;
    const next = useEffectEvent(props.next);
    useEffect(() => {
      renderBackButton(navigation);
      renderNextButton(navigation, i18n.t('next'), () => next());
    }, [i18n, navigation]);
    return (
      <CreateEntities.Page
        title={i18n.t('createCommunityFlow.stepDescription.title')}
        subtitle={i18n.t('createCommunityFlow.stepDescription.subTitle')}
      >
        <Input
          testID="createCommunity:id/description"
          name={i18n.t('createCommunityFlow.stepDescription.descriptionPlaceholder')}
          value={props.description}
          onChangeText={props.changeDescription}
          autoCorrect={false}
          multiline
          blurOnSubmit={false}
          maxLength={Infinity}
          heightInputContainerStyle={styles.field}
        />
      </CreateEntities.Page>
    );
  },
);

const styles = StyleSheet.create({ field: { height: FIELD_HEIGHT } });
