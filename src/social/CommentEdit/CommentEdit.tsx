/*
 * Draws the screen for changing a comment: a header of its own, the text field, a button to post
 * and a spinner. The text, the saving and the closing come from WithCommentEditBase as props,
 * while this component looks after the focus and the navigation header. Both the button and the
 * keyboard's send key lead to the same save.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ALERT_TIMEOUT } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  CirclesSpinner,
  Icon,
  IOSKeyboardSpacer,
  ScrollView,
  Text,
  TextArea,
  type TextAreaHandle,
} from '@/ui';
import { isFunction, routeScreen } from '@/ui/routeScreen';

import { WithCommentEditBase, type CommentEditProps } from './useCommentEdit';

/** Where the author of a comment changes it. */
const CommentEditView = WithCommentEditBase(function CommentEdit(props) {
  // `disabled` stops the button alone. The send key calls save regardless, which is why save
  // checks the text itself.
  const { navigation, text, setText, close, disabled, isPosting, save } = props;
  const i18n = useTranslator();
  const timers = useTimers();
  const field = useRef<TextAreaHandle>(null);

  // A layout effect runs before the screen is painted, so the navigator's header does not flash
  // above the one drawn here.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: false });
  }, [navigation]);
  useEffect(() => {
    // Focus waits a moment after mounting instead of being taken at once. The field may be gone by
    // then, hence the optional call.
    timers.setTimeout(() => field.current?.focus(), ALERT_TIMEOUT);
  }, [timers]);

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        <Text role="heading" size="lgBold" style={styles.title}>
          {i18n.t('edit')}
        </Text>
        <Button
          type="text"
          isNavigationButton
          accessibilityLabel={i18n.t('close')}
          testID="commentEdit:id/close"
          onPress={close}
          icon={<Icon name="times" type="light" size={spacing.s5} color={baseColors.black} />}
          style={styles.close}
        />
      </View>
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <TextArea
            ref={field}
            testID="commentEdit:id/text"
            placeholder={i18n.t('simplePlaceholder')}
            value={text}
            onChangeText={setText}
            returnKeyType="send"
            submitBehavior="blurAndSubmit"
            onSubmitEditing={save}
            style={styles.text}
          />
          <Button
            type="text"
            size="medium"
            label={i18n.t('postCommentButton')}
            onPress={save}
            disabled={disabled}
            textStyle={{ color: disabled ? baseColors.grey40 : baseColors.black }}
            style={styles.button}
            testID="commentEdit:id/save"
          />
        </ScrollView>
        <IOSKeyboardSpacer />
        <CirclesSpinner isVisible={isPosting} />
      </View>
    </SafeAreaView>
  );
});

/**
 * Saving depends on a function handed over in the route's parameters. Without it the editor could
 * not save, so its presence is the condition for this screen.
 */
export const CommentEdit = routeScreen(CommentEditView, ({ onEdit }: CommentEditProps) =>
  isFunction(onEdit),
);

/**
 * The close button is taken out of the layout so that the title stays centred across the full
 * width. The content grows to the height of the scroll view and the field takes up the rest, but
 * never less than 160.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { minHeight: 54, justifyContent: 'center' },
  title: { textAlign: 'center' },
  close: { position: 'absolute', right: 0 },
  content: { flexGrow: 1, padding: commonPadding },
  text: { flex: 1, minHeight: 160 },
  button: { alignSelf: 'flex-end' },
});
