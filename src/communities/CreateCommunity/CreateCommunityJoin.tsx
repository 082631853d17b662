import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { CreateEntities, List, renderTextButton } from '@/ui';

import { CommunityItem } from '../CommunityItem';
import { CREATE_COMMUNITY_ITEM_IDS } from '../constants';
import { getCommunitiesByName } from '../selectors';
import type { Community } from '../types';

import type { StepProps } from './nextScreens';

export const WithCreateCommunityJoinBase = withLogic(function useCreateCommunityJoin({
  onPress,
}: StepProps) {
  return {
    i18n: useTranslator(),
    communities: useAppSelector(getCommunitiesByName),
    skip: () => onPress({ id: CREATE_COMMUNITY_ITEM_IDS.privateCommunityName }),
  };
});

const keyExtractor = ({ id }: Community) => String(id);

/** Offers the communities whose names are like the new one's. */
export const CreateCommunityJoin = WithCreateCommunityJoinBase(function CreateCommunityJoin(props) {
  const { i18n, navigation } = props;
  const skip = useEffectEvent(props.skip);
  useEffect(() => {
    renderTextButton(navigation, i18n.t('skip'), true, undefined, () => skip());
  }, [i18n, navigation]);
  const renderItem = useCallback(
    ({ item }: { item: Community }) => <CommunityItem id={item.id} navigation={navigation} />,
    [navigation],
  );
  return (
    <List
      data={props.communities}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ListHeaderComponent={
        <CreateEntities.Header
          title={i18n.t('createCommunityFlow.stepJoin.title')}
          subtitle={i18n.t('createCommunityFlow.stepJoin.subTitle')}
          style={styles.header}
        />
      }
      style={{ backgroundColor: baseColors.white }}
    />
  );
});

const styles = StyleSheet.create({ header: { padding: spacing.s5 } });
