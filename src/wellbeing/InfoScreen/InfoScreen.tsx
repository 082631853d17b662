import { StyleSheet, View } from 'react-native';

import { Platform } from '@/platform/os';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, Layout, ScrollView, Text } from '@/ui';

import { WithInfoScreenBase } from './useInfoScreen';

export const INFO_SCREEN_ICON_SIZE = 120;
const TITLE_WIDTH = 270;

/** A page that tells something: icon, title, text, what the caller adds, and buttons at its foot. */
export const InfoScreen = WithInfoScreenBase(function InfoScreen(props) {
  const { i18n, isFernwise, title, icon, bodyText, customBody, customButtons, onClick } = props;
  const { hasNextButton = true, hasPadding = true, hasBorder, goalsPageNew = false } = props;
  const { onboardingNewDesign: isNew = false } = props;
  const isCentred = isNew && !goalsPageNew;
  return (
    <View style={styles.page}>
      <ScrollView
        style={styles.page}
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={[
          styles.content,
          hasPadding && { paddingHorizontal: isNew ? spacing.s5 : commonPadding },
          isCentred && styles.centred,
        ]}
      >
        <View style={[styles.header, isFernwise && styles.lowered]}>
          {icon ? (
            <Icon
              name={icon}
              type="light"
              size={INFO_SCREEN_ICON_SIZE}
              color={baseColors.primary}
            />
          ) : null}
          {title ? (
            <Text
              role="heading"
              style={[styles.title, isFernwise ? styles.wide : styles.narrow, props.headerStyles]}
            >
              {title}
            </Text>
          ) : null}
        </View>
        {goalsPageNew || (bodyText && !isNew) ? (
          <View style={[styles.body, props.textContainerStyle]}>
            <Text textBreakStrategy="simple" style={[styles.text, props.textStyle]}>
              {bodyText}
            </Text>
          </View>
        ) : null}
        {customBody}
      </ScrollView>
      <Layout.FixedModalFooterButton
        goalsPageNew={goalsPageNew}
        buttonContainer={[!hasBorder && styles.borderless, isCentred ? styles.roomy : styles.foot]}
      >
        {customButtons}
        {hasNextButton && <Button type="primary" label={i18n.t('next')} onPress={onClick} />}
      </Layout.FixedModalFooterButton>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseColors.white },
  content: { flexGrow: 1, paddingBottom: spacing.s3 },
  centred: { justifyContent: 'center' },
  header: { alignItems: 'center' },
  lowered: { marginTop: spacing.s5 },
  title: { ...appFonts.xlBold, textAlign: 'center', marginTop: spacing.s3 },
  narrow: { width: TITLE_WIDTH, marginBottom: spacing.s5 },
  wide: { marginBottom: spacing.s2 },
  body: {
    alignItems: 'center',
    ...(Platform.OS === 'android' && { paddingBottom: spacing.s2 }),
  },
  text: { ...appFonts.lgMedium, textAlign: 'center', marginBottom: spacing.s4 },
  borderless: { borderTopWidth: 0 },
  roomy: { paddingHorizontal: spacing.s5, paddingBottom: spacing.s7 },
  foot: { paddingBottom: spacing.s5 },
});
