/*
 * Shows the disclaimer with its links, a checkbox for consent and the button that goes on. The
 * hook behind WithDisclaimerBase supplies the text, in which a link stands as its address, and a
 * table that renderLink uses to put the link's own words back. A failed load offers a retry in
 * place of the text, and a blocking cover lies over the step while loading.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  AutoLink,
  BlockingLoading,
  Checkbox,
  FixedHeader,
  Layout,
  LoadingFailed,
  ScrollView,
  useFixedHeader,
} from '@/ui';

import { NextButton } from '../NextButton';

import { WithDisclaimerBase } from './useDisclaimer';

/** Has the programme's disclaimer accepted. */
export const Disclaimer = WithDisclaimerBase(function Disclaimer(props) {
  // The consent is enforced by the button: submit itself does not look at checked, so isEnabled
  // has to stay tied to it.
  const { navigation, checked, disclaimerText, links, isLoading, hasFailed } = props;
  const i18n = useTranslator();
  // Links the scroll view to the fixed header; both onScroll and onRef have to be passed on for
  // the two to work together.
  const header = useFixedHeader();
  return (
    <View style={styles.screen}>
      <ScrollView
        contentContainerStyle={styles.content}
        onScroll={header.onScroll}
        scrollEventThrottle={16}
      >
        <FixedHeader title={i18n.t('disclaimer')} navigation={navigation} onRef={header.onRef} />
        {disclaimerText ? (
          <AutoLink
            text={disclaimerText}
            renderLink={(address) => links[address] ?? address}
            isWebView
            navigation={navigation}
          />
        ) : null}
        {hasFailed && !isLoading && <LoadingFailed onRetry={props.retry} />}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <Checkbox
          label={i18n.t('acceptTerms')}
          checked={checked}
          onChange={props.toggle}
          color={baseColors.secondary}
          containerStyle={styles.consent}
          testID="disclaimer:id/accept"
        />
        <NextButton isEnabled={checked} onPress={props.submit} testID="disclaimer:id/next" />
      </Layout.FixedModalFooterButton>
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  consent: { justifyContent: 'flex-start', marginLeft: 0 },
});
