import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors } from '@/theme';
import { BlockingLoading, ImageUploader, renderBackButton } from '@/ui';

import { createCommunity, updateNewCommunity } from '../actions';
import { CREATE_COMMUNITY_ITEM_IDS as ITEMS } from '../constants';
import { getNewCommunity, isCreatingCommunity } from '../selectors';

import type { StepProps } from './nextScreens';
import { renderNextButton } from './renderNextButton';

/** Sends what the wizard has gathered, unless an earlier press is still under way. */
const createGathered = (): AppThunk<Promise<unknown>> => async (dispatch, getState) =>
  isCreatingCommunity(getState())
    ? undefined
    : dispatch(createCommunity(getNewCommunity(getState())));

export const WithCreateCommunityImageBase = withLogic(function useCreateCommunityImage({
  navigation,
  onPress,
}: StepProps) {
  const dispatch = useAppDispatch();
  const { picture = null } = useAppSelector(getNewCommunity);
  const isUnderWay = useAppSelector(isCreatingCommunity);
  const { isSending, send } = useSubmit(() => onPress({ id: ITEMS.created }), { navigation });
  return {
    i18n: useTranslator(),
    picture: picture ? `data:image/jpeg;base64,${picture}` : undefined,
    // Whoever has gone back meanwhile waits for what was sent before.
    isCreating: isSending || isUnderWay,
    changePicture: (base64?: string) => dispatch(updateNewCommunity({ picture: base64 ?? null })),
    create: () =>
      send(() => {
        onPress({ id: ITEMS.finalize, data: { picture } });
        return dispatch(createGathered());
      }),
  };
});

/** The last step: a picture, and the creation. */
export const CreateCommunityImage = WithCreateCommunityImageBase(
  function CreateCommunityImage(props) {
    const { i18n, navigation } = props;
    const create = useEffectEvent(props.create);
    useEffect(() => {
      renderBackButton(navigation);
      renderNextButton(navigation, i18n.t('create'), () => create());
    }, [i18n, navigation]);
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <ImageUploader
          entityType="community"
          picture={props.picture}
          fileChanged={props.changePicture}
          navigation={navigation}
        />
        <BlockingLoading isLoading={props.isCreating} />
      </View>
    );
  },
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
