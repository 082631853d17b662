import { StyleSheet, View } from 'react-native';

import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { baseColors, spacing } from '@/theme';
import { Button, Icon, SmallLink } from '@/ui';

import { USER_CHECK_ICON, USER_PLUS_ICON } from '../constants';
import { LearnText } from '../LearnText';

import { WithFriendsAndFamilyBase } from './useFriendsAndFamily';

/** Adds the member of a profile to the viewer's friends and family, or removes them. */
export const FriendsAndFamily = WithFriendsAndFamilyBase(function FriendsAndFamily(props) {
  const { i18n, navigation, isShown, isOwn, isAdded, isBusy, programName } = props;
  if (!isShown || isOwn) return null;
  const learn = () =>
    navigateFrom(navigation, ROUTES.infoModal(), {
      ...props.modalProps,
      renderText: () => (
        <LearnText
          i18n={i18n}
          paragraphs={[i18n.t('friendsAndFamily.learnModal.description', { programName })]}
        />
      ),
    });
  const icon = (name: string, color: string) =>
    isBusy ? undefined : <Icon name={name} type="regular" size={spacing.s4} color={color} />;
  return (
    <View style={styles.column}>
      {isAdded ? (
        <Button
          isMedium
          style={styles.button}
          type="whiteOutline"
          isLoading={isBusy}
          label={i18n.t('invitation.addedFriendsAndFamily')}
          icon={icon(USER_CHECK_ICON, baseColors.secondary)}
          onPress={props.removeFromFriendsAndFamily}
        />
      ) : (
        <Button
          isMedium
          style={styles.button}
          type="primary"
          isLoading={isBusy}
          label={i18n.t('invitation.addToFriendsAndFamily')}
          icon={icon(USER_PLUS_ICON, baseColors.white)}
          onPress={props.addToFriendsAndFamily}
        />
      )}
      <SmallLink
        text={i18n.t('friendsAndFamily.learnMore')}
        size="smMedium"
        hitSlop={spacing.s2}
        onPress={learn}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // The longer label fits beside the picture.
  button: { paddingHorizontal: spacing.s2 },
  column: { alignItems: 'flex-start', gap: spacing.s1, marginTop: spacing.s1 },
});
