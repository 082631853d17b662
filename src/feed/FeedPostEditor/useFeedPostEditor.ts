import { useEffect, useRef, useState } from 'react';

import { actions as core, selectors as coreSelectors } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import { ALERT_TIMEOUT } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { NavigationEvent, ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { openInapropriateContentAlert, type InappropriateKind } from '@/core/utils';
import { useTimers } from '@/core/utils/timers';
import { constants as settings, selectors as privacy } from '@/settings';
import { ActionSheet, dismissAllModals, type SelectOption } from '@/ui';

import * as actions from '../actions';
import { STREAM_ITEM_TYPE_SLUGS } from '../constants';
import * as selectors from '../selectors';
import type { AudienceOption, StreamItem, StreamPostRequest } from '../types';

import { getInitConfig, joinLink } from './draft';

export interface FeedPostEditorProps extends ScreenProps {
  /** The post to edit. */
  streamItemId?: string | number;
  showVisibilityControl?: boolean;
  /** The feed that gets a new post. */
  postParams?: Pick<StreamPostRequest, 'postToEntityType' | 'postToEntityId'>;
  /** The name of that feed's challenge, event or community. */
  title?: string;
}

/** Under which the editor's link preview is kept. */
const PREVIEW = 'post';

/**
 * Asks before the screen goes, whichever way the member leaves it, and then takes them where they wanted to go;
 * `leave` goes without asking.
 */
function useDraftGuard({ navigation, route }: ScreenProps, isChanged: boolean) {
  const i18n = useTranslator();
  const isLeaving = useRef(false);
  const leave = () => {
    isLeaving.current = true;
    closeScreen({ navigation, route });
  };
  const ask = useEffectEvent((event: NavigationEvent) => {
    if (!isChanged) return;
    event.preventDefault();
    ActionSheet.open(
      [{ title: i18n.t('discardPost'), onPress: () => navigation.dispatch(event.data!.action) }],
      0,
      i18n.t('discardPostMessage'),
      navigation,
    );
  });
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!isLeaving.current) ask(event);
      }),
    [navigation],
  );
  return {
    leave,
    allowLeaving() {
      isLeaving.current = true;
    },
  };
}

export const WithFeedPostEditorBase = withLogic(function useFeedPostEditor(
  props: FeedPostEditorProps,
) {
  const { navigation, streamItemId = '', showVisibilityControl = false, postParams, title } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const timers = useTimers();

  const post = useAppSelector((state) => selectors.getFeed(state, streamItemId));
  const options = useAppSelector(selectors.getShareWithFiltersForSelect);
  const contentError = useAppSelector(selectors.getContentError);
  const preview = useAppSelector((state) => coreSelectors.getPreview(state, PREVIEW));
  const isInformed = useAppSelector((state) =>
    privacy.isHiddenTextOrNotEnabled(state, settings.PRIVACY_SLUGS.NEW_POST_INFO),
  );

  const [draft] = useState(() => getInitConfig(post));
  const { isEditing, openingText } = draft;
  const [postText, setPostText] = useState(draft.postText);
  const [validatedLink, setValidatedLink] = useState(draft.validatedLink);
  const [addedImageUrl, setAddedImageUrl] = useState(draft.addedImageUrl);
  /** Base64 of a new photo, and the same as an address; "" once it was removed. */
  const [photo, setPhoto] = useState<{ data?: string; address?: string }>({});
  const [visibleTo, setVisibleTo] = useState<AudienceOption | null>(null);
  const [error, setError] = useState(false);

  const audience = visibleTo ?? options.find(({ isDefault }) => isDefault) ?? options[0];
  const isChangesPresent = Boolean(
    photo.data || addedImageUrl || validatedLink || (postText && postText !== openingText),
  );
  const clearError = () =>
    dispatch(isEditing ? actions.clearUpdateStreamError() : actions.clearPostStreamError());
  const clear = () => {
    dispatch(core.clearUrlPreview(PREVIEW));
    clearError();
  };
  // What another editor has left, and what this one leaves.
  const clearErrors = useEffectEvent(clear);
  useEffect(() => {
    clearErrors();
    return () => clearErrors();
  }, []);

  const deletePhoto = () => {
    setPhoto({ data: '', address: '' });
    setAddedImageUrl('');
  };
  const { isSending, send } = useSubmit<StreamItem>(() => leave(), {
    navigation,
    onFailure() {
      if (!contentError) return;
      const { type } = contentError as { type?: InappropriateKind };
      const discard = () => {
        clearError();
        allowLeaving();
        dismissAllModals(navigation);
      };
      timers.setTimeout(
        () => openInapropriateContentAlert(type, discard, deletePhoto),
        ALERT_TIMEOUT,
      );
    },
  });

  // What is being sent can't be discarded any more.
  const { leave, allowLeaving } = useDraftGuard(props, isChangesPresent && !isSending);

  const createOrUpdatePost = () => {
    clearError();
    if (!postText && !validatedLink && !photo.data) {
      setError(true);
      return;
    }
    const text = joinLink(postText, validatedLink);
    const edit = { streamItemId, text, ...(!addedImageUrl && { picture: photo.data ?? '' }) };
    const body: StreamPostRequest = {
      text,
      streamItemTypeSlug: STREAM_ITEM_TYPE_SLUGS.status_update,
      picture: photo.data,
      ...postParams,
      ...(showVisibilityControl && { shareWithFilterId: audience?.filterId }),
    };
    send(() => dispatch(isEditing ? actions.updateStream(edit) : actions.postStream(body)));
  };

  return {
    heading: title ? `${i18n.t('new_post_in')} ${title}` : i18n.t('new_post'),
    isEditing,
    isInformed,
    isSending,
    postText,
    validatedLink,
    image: photo.address || addedImageUrl,
    preview: (preview as StreamItem | undefined)?.streamItemDisplay?.streamItemMedia,
    errorText: error ? i18n.t('shareErrorText') : '',
    audienceOptions: !isEditing && showVisibilityControl ? options : null,
    audience,
    canPost: Boolean(postText || photo.address || addedImageUrl),
    textChanged(text: string) {
      setPostText(text);
      setError(false);
    },
    onFilterChange(option: SelectOption | SelectOption[]) {
      setVisibleTo(option as AudienceOption);
      setError(false);
    },
    onLinkChange(link: string) {
      dispatch(core.clearUrlPreview(PREVIEW));
      if (link) void dispatch(core.getUrlPreview(PREVIEW, link));
      setValidatedLink(link);
    },
    addPhoto(data: string, address: string) {
      setPhoto({ data, address });
      setAddedImageUrl('');
    },
    deletePhoto,
    createOrUpdatePost,
  };
});
