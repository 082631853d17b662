import { StyleSheet, View } from 'react-native';

import { baseColors, footerHeight, isIphoneX, spacing } from '@/theme';
import { Button, CloseButton, Text } from '@/ui';

import { Backdrop } from '../tooltip/Backdrop';
import { Bubble } from '../tooltip/Bubble';

import { WithToolTipModalBase } from './useToolTipModal';

const ICON_SIZE = 20;

/** A card that explains what its arrow points at. */
export const ToolTipModal = WithToolTipModalBase(function ToolTipModal(props) {
  const { i18n, title, subtitle, text, hasSubtitle = true, hasCloseButton = true } = props;
  const { onClose, onBack, onNext, onGotIt, isDashboard, isFeedDetails, place, onLayout } = props;
  const isUnderNotch = isDashboard && !place.hasArrowOnTop && isIphoneX;

  const bubble = (
    <Bubble
      place={place}
      onLayout={onLayout}
      isInFlow={isFeedDetails}
      style={isUnderNotch && styles.belowNotch}
    >
      <View style={styles.header}>
        <Text role="heading" size="lgBold" style={styles.title}>
          {title}
        </Text>
        {hasCloseButton && <CloseButton size={ICON_SIZE} onPress={onClose} />}
      </View>
      {hasSubtitle && subtitle ? (
        <Text size="smRegular" color={baseColors.grey40} style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
      {text ? (
        <Text size="smRegular" style={styles.text}>
          {text}
        </Text>
      ) : null}
      {props.disclaimer}
      {onGotIt ? (
        <View style={[styles.gotIt, props.buttonGotItContainer]}>
          <Button isSmall style={styles.button} label={i18n.t('got_it')} onPress={onGotIt} />
        </View>
      ) : (
        <View style={styles.ways}>
          <Button
            isSmall
            type="whiteOutline"
            style={styles.button}
            label={i18n.t('back')}
            onPress={onBack}
          />
          <Button
            isSmall
            style={styles.button}
            label={props.nextButtonTitle ?? i18n.t('next')}
            onPress={onNext}
          />
        </View>
      )}
    </Bubble>
  );
  return (
    <Backdrop>{isFeedDetails ? <View style={styles.footer}>{bubble}</View> : bubble}</Backdrop>
  );
});

const styles = StyleSheet.create({
  belowNotch: { paddingTop: spacing.s8 },
  footer: { position: 'absolute', bottom: footerHeight, left: 0, right: 0 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s2 },
  title: { flex: 1 },
  subtitle: { marginTop: spacing.s0 },
  text: { marginTop: spacing.s1 },
  gotIt: { flexDirection: 'row', marginTop: spacing.s3 },
  ways: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spacing.s1,
    marginTop: spacing.s3,
  },
  button: { minWidth: 2 * spacing.s8 },
});
