import { useRef } from 'react';
import { StyleSheet, View, type ScrollView as NativeScrollView } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import {
  AutoLink,
  Button,
  FixedHeader,
  Input,
  IOSKeyboardSpacer,
  Layout,
  ListLoading,
  MultiSelectCheck,
  ScrollView,
  Text,
  useFixedHeader,
} from '@/ui';

import { WithContactBase } from './useContact';

const DETAILS_HEIGHT = 160;

/** How and when the provider reaches the member. */
export const EAPContact = WithContactBase(function Contact(props) {
  const { i18n, navigation, disclaimer, isSending } = props;
  const header = useFixedHeader();
  const scroll = useRef<NativeScrollView>(null);
  const scrollToEnd = () => scroll.current?.scrollToEnd();
  if (props.isLoading) return <ListLoading style={styles.page} />;
  return (
    <View style={[styles.page, { backgroundColor: baseColors.white }]}>
      <ScrollView
        ref={scroll}
        onScroll={header.onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
      >
        <FixedHeader
          title={i18n.t('EAP.contactInfo')}
          navigation={navigation}
          onRef={header.onRef}
        />
        <Text size="mdMedium">{i18n.t('eap.contact.whatIsBestNumber')}</Text>
        <Input
          testID="eapContact:id/phone"
          name={`${i18n.t('phoneNumber')} *`}
          value={props.phone}
          onChangeText={props.onPhoneChange}
          error={props.phoneError}
          keyboardType="phone-pad"
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
        />
        <Text size="mdMedium">{i18n.t('eap.contact.whatIsBestTime')}</Text>
        <MultiSelectCheck
          singleSelect
          checkboxType="rounded"
          options={props.times}
          selected={props.bestTime}
          onPressCallback={props.onTimeChange}
          focusCallback={scrollToEnd}
        />
        <Text size="mdMedium">{i18n.t('eap.contact.additionalDetails')}</Text>
        {/* Too long for the field's own label, which has one line. */}
        <Text size="smRegular" color={baseColors.grey40}>
          {i18n.t('eap.contact.description')}
        </Text>
        <Input
          testID="eapContact:id/details"
          accessibilityLabel={i18n.t('eap.contact.additionalDetails')}
          value={props.details}
          onChangeText={props.onDetailsChange}
          multiline
          heightInputContainerStyle={styles.details}
          focusCallback={scrollToEnd}
        />
        {disclaimer ? (
          <AutoLink
            size="smRegular"
            color={baseColors.grey40}
            text={disclaimer.text}
            renderLink={(text) => disclaimer.links[text] ?? text}
            onPress={props.openPrivacy}
          />
        ) : null}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <Button
          testID="eapContact:id/send"
          label={i18n.t('EAP.contactMe')}
          isLoading={isSending}
          onPress={props.onContact}
        />
      </Layout.FixedModalFooterButton>
      <IOSKeyboardSpacer />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5, gap: spacing.s1 },
  details: { height: DETAILS_HEIGHT },
});
