import { StyleSheet, View } from 'react-native';

import { baseColors, IS_SMALL_SCREEN_HEIGHT, modalStyle, spacing } from '@/theme';
import { Button, CloseButton, HtmlView, Image, ScrollView, Text } from '@/ui';
import { routeScreen } from '@/ui/routeScreen';

import { NEW_FEATURE_MODAL_MAX_WIDTH } from '../constants';

import { Pulse } from './Pulse';
import { withNewFeatureModalBase } from './useNewFeatureModal';

/** Tells once of something new. */
export const NewFeatureModal = routeScreen(
  withNewFeatureModalBase(function NewFeatureModal(props) {
    const { title, text, buttonText, picture, animatedIcon, onButton, onClose } = props;
    return (
      <View accessibilityViewIsModal style={modalStyle.screenContainer}>
        <View style={[modalStyle.bodyContainerNoPadding, styles.card]}>
          <ScrollView alwaysBounceVertical={false}>
            <CloseButton size={spacing.s4} onPress={onClose} containerStyle={styles.close} />
            <View style={styles.column}>
              {picture ? (
                <Image source={picture} style={styles.picture} contentFit="contain" />
              ) : (
                <Pulse icon={animatedIcon} />
              )}
              {title ? (
                <Text role="heading" size="lgBold" style={styles.title}>
                  {title}
                </Text>
              ) : null}
              <HtmlView value={text} style={styles.text} />
            </View>
            <View style={styles.divider} />
            <Button type="text" label={buttonText} onPress={onButton} />
          </ScrollView>
        </View>
      </View>
    );
  }),
);

const isSmall = IS_SMALL_SCREEN_HEIGHT;

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: NEW_FEATURE_MODAL_MAX_WIDTH,
    alignSelf: 'center',
    marginHorizontal: 0,
    marginVertical: isSmall ? spacing.s1 : 0,
  },
  close: {
    alignSelf: 'flex-end',
    padding: isSmall ? spacing.s2 : spacing.s5,
    paddingTop: isSmall ? spacing.s0 : spacing.s5,
  },
  column: {
    alignItems: 'center',
    paddingHorizontal: isSmall ? spacing.s3 : spacing.s5,
    paddingBottom: spacing.s5,
  },
  picture: { width: 296, height: 216, maxWidth: '100%' },
  title: { textAlign: 'center', marginTop: spacing.s3 },
  text: { textAlign: 'center', color: baseColors.grey40, marginTop: spacing.s1 },
  divider: { height: 1, backgroundColor: baseColors.grey70 },
});
