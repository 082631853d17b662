import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { baseColors, spacing } from '@/theme';
import { Icon, UserAvatarHeader } from '@/ui';

import type { StreamPostRequest } from '../types';

interface Props {
  navigation: AppNavigation;
  /** The feed that gets the post. */
  postParams?: Pick<StreamPostRequest, 'postToEntityType' | 'postToEntityId'>;
  /** The name of that feed's challenge, event or community. */
  title?: string;
  /** The whole box takes presses; else the prompt alone. */
  hasTouchableOpacity?: boolean;
  hideTitle?: boolean;
  hideEditIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  customSubtitleStyle?: StyleProp<TextStyle>;
}

export const WithShareNewsBase = withLogic(function useShareNews({
  navigation,
  postParams = {},
  title = '',
}: Props) {
  const i18n = useTranslator();
  return {
    prompt: i18n.t('share_smth'),
    onPress: () =>
      navigateFrom(navigation, ROUTES.feedPostEditor(), {
        showVisibilityControl: true,
        postParams,
        title,
      }),
  };
});

/** Invites the member to post to the feed below it. */
export const ShareNews = WithShareNewsBase(function ShareNews(props) {
  const { hideTitle = true, hideEditIcon = true } = props;
  return (
    <UserAvatarHeader
      navigation={props.navigation}
      subtitle={props.prompt}
      hideTitle={hideTitle}
      hasTouchableOpacity={props.hasTouchableOpacity}
      onPress={props.onPress}
      action={
        hideEditIcon ? undefined : (
          <Icon name="edit" type="light" size={spacing.s4} color={baseColors.secondary} />
        )
      }
      style={[styles.box, { backgroundColor: baseColors.white }, props.style]}
      customSubtitleStyle={props.customSubtitleStyle}
    />
  );
});

const styles = StyleSheet.create({
  box: {
    paddingVertical: spacing.s0,
    paddingHorizontal: spacing.s2,
    borderRadius: spacing.s6,
    shadowOpacity: 0.1,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 2,
  },
});
