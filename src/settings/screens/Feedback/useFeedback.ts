/*
 * Runs the message form: it picks what the message is about, keeps the text, checks it and posts
 * it. The chosen option decides the title, the placeholder and the texts for success and failure.
 * On submit, a text that is empty or too long is answered with a toast; any other is posted
 * through useSubmit, which also gets the callback that closes the screen.
 */
import { useState } from 'react';

import { closeScreen } from '@/core/closeScreen';
import { PLATFORMS_GENERAL } from '@/core/constants';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { getCurrentUserId, getCurrentUserPartnerId } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getFullAppVersion } from '@/core/version';
import { DeviceInfo } from '@/platform/device';

import { clearFeedbackError, postFeedback } from '../../actions';
import { INPUT_MAX_LENGTH, LIST_ITEM_TYPES } from '../../constants';
import { getFeedbackError, getFeedbackMetadata } from '../../selectors';
import type { FeedbackOption } from '../../types';

interface Props extends ScreenProps {
  /** What the form is for; general feedback when left out. */
  option?: FeedbackOption;
}

/** Where the texts of each kind of message begin; questions have those of all other kinds. */
const KINDS: Record<string, string | undefined> = {
  technical: 'report_issue',
  feedback: 'feedback',
};

export const WithFeedbackBase = withLogic(function useFeedback(props: Props) {
  const { navigation, route } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getCurrentUserId);
  const partnerId = useAppSelector(getCurrentUserPartnerId);
  const feedbackError = useAppSelector(getFeedbackError);
  const general = useAppSelector(getFeedbackMetadata).find(
    ({ type }) => type === LIST_ITEM_TYPES.feedback,
  );
  // A prop wins over the route parameter, and that over the general feedback entry of the loaded
  // metadata. Without all three the option stays undefined, and the code below falls back to the
  // general texts.
  const option = props.option ?? (route.params?.option as FeedbackOption | undefined) ?? general;
  const isHelp = option?.type === LIST_ITEM_TYPES.help;
  const [feedbackText, onChange] = useState('');
  const { isSending, send } = useSubmit(() => closeScreen({ navigation, route }), { navigation });

  // A text of exactly the maximum length is still accepted. The length counts UTF-16 units, so
  // many emoji take two or more.
  const isCharsExceeded = feedbackText.length > INPUT_MAX_LENGTH;
  // Spaces and line breaks count as text, so a message made of them isn't empty.
  const isFeedbackEmpty = feedbackText.length === 0;

  // Labels and values are joined with nothing between them, so any space or line break has to come
  // from the translations. A null or undefined value adds nothing to the message.
  const composeMessage = () =>
    [
      [i18n.t('feedback_email_message'), feedbackText],
      [i18n.t('feedback_email_user_id'), userId],
      [i18n.t('feedback_email_device'), DeviceInfo.model],
      [i18n.t('feedback_email_os_version'), `${DeviceInfo.systemName} ${DeviceInfo.systemVersion}`],
      [i18n.t('feedback_email_app_version'), getFullAppVersion()],
    ]
      .flat()
      .join('');

  const getSubmitParams = () => {
    // No option means feedback, and a slug outside the table means a question. The slug
    // 'technical' leads to 'report_issue_success_title' and its two companions.
    const kind = option ? (KINDS[option.slug] ?? 'ask_question') : 'feedback';
    // The order matters, as the three texts are spread into consecutive arguments of postFeedback;
    // the const tuple lets the compiler check their number.
    return [
      i18n.t(`${kind}_success_title`),
      i18n.t(`${kind}_success_msg`),
      i18n.t(`${kind}_failure_msg`),
    ] as const;
  };

  // Note that addToast takes the message before the title.
  const refuse = (kind: 'char_limit' | 'empty') =>
    dispatch(
      addToast(
        TOAST_TYPES.DANGER,
        undefined,
        i18n.t(`feedback_${kind}_toast_msg`),
        i18n.t(`feedback_${kind}_toast_title`),
      ),
    );

  // Only help entries bring their own title and description, and backslashes are removed from the
  // latter. In the counter a space stands before the number but none after it, so the second text
  // must bring its own.
  return {
    feedbackText,
    onChange,
    isLoading: isSending,
    isCharsExceeded,
    title: isHelp ? option.title : i18n.t('feedbackTitle'),
    description: isHelp
      ? (option.description ?? '').replaceAll('\\', '')
      : i18n.t('feedbackDescription'),
    placeholder: option?.placeholder,
    charsRemainingText: isCharsExceeded
      ? i18n.t('feedback_char_limit')
      : `${i18n.t('feedback_char_length_msg_1')} ${feedbackText.length}${i18n.t('feedback_char_length_msg_2')}`,
    submitFeedback() {
      if (isCharsExceeded) refuse('char_limit');
      else if (isFeedbackEmpty) refuse('empty');
      else {
        // The message is composed when the send runs, from the text of the render in which submit
        // was pressed.
        send(() =>
          dispatch(
            postFeedback(
              feedbackText,
              composeMessage(),
              ...getSubmitParams(),
              PLATFORMS_GENERAL.mobile,
              partnerId,
              option?.id,
            ),
          ),
        );
      }
      // Runs after a refusal as well as after a send, without waiting for the answer. It tests the
      // error known at the last render, thus one from an earlier attempt.
      if (feedbackError) dispatch(clearFeedbackError());
    },
  };
});
