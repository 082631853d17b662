import type { ImageStyle } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isFernwise, isQuarn } from '@/core/selectors';
import { appName } from '@/core/editions';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { isEnglishLanguage, isFrenchLanguage } from '@/core/utils/languageHelper';
import { selectors } from '@/session';
import { spacing, windowSize } from '@/theme';
import { Image } from '@/ui';

const PICTURES = {
  tavlin: require('../../../assets/logos/tavlin-logo.png') as number,
  trelwick: require('../../../assets/logos/trelwick-logo.png') as number,
  quarn: require('../../../assets/logos/quarn-logo.png') as number,
  quarnFrench: require('../../../assets/logos/quarn-logo-french.png') as number,
};

interface Props {
  /** Keeps the edition's logo although a company is loaded. */
  isSaved?: boolean;
  /** Prefers the company's main logo to its second one. */
  isPrimary?: boolean;
  /** Takes the size of the sign-in screens. */
  isAuth?: boolean;
  /** Keeps the Quarn edition's logo whatever company is loaded. */
  isQuarnMobileWelcome?: boolean;
  /** In place of the container's own style. */
  resetStyle?: StyleProp<ViewStyle>;
  /** In place of the picture's own size. */
  imageStyle?: StyleProp<ImageStyle>;
}

function useLogo({ isSaved, isPrimary, isAuth, isQuarnMobileWelcome }: Props) {
  const i18n = useTranslator();
  const isFernwiseBuild = useAppSelector(isFernwise);
  const isQuarnBuild = useAppSelector(isQuarn);
  const company = useAppSelector(selectors.getCompany);
  const hasCompany = useAppSelector(selectors.hasCompany);

  const getEditionLogo = () => {
    if (isFernwiseBuild && (!hasCompany || isSaved)) return PICTURES.trelwick;
    if (!isQuarnBuild) return PICTURES.tavlin;
    return isFrenchLanguage(i18n) ? PICTURES.quarnFrench : PICTURES.quarn;
  };
  const getCompanyLogo = () => {
    if (isQuarnMobileWelcome) return undefined;
    if (isPrimary && !isAuth) {
      return isEnglishLanguage(i18n) ? company.logoUrl : company.logoUrlDefault;
    }
    return isSaved ? undefined : company.secondaryLogoUrl;
  };
  const uri = getCompanyLogo();
  return {
    source: uri ? { uri } : getEditionLogo(),
    label: (uri && company.programName) || appName,
  };
}

function LogoView(props: Props & ReturnType<typeof useLogo>) {
  const { source, label, isAuth, resetStyle, imageStyle } = props;
  // The sign-in screens' picture brings its margins along, into a container of the caller's too.
  const ownStyle = isAuth ? styles.auth : styles.wide;
  return (
    <View style={resetStyle ?? [styles.centred, (!isAuth || imageStyle) && styles.spaced]}>
      <Image
        source={source}
        accessibilityLabel={label}
        contentFit="contain"
        style={imageStyle ?? ownStyle}
      />
    </View>
  );
}

export const WithLogoBase = withLogic(useLogo);
/** The logo at the top of the signed-out screens: the company's, else the edition's. */
export const Logo = WithLogoBase(LogoView);

const margins = {
  marginTop: spacing.s4,
  marginBottom: windowSize.height * (windowSize.height <= 568 ? 0.02 : 0.05),
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  spaced: margins,
  auth: { width: 300, height: 48, alignSelf: 'center', ...margins },
  wide: { width: windowSize.width, height: 50 },
});
