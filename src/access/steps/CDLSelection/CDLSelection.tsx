/*
 * Draws the location step and keeps no state of its own. A pick goes up through changeLocation to
 * the hook bound by WithCDLSelectionBase and comes back as disabled and isLoading for the button,
 * while navigation and context are the step's own props. The footer lies outside the scroll view,
 * so the button stays in place however long the content grows.
 */
import { StyleSheet, View } from 'react-native';

import { isQuarn } from '@/core/selectors';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { commonPadding, spacing } from '@/theme';
import { Layout, ScrollView } from '@/ui';

import { LocationDetails } from '../../screens/LocationDetails';
import { Logo } from '../../screens/Logo';
import { Agreements } from '../Agreements';
import { NextButton } from '../NextButton';

import { WithCDLSelectionBase } from './useCDLSelection';

/** Asks a new member where they work. */
export const CDLSelection = WithCDLSelectionBase(function CDLSelection(props) {
  const { navigation, context, disabled, isLoading, changeLocation, submit } = props;
  const i18n = useTranslator();
  // Decides only whether the agreements are drawn. The button does not depend on them, since
  // isEnabled follows disabled alone.
  const isQuarnEdition = useAppSelector(isQuarn);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Logo isAuth />
        <LocationDetails
          changeLocationCallback={changeLocation}
          isRegistration
          context={context}
          navigation={navigation}
        />
        {isQuarnEdition && (
          <Agreements
            introduction={i18n.t('termsAndPrivacyPolicyNew')}
            navigation={navigation}
            style={styles.agreements}
          />
        )}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <NextButton
          isEnabled={!disabled}
          isSending={isLoading}
          onPress={submit}
          testID="location:id/next"
        />
      </Layout.FixedModalFooterButton>
    </View>
  );
});

/**
 * The component above reads this constant when it renders, which is after the module has run to
 * its end, so it may be declared below its use.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
  agreements: { textAlign: 'center', marginTop: spacing.s3 },
});
