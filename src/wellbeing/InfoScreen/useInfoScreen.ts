import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { isFernwise as isFernwiseEdition } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import type { HealthSurveyQuestion } from '@/onboarding';

export interface InfoScreenProps {
  /** A page of the survey; what it lacks comes from the texts below. */
  question?: HealthSurveyQuestion;
  icon?: string;
  title?: string;
  bodyText?: string;
  onClick?: () => void;
  hasNextButton?: boolean;
  /** Stands below the texts and scrolls with them. */
  customBody?: ReactNode;
  /** Stand before the "next" button. */
  customButtons?: ReactNode;
  headerStyles?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  hasBorder?: boolean;
  hasPadding?: boolean;
  /** The centred layout without a body text. */
  onboardingNewDesign?: boolean;
  /** The same with the text, beginning at the top. */
  goalsPageNew?: boolean;
}

/** The insurer says there what it does with the answers. */
const HEALTH_HISTORY = 'Health history';

export const WithInfoScreenBase = withLogic(function useInfoScreen(props: InfoScreenProps) {
  const i18n = useTranslator();
  const isFernwise = useAppSelector(isFernwiseEdition);
  const { question } = props;
  const title = question?.title || props.title;
  const bodyText = question?.body || props.bodyText || undefined;
  return {
    i18n,
    isFernwise,
    title,
    icon: question?.icon || props.icon,
    bodyText: isFernwise && title === HEALTH_HISTORY ? i18n.t('fernwiseHealthInfo') : bodyText,
  };
});
