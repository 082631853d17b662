import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, layoutStyle, spacing } from '@/theme';
import { Button, FixedHeader, Layout, Tag, Text, useFixedHeader } from '@/ui';

import { AppsDevicesList } from '../AppsDevicesList';

import { WithAppsDevicesBase } from './useAppsDevices';

/** The apps and devices of the programme; also a step of the onboarding. */
export const AppsDevices = WithAppsDevicesBase(function AppsDevices(props) {
  const { navigation, headerCallback, isOnboarding } = props;
  const header = useFixedHeader();
  return (
    <View style={[layoutStyle.flex1, { backgroundColor: baseColors.white }]}>
      <AppsDevicesList
        navigation={navigation}
        onScroll={header.onScroll}
        header={
          <View style={styles.head}>
            <FixedHeader
              title={props.title}
              navigation={navigation}
              headerCallback={headerCallback}
              onRef={header.onRef}
              titleStyle={styles.centred}
            />
            <Text color={baseColors.grey40} style={styles.centred}>
              {props.description}
            </Text>
            {!props.arePointsHidden && <Tag label={props.tagLabel} chipStyle={styles.tag} />}
          </View>
        }
      />
      {isOnboarding && (
        <Layout.FixedModalFooterButton
          buttonContainer={[styles.footer, { shadowColor: baseColors.black }]}
        >
          <Button
            testID="devices:id/next"
            size="large"
            type={props.isConnecting ? 'processing' : 'primary'}
            label={props.buttonLabel}
            onPress={props.goOn}
          />
        </Layout.FixedModalFooterButton>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  head: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  centred: { textAlign: 'center' },
  tag: { alignSelf: 'center', marginTop: spacing.s3 },
  footer: { shadowOpacity: 0.1, shadowRadius: spacing.s1, shadowOffset: { width: 0, height: -4 } },
});
