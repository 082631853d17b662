import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Input, ModalKeyboardSpacer } from '@/ui';

import { isLink } from './draft';

interface Props {
  isOpen: boolean;
  link: string;
  close: () => void;
  onLinkChange: (link: string) => void;
}

/** What is typed stays when the dialog closes without saving it. */
const WithFeedPostEditorLinkBase = withLogic(function useFeedPostEditorLink(props: Props) {
  const i18n = useTranslator();
  const [link, setLink] = useState(props.link);
  const [invalidUrl, setInvalidUrl] = useState('');
  return {
    entry: link,
    invalidUrl,
    linkChanged: setLink,
    validateUrl() {
      const isValid = !link || isLink(link);
      setInvalidUrl(isValid ? '' : i18n.t('invalidUrl'));
      if (!isValid) return;
      props.onLinkChange(link);
      props.close();
    },
  };
});

/** Asks for the link that goes with a post. */
export const FeedPostEditorLink = WithFeedPostEditorLinkBase(function FeedPostEditorLink(props) {
  const { isOpen, close, entry, invalidUrl, linkChanged, validateUrl } = props;
  const i18n = useTranslator();
  return (
    <Modal transparent animationType="fade" visible={isOpen} onRequestClose={close}>
      <View style={[styles.screen, { backgroundColor: baseColors.modalBackgroundColor }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={i18n.t('close')}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.card, { backgroundColor: baseColors.white }]}>
          <Input
            name={i18n.t('insertLink')}
            placeholder={i18n.t('sampleLink')}
            value={entry}
            onChangeText={linkChanged}
            error={invalidUrl}
            autoFocus
            autoCorrect={false}
            autoCapitalize="none"
            keyboardType="url"
            testID="postEditor:id/link"
          />
          <Button label={i18n.t('save')} onPress={validateUrl} testID="postEditor:id/saveLink" />
        </View>
        <ModalKeyboardSpacer />
      </View>
    </Modal>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: commonPadding },
  card: { padding: commonPadding, borderRadius: spacing.s2 },
});
