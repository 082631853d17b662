import { Pressable, StyleSheet } from 'react-native';

import { baseColors } from '@/theme';
import { Button, Text } from '@/ui';

import { WithJoinButtonBase } from './useJoinButton';

const BUTTON_TYPES = { outlined: 'outlined', processing: 'processing' } as const;

/** Lets a member join the event, challenge or community of a post from its card. */
export const JoinButton = WithJoinButtonBase(function JoinButton(props) {
  const { streamItemId, buttonStyle, noteText, isButtonShown, isJoining, label, join } = props;
  if (noteText) {
    return (
      <Text size="smRegular" color={baseColors.grey40} style={buttonStyle}>
        {noteText}
      </Text>
    );
  }
  if (!isButtonShown) return null;
  return (
    // Keeps presses from the card, on the waiting button too.
    <Pressable
      testID={`joinBtn:id/${streamItemId}`}
      accessible={false}
      accessibilityLabel={label}
      onPress={() => {}}
      style={[styles.box, buttonStyle]}
    >
      <Button
        size="medium"
        fullWidth
        type={isJoining ? BUTTON_TYPES.processing : BUTTON_TYPES.outlined}
        label={label}
        spinnerLabel={label}
        spinnerColor={baseColors.secondary}
        activeOpacity={isJoining ? 1 : 0.2}
        onPress={join}
      />
    </Pressable>
  );
});

const styles = StyleSheet.create({ box: { alignSelf: 'stretch' } });
