import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, useEffect, useLayoutEffect, useRef } from 'react';
import {
  Keyboard,
  RefreshControl,
  StyleSheet,
  View,
  type ScrollView as NativeScrollView,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslator } from '@/core/hooks/useTranslator';
import { ALERT_TIMEOUT } from '@/core/constants';
import { useTimers } from '@/core/utils/timers';
import { components, constants } from '@/settings';
import {
  baseColors,
  commonPadding,
  spacing,
  statusBarHeight,
  tabbarHeight,
  tabBarIconWidth,
  windowSize,
} from '@/theme';
import {
  Avatar,
  Button,
  CirclesSpinner,
  IOSKeyboardSpacer,
  MissingContent,
  ScrollView,
  TextArea,
  type TextAreaHandle,
} from '@/ui';

import { FeedItem } from '../FeedItem';

import { WithFeedDetailsBase } from './useFeedDetails';

const INPUT_MAX_LENGTH = 200;

const NOTICE_POSITION = {
  width: tabBarIconWidth / 2,
  height: tabbarHeight,
  pageX: tabBarIconWidth,
  pageY: windowSize.height - tabbarHeight / 5 - statusBarHeight,
};

/** One post with what others say to it, and the field for saying something. */
export const FeedDetails = WithFeedDetailsBase(function FeedDetails(props) {
  const { navigation, streamItemId, hasPost, isLoading, isEditable, isSendDisabled } = props;
  const i18n = useTranslator();
  const timers = useTimers();
  const page = useRef<NativeScrollView>(null);
  const field = useRef<TextAreaHandle>(null);
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  // Above the tabs the screen reaches down to the phone's edge.
  const inset = useSafeAreaInsets().bottom;
  const room = tabBar ? 0 : inset;

  useLayoutEffect(() => {
    navigation.setOptions({ headerTintColor: baseColors.secondary });
  }, [navigation]);

  // Once: a later load must not bring the keyboard back.
  const isFocusDue = useRef(Boolean(props.autoFocus));
  useEffect(() => {
    if (isLoading || !isFocusDue.current) return;
    isFocusDue.current = false;
    if (isEditable) timers.setTimeout(() => field.current?.focus(), ALERT_TIMEOUT);
  }, [isEditable, isLoading, timers]);

  const scrollToEnd = () => timers.setTimeout(() => page.current?.scrollToEnd({ animated: true }));
  const send = () => {
    if (isSendDisabled) return;
    props.postComment();
    scrollToEnd();
    Keyboard.dismiss();
  };

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={page}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={props.refresh} />}
      >
        {hasPost ? (
          <FeedItem
            isDetails
            streamItemId={streamItemId}
            navigation={navigation}
            commentProps={props.commentProps}
          />
        ) : isLoading ? null : (
          <MissingContent
            text={i18n.t('contentIsDeletedOrInappropriate')}
            hasFailed={props.hasFailed}
            onRetry={props.refresh}
          />
        )}
      </ScrollView>
      {props.takesComments && (
        <>
          <components.PrivacyTooltip
            slug={constants.PRIVACY_SLUGS.COMMENT_TO_ACTION}
            position={NOTICE_POSITION}
            isFeedDetails
          />
          <View
            style={[
              styles.bar,
              { borderTopColor: baseColors.grey80, paddingBottom: spacing.s1 + room },
            ]}
          >
            <Avatar isCurrentUser disablePress />
            <TextArea
              ref={field}
              testID="post:id/comment"
              placeholder={`${i18n.t('addCommentPlaceholder')}...`}
              maxLength={INPUT_MAX_LENGTH}
              editable={isEditable}
              value={props.commentText}
              onChangeText={props.setCommentText}
              onFocus={scrollToEnd}
              returnKeyType="send"
              submitBehavior="blurAndSubmit"
              onSubmitEditing={send}
              style={[styles.field, { backgroundColor: baseColors.grey85 }]}
            />
            <Button
              type="text"
              size="medium"
              label={i18n.t('postCommentButton')}
              disabled={isSendDisabled}
              onPress={send}
              testID="post:id/send"
            />
          </View>
          <IOSKeyboardSpacer hasStickyFooter footerHeight={tabBar || room} hasMargin={false} />
        </>
      )}
      <CirclesSpinner isVisible={props.isPosting} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing.s3 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingLeft: commonPadding,
    paddingTop: spacing.s1,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  field: {
    flex: 1,
    maxHeight: 110,
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s1,
    borderRadius: spacing.s4,
  },
});
