import type { ImageStyle } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';

import { isFernwise, isQuarn } from '@/core/selectors';
import { appName } from '@/core/editions';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { isEnglishLanguage, isFrenchLanguage } from '@/core/utils/languageHelper';
import { selectors } from '@/session';

const PICTURES = {
  tavlin: require('../../../../assets/logos/tavlin-logo.png') as number,
  trelwick: require('../../../../assets/logos/trelwick-logo.png') as number,
  quarn: require('../../../../assets/logos/quarn-logo.png') as number,
  quarnFrench: require('../../../../assets/logos/quarn-logo-french.png') as number,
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

export const WithLogoBase = withLogic(function useLogo({
  isSaved,
  isPrimary,
  isAuth,
  isQuarnMobileWelcome,
}: Props) {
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
});
