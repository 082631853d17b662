import { StyleSheet } from 'react-native';

import { Platform } from '@/platform/os';

import baseColors from './colors';
import appFonts, { spacing } from './fonts';
import { windowSize } from './metrics';
import { commonPadding, footerHeight, largeFooterHeight } from './sizes';

const { width, height } = windowSize;
const halfPadding = commonPadding / 2;

const screenBase = {
  flex: 1,
  flexDirection: 'column',
  justifyContent: 'space-between',
  alignItems: 'stretch',
  backgroundColor: baseColors.white,
} as const;

/** The frame of a full screen: header, body, footer. */
export const containerStyle = StyleSheet.create({
  container: { ...screenBase, paddingLeft: commonPadding, paddingRight: commonPadding },
  containerNoPadding: screenBase,
  containerPadding: { paddingLeft: commonPadding, paddingRight: commonPadding },
  containerPaddingLarger: {
    paddingLeft: spacing.s5,
    paddingRight: spacing.s5,
    paddingTop: spacing.s4,
    paddingBottom: spacing.s5,
  },
  containerHeight: Platform.OS === 'android' ? { height: height - 136 } : { flex: 1 },
  header: { minHeight: height * 0.13, marginBottom: spacing.s4 },
  subLogoContainer: { marginBottom: height * 0.05, alignItems: 'center' },
  subLogoText: { ...appFonts.programName, color: baseColors.grey40 },
  titleContainer: {
    marginLeft: commonPadding,
    marginRight: commonPadding,
    color: baseColors.black,
  },
  title: { ...appFonts.xlBold, textAlign: 'center' },
  h3: {
    textAlign: 'center',
    alignItems: 'center',
    ...appFonts.lgMedium,
    marginBottom: spacing.s2,
  },
  main: { flex: 1 },
  positionCenter: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  footer: { minHeight: height * 0.05, marginBottom: spacing.s10 },
  largeFooter: { minHeight: largeFooterHeight },
  footerButtonContainer: {
    flexDirection: 'column',
    flex: 1,
    alignItems: 'stretch',
    marginTop: spacing.s0,
    marginBottom: spacing.s4,
  },
  largeFooterButtonContainer: { marginTop: spacing.s4, marginBottom: spacing.s5 },
  largeFooterContent: { marginLeft: 0, marginRight: 0, width: '100%' },
  button: { width: width * 0.9, marginLeft: spacing.s0, marginRight: spacing.s0 },
  buttonMedium: { width: width * 0.85 },
  buttonText: appFonts.lgMedium,
  inputContainer: {
    borderBottomWidth: 0,
    marginLeft: commonPadding,
    marginRight: commonPadding,
  },
  input: { color: baseColors.secondary, ...appFonts.xsMedium, flex: 3 },
  fixedMainTop: {
    position: 'relative',
    top: 0,
    left: 0,
    right: 0,
    height: 50,
    alignItems: 'center',
  },
  fixedMainFooter: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 50 },
  iconContainer: { marginTop: height, flexDirection: 'row' },
  overlay: {
    position: 'absolute',
    left: 0,
    top: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
    height,
    width,
  },
});

const modalCard = {
  backgroundColor: baseColors.white,
  marginHorizontal: spacing.s1,
  borderRadius: spacing.s1,
  shadowRadius: spacing.s2,
  shadowOpacity: 0.3,
  shadowOffset: { width: 0, height: 0 },
  shadowColor: '#000',
  elevation: 5,
} as const;

/** The centred card of a modal screen. */
export const modalStyle = StyleSheet.create({
  screenContainer: {
    flex: 1,
    alignSelf: 'center',
    width,
    justifyContent: 'center',
    paddingHorizontal: spacing.s3,
    backgroundColor: 'transparent',
  },
  bodyContainer: { ...modalCard, padding: spacing.s3 },
  bodyContainerNoPadding: modalCard,
  containerPadding: { padding: spacing.s3 },
  bottomButton: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: spacing.s1,
    borderBottomRightRadius: spacing.s1,
  },
});

const white = { backgroundColor: baseColors.white } as const;

/** The page of an onboarding task. */
export const taskStyle = StyleSheet.create({
  scroll: { flexDirection: 'column' },
  mainContainer: { flexDirection: 'column', flex: 1, ...white },
  header: { flex: 0, minHeight: height * 0.2, marginBottom: spacing.s11, ...white },
  headerTitle: { flex: 0, minHeight: 32, marginBottom: spacing.s1, ...white },
  headerTitleText: { ...appFonts.xlBold, textAlign: 'center' },
  headerDescription: { flex: 0, minHeight: height * 0.1, ...white },
  headerDescriptionText: { ...appFonts.mdRegular, textAlign: 'center', ...white },
  body: { flex: 1, minHeight: 164, marginBottom: spacing.s3, alignItems: 'center', ...white },
  bodyIcon: { top: 0, flex: 1, justifyContent: 'center' },
  bodyContainer: {
    flex: 1,
    flexDirection: 'column',
    justifyContent: 'center',
    alignItems: 'center',
    ...white,
  },
  bodyDescription: { flex: 0, ...white },
  bodyText: {
    flex: 0,
    marginTop: spacing.s5,
    alignItems: 'center',
    marginHorizontal: 0,
    ...white,
  },
  bodyTextTitleContainer: { flex: 0, alignItems: 'center', marginBottom: spacing.s0, ...white },
  bodyTextTitle: appFonts.lgBold,
  bodyTextDescriptionContainer: {
    flex: 0,
    alignItems: 'center',
    paddingTop: spacing.s1,
    ...white,
  },
  bodyTextDescription: appFonts.xsRegular,
  bodyTextPoints: { ...appFonts.mdBold, color: baseColors.primary },
  bodyTextDescriptionTop: { top: 0, flex: 0 },
  bodyTextDescriptionBottom: { bottom: 0, flex: 0, textAlign: 'center' },
  onboardingImage: { width: width / 2.3, height: width / 2.3 },
  footer: {
    flex: 0,
    paddingTop: spacing.s3,
    paddingBottom: spacing.s3,
    flexDirection: 'column',
    alignItems: 'stretch',
    ...white,
  },
});

const both = { justifyContent: 'center', alignItems: 'center' } as const;
const listItem = { borderBottomWidth: 1, borderBottomColor: baseColors.grey70 } as const;

/** General-purpose styles that screens compose their layout from. */
export const layoutStyle = StyleSheet.create({
  flex: { display: 'flex' },
  flex1: { flex: 1 },
  flex0: { flex: 0 },
  content: { flex: 1 },
  flexRow: { display: 'flex', flexDirection: 'row' },
  flexColumn: { display: 'flex', flexDirection: 'column' },
  flexColumnReverse: { display: 'flex', flexDirection: 'column-reverse' },
  flexCenter: { display: 'flex', ...both },
  flexColumnCenter: { display: 'flex', flexDirection: 'column', ...both },
  flexRowCenter: { display: 'flex', flexDirection: 'row', ...both },
  flexSpaceBetween: { display: 'flex', justifyContent: 'space-between' },
  flexSpaceAround: { display: 'flex', justifyContent: 'space-around' },
  flexJustifyCenter: { display: 'flex', justifyContent: 'center' },
  flexJustifyEnd: { display: 'flex', justifyContent: 'flex-end' },
  flexAlignCenter: { display: 'flex', alignItems: 'center' },
  flexAlignEnd: { alignItems: 'flex-end' },
  flexAlignStart: { alignItems: 'flex-start' },
  flexWrap: { flexWrap: 'wrap' },
  flexJustifyAlignStart: {
    display: 'flex',
    justifyContent: 'flex-start',
    alignItems: 'flex-start',
  },
  alignSelfStretch: { alignSelf: 'stretch' },
  justifyStart: { justifyContent: 'flex-start' },
  wrapper: { flexDirection: 'column', ...both, height: '100%' },
  fhFlex: { height: '100%', flexDirection: 'column' },

  fh: { height: '100%' },
  fw: { width: '100%' },
  halfWidth: { width: '50%' },
  heightAuto: { height: 'auto' },
  pRelative: { position: 'relative' },
  hidden: { display: 'none' },

  textLeft: { textAlign: 'left' },
  textCenter: { textAlign: 'center' },
  textRight: { textAlign: 'right' },

  primary: { color: baseColors.primary },
  secondary: { color: baseColors.secondary },
  success: { color: baseColors.success },
  danger: { color: baseColors.danger },
  colorSecondary: { color: baseColors.secondary },
  colorBlack: { color: baseColors.black },

  bgWhite: white,
  bgGrey90: { backgroundColor: baseColors.grey90 },
  bgSecondary: { backgroundColor: baseColors.secondary },
  bgDangerDarker: { backgroundColor: baseColors.dangerDarker },
  bgPrimary: { backgroundColor: baseColors.primary },
  bgBonus: { backgroundColor: baseColors.colourBonus },
  bgTransparent: { backgroundColor: 'transparent' },

  opacityFull: { opacity: 1 },
  opacityHalf: { opacity: 0.5 },
  opacityNone: { opacity: 0 },

  noPadding: { paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 },
  noMargin: { marginTop: 0, marginRight: 0, marginBottom: 0, marginLeft: 0 },
  commonPadding: { padding: commonPadding },
  commonPaddingHorizontal: { paddingLeft: commonPadding, paddingRight: commonPadding },
  commonPaddingVertical: { paddingTop: commonPadding, paddingBottom: commonPadding },
  commonPaddingTop: { paddingTop: commonPadding },
  commonPaddingBottom: { paddingBottom: commonPadding },
  cardPadding: { paddingLeft: commonPadding, paddingRight: commonPadding },
  cardPaddingLeft: { paddingLeft: commonPadding },
  cardPaddingRight: { paddingRight: commonPadding },
  cardPaddingHalf: { paddingLeft: halfPadding, paddingRight: halfPadding },
  commonMarginHalfLeft: { marginLeft: halfPadding },
  commonMarginHalfRight: { marginRight: halfPadding },
  cardMinusPadding: { marginLeft: -commonPadding },
  fixedHeader: { marginLeft: commonPadding, marginRight: commonPadding },

  containerWithFixedFooter: { paddingBottom: spacing.s3 },
  containerOffset: { marginBottom: spacing.s7 },
  footerPadding1: { padding: spacing.s1 },
  footerOffset: { marginBottom: footerHeight },
  smallerFooterOffset: { marginBottom: footerHeight - spacing.s1 },
  largeFooterOffset: { marginBottom: largeFooterHeight },
  topButtonOffsetSmall: { marginBottom: spacing.s1 },
  bottomButtonContainer: { paddingBottom: spacing.s5 },
  listItemWrapper: { marginLeft: 0 },
  carouselInfoContainer: {
    marginTop: spacing.s2,
    marginLeft: spacing.s1,
    marginRight: spacing.s1,
  },

  buttonTextSmall: { paddingLeft: commonPadding, paddingRight: commonPadding, minWidth: 0 },
  cardFooterButton: { flex: 1, marginLeft: halfPadding, marginRight: halfPadding },
  twoButtonsLeft: { flex: 1, marginRight: spacing.s2 },
  threeButtonsLeftMiddle: { flex: 1, marginRight: spacing.s2 },
  twoButtonsRight: { flex: 1 },
  threeButtonsRight: { flex: 1 },
  twoButtonsTop: { marginTop: spacing.s1 },
  createEntityButton: { borderColor: 'transparent', minWidth: 0 },
  dangerButton: {
    backgroundColor: baseColors.dangerDarker,
    borderColor: baseColors.dangerDarker,
    color: baseColors.white,
  },

  list: {
    marginTop: 0,
    marginLeft: commonPadding,
    marginRight: commonPadding,
    borderTopWidth: 0,
  },
  listWithBorder: { marginTop: 0, marginLeft: commonPadding, marginRight: commonPadding },
  listNoBorder: { borderTopWidth: 0 },
  listBorder: {
    borderTopWidth: 1,
    borderTopColor: baseColors.grey80,
    paddingTop: 0,
    marginTop: spacing.s1,
  },
  listItem: { padding: spacing.s1, ...listItem },
  listItemBig: {
    paddingTop: spacing.s3,
    paddingBottom: spacing.s3,
    paddingLeft: spacing.s1,
    paddingRight: spacing.s1,
    ...listItem,
  },
  listItemNoHPadding: { paddingLeft: 0, paddingRight: 0 },
  listItemNoVPadding: { paddingTop: 0, paddingBottom: 0 },
  listItemNoLeftPadding: { paddingLeft: 0 },
  entityItemMainContainer: {
    flex: 1,
    paddingTop: spacing.s3,
    paddingBottom: spacing.s3,
    marginLeft: spacing.s1,
    marginRight: spacing.s1,
    borderBottomWidth: 1,
    borderBottomColor: baseColors.grey80,
  },
  smallGreyTitle: {
    ...appFonts.xsBold,
    paddingLeft: commonPadding,
    paddingTop: spacing.s0,
    paddingBottom: spacing.s0,
    backgroundColor: baseColors.grey85,
  },
  entityListHeaderTitle: { ...appFonts.xlBold, margin: commonPadding },
  separator: { height: 1, backgroundColor: '#EEEEEE' },

  imageOverlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  fixedFooterModalContainer: {
    flex: 0,
    flexDirection: 'column',
    justifyContent: 'center',
    paddingTop: spacing.s3,
    paddingBottom: spacing.s3,
    borderTopWidth: 1,
    borderTopColor: baseColors.grey70,
    ...white,
  },
});

/** Only the web front end has wider screens. */
export const isWiderScreen = (): boolean => false;
