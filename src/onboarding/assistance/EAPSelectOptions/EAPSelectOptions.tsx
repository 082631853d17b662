import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, Layout, MultiSelectCheck, SmallLink, Text, useFixedHeader } from '@/ui';

import { SkipGoButtons } from '../../SkipGoButtons';
import { MissingProvider } from '../MissingProvider';

import { WithEAPSelectOptionsBase } from './useEAPSelectOptions';

const MOST_LINES = 100;

/** What the member would like help with. */
export const EAPSelectOptions = WithEAPSelectOptionsBase(function EAPSelectOptions(props) {
  const { navigation } = props;
  const header = useFixedHeader();
  return (
    <View style={[styles.page, { backgroundColor: baseColors.white }]}>
      <MultiSelectCheck
        options={props.options}
        selected={props.selected}
        checkboxType="filled"
        subtitleNumOfLines={MOST_LINES}
        onPressCallback={props.toggleCheckbox}
        onScroll={header.onScroll}
        listContainerStyle={styles.list}
        scrollHeader={
          <View>
            <FixedHeader title={props.title} navigation={navigation} onRef={header.onRef} />
            <Text style={styles.subtitle}>{props.subtitle}</Text>
            <MissingProvider />
          </View>
        }
      />
      <Layout.FixedModalFooterButton>
        {props.hasPrivacyPolicy && (
          <SmallLink
            text={props.privacyLabel}
            size="smMedium"
            hitSlop={spacing.s2}
            textStyle={styles.centred}
            onPress={props.openPrivacy}
          />
        )}
        <SkipGoButtons
          navigation={navigation}
          hasSkipGoBtns
          isEAP
          rightButtonLabel={props.goLabel}
          go={props.go}
          skip={props.skip}
        />
      </Layout.FixedModalFooterButton>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  subtitle: { marginBottom: spacing.s3 },
  centred: { textAlign: 'center' },
});
