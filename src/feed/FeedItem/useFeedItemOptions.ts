import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { Id } from '@/core/types';
import { ActionSheet, Alert } from '@/ui';

import * as actions from '../actions';
import { STREAM_ITEM_TYPE_SLUGS } from '../constants';
import { getFeed } from '../selectors';

const { status_update, add_activities, add_notification } = STREAM_ITEM_TYPE_SLUGS;
const KINDS: (string | undefined)[] = [status_update, add_activities, add_notification];

interface Props {
  streamItemId: Id;
  navigation: AppNavigation;
}

export const WithFeedItemOptionsBase = withLogic(function useFeedItemOptions({
  streamItemId,
  navigation,
}: Props) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const post = useAppSelector((state) => getFeed(state, streamItemId));
  const userId = useAppSelector(core.getCurrentUserId);

  const isOwner = String(post?.owner?.userId) === String(userId);
  const isOthersToo = !post?.adminStreamItemId;
  const ownerName = post?.owner?.firstName ?? '';

  const confirm = (title: string, text: string, hiding: boolean) =>
    Alert.alert?.(title, text, [
      {
        text: i18n.t('ok'),
        isPrimary: true,
        onPress: () => void dispatch(actions.moderateStream(streamItemId, hiding)),
      },
      { text: i18n.t('button_cancel'), style: 'cancel' },
    ]);

  const edit = {
    title: i18n.t('editPost'),
    onPress: () => navigateFrom(navigation, ROUTES.feedPostEditor(), { streamItemId }),
  };
  const remove = {
    title: i18n.t('deletePost'),
    onPress: () => void dispatch(actions.deleteStream(streamItemId)),
  };
  const hideTitle = i18n.t('hidePost', { ownerName });
  const hide = {
    title: hideTitle,
    onPress: () => confirm(hideTitle, i18n.t('moderateHideUserDescription'), true),
  };
  const report = {
    title: i18n.t('moderate'),
    onPress: () => confirm(i18n.t('moderate'), i18n.t('moderateDescription'), false),
  };

  const getOptions = () => {
    if (!isOwner) return isOthersToo ? [hide, report] : [];
    return post?.streamItemTypeSlug === status_update ? [edit, remove] : [remove];
  };
  return {
    label: i18n.t('menu'),
    isOptionsAvailable: KINDS.includes(post?.streamItemTypeSlug) && (isOthersToo || isOwner),
    openOptions() {
      const options = getOptions();
      ActionSheet.open(options, isOwner ? options.length - 1 : 0, undefined, navigation);
    },
  };
});
