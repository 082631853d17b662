import { useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslator } from '@/core/hooks/useTranslator';
import { UPLOAD_IMAGE_QUALITY, UPLOAD_IMAGE_SIZE } from '@/core/constants';
import type { ViewProps } from '@/core/logic';
import { components, constants } from '@/settings';
import { baseColors, commonPadding, spacing, tabBarIconWidth, tabbarHeight } from '@/theme';
import {
  ActionSheet,
  Avatar,
  Button,
  CirclesSpinner,
  Icon,
  ImagePicker,
  IOSKeyboardSpacer,
  renderBackModalButton,
  ScrollView,
  SelectField,
  Text,
  TextArea,
} from '@/ui';

import { FeedPostEditorLink } from './FeedPostEditorLink';
import { FeedPostEditorPreview } from './FeedPostEditorPreview';
import { WithFeedPostEditorBase } from './useFeedPostEditor';

type Props = ViewProps<typeof WithFeedPostEditorBase>;

const NOTICE_POSITION = {
  width: tabBarIconWidth,
  height: tabbarHeight / 5,
  pageX: 1,
  pageY: 1,
};

const PHOTO_LIMITS = {
  maxWidth: UPLOAD_IMAGE_SIZE,
  maxHeight: UPLOAD_IMAGE_SIZE,
  quality: UPLOAD_IMAGE_QUALITY,
};

/** Whom a new post is for. */
function Audience({ audienceOptions, audience, onFilterChange, navigation }: Props) {
  const i18n = useTranslator();
  if (!audienceOptions) return null;
  return (
    <SelectField
      fieldName={i18n.t('postVisibleTo')}
      options={audienceOptions}
      selected={audience}
      checkboxType="simple"
      backButtonVisible
      closeModal
      navigation={navigation}
      onChange={onFilterChange}
    >
      <View style={[styles.audience, { borderColor: baseColors.grey70 }]}>
        <Text size="smMedium" color={baseColors.secondary} numberOfLines={1} style={styles.label}>
          {audience?.label}
        </Text>
        <Icon name="caret-down" type="solid" size={spacing.s3} color={baseColors.secondary} />
      </View>
    </SelectField>
  );
}

function openPhotoSheet(
  { image, addPhoto, deletePhoto, navigation }: Props,
  t: (key: string) => string,
) {
  Keyboard.dismiss();
  const pick = (isCamera: boolean) => () =>
    ImagePicker.open(
      isCamera,
      ({ didCancel, base64, type }) => {
        if (didCancel || !base64) return;
        addPhoto(base64, `data:${type || 'image/jpeg'};base64,${base64}`);
      },
      PHOTO_LIMITS,
      navigation,
    );
  const options = [
    { title: t('takePhoto'), onPress: pick(true) },
    { title: t('choosePhoto'), onPress: pick(false) },
    ...(image ? [{ title: t('deletePhoto'), onPress: deletePhoto }] : []),
  ];
  ActionSheet.open(options, image ? options.length - 1 : undefined, undefined, navigation);
}

/** Where a member writes a post, or changes one. */
export const FeedPostEditor = WithFeedPostEditorBase(function FeedPostEditor(props) {
  const { navigation, heading, image, validatedLink, isInformed, isSending, errorText } = props;
  const i18n = useTranslator();
  const [isLinkModalOpen, setLinkModalOpen] = useState(false);
  const showLinkModal = () => setLinkModalOpen(true);
  const showPicker = () => openPhotoSheet(props, i18n.t);

  useLayoutEffect(() => {
    navigation.setOptions({ title: heading });
    // A draft is asked about as the screen goes.
    renderBackModalButton(navigation, false, () => navigation.goBack());
  }, [heading, navigation]);

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <FeedPostEditorLink
        isOpen={isLinkModalOpen}
        link={validatedLink}
        close={() => setLinkModalOpen(false)}
        onLinkChange={props.onLinkChange}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Audience {...props} />
        {isInformed ? (
          <>
            <View style={styles.writing}>
              <Avatar isCurrentUser disablePress />
              <TextArea
                autoFocus
                testID="postEditor:id/text"
                placeholder={i18n.t('share_smth')}
                value={props.postText}
                onChangeText={props.textChanged}
                style={styles.text}
              />
            </View>
            <FeedPostEditorPreview
              image={image}
              isEditing={props.isEditing}
              preview={props.preview}
              link={validatedLink}
              showLinkModal={showLinkModal}
              showPicker={showPicker}
            />
          </>
        ) : (
          <View style={styles.notice}>
            <components.PrivacyTooltip
              slug={constants.PRIVACY_SLUGS.NEW_POST_INFO}
              position={NOTICE_POSITION}
            />
          </View>
        )}
      </ScrollView>
      {errorText ? (
        <Text size="smRegular" color={baseColors.dangerDarker} style={styles.error}>
          {errorText}
        </Text>
      ) : null}
      <View style={[styles.footer, { borderTopColor: baseColors.grey80 }]}>
        <Button
          type="text"
          size="medium"
          label={i18n.t('postLink')}
          icon={<Icon name="link" type="light" size={spacing.s4} color={baseColors.secondary} />}
          onPress={showLinkModal}
        />
        <Button
          type="text"
          size="medium"
          label={i18n.t('photo')}
          icon={<Icon name="camera" type="light" size={spacing.s4} color={baseColors.secondary} />}
          onPress={showPicker}
        />
        <View style={styles.space} />
        <Button
          size="medium"
          label={i18n.t('postCommentButton')}
          disabled={!props.canPost}
          onPress={props.createOrUpdatePost}
          testID="postEditor:id/post"
        />
      </View>
      <IOSKeyboardSpacer hasMargin={false} />
      <CirclesSpinner isVisible={isSending} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, padding: commonPadding, gap: spacing.s3 },
  audience: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s0,
    minHeight: spacing.s8,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: spacing.s4,
  },
  label: { flexShrink: 1 },
  /** Right below the audience, of which it speaks, and as wide as the window. */
  notice: { marginHorizontal: -commonPadding, marginTop: -spacing.s3, flexGrow: 1 },
  writing: { flexGrow: 1, flexDirection: 'row', gap: spacing.s2 },
  text: { flex: 1, minHeight: 120, paddingTop: spacing.s1 },
  error: { paddingHorizontal: commonPadding, paddingBottom: spacing.s1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s1,
    paddingVertical: spacing.s1,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  space: { flex: 1 },
});
