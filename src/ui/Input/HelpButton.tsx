import { StyleSheet } from 'react-native';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { baseColors, spacing } from '@/theme';

import { Icon } from '../Icon';

interface Props {
  text: string;
  navigation?: AppNavigation;
}

const SIZE = 24;

/** Opens what there is to know about a field. */
export function HelpButton({ text, navigation }: Props) {
  const open = () =>
    navigation &&
    navigateFrom(navigation, ROUTES.helperModal(), {
      text,
      onButtonPress: (_event: unknown, modal: AppNavigation) => modal.goBack(),
    });
  return (
    <Icon
      iconSet="Feather"
      name="help-circle"
      size={SIZE}
      color={baseColors.secondary}
      accessibilityLabel={t('getHelp')}
      onPress={open}
      containerStyle={[styles.button, Platform.OS === 'ios' && styles.floating]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    borderRadius: SIZE / 2,
    backgroundColor: baseColors.white,
  },
  floating: { position: 'absolute', top: -spacing.s6, right: 0, zIndex: 1 },
});
