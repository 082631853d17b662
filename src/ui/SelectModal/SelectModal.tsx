import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';

import { FixedHeader, type FixedHeaderHandle } from '../FixedHeader';
import { MultiSelectCheck } from '../MultiSelectCheck';
import { isFunction, isFunctionOrNone, routeScreen } from '../routeScreen';
import { Text } from '../Text';

import { WithSelectModalBase, type SelectModalParams } from './useSelectModal';

/** The screen on which a member chooses from a list. */
export const SelectModal = routeScreen(
  WithSelectModalBase(function SelectModal(props) {
    const { title, subtitle, navigation, selected, onChange } = props;
    const header = useRef<FixedHeaderHandle | null>(null);
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <MultiSelectCheck
          options={props.options}
          selected={typeof selected === 'object' ? selected : null}
          singleSelect={props.singleSelect}
          checkboxType={props.checkboxType}
          translateOptions={props.translateOptions}
          noContainer={props.noContainer}
          listItemContainerStyle={props.listItemContainerStyle}
          onPressCallback={onChange}
          onScroll={(event) => header.current?.onScroll(event)}
          listContainerStyle={styles.list}
          scrollHeader={
            <View>
              {title ? (
                <FixedHeader
                  title={title}
                  navigation={navigation}
                  onRef={(handle) => {
                    header.current = handle;
                  }}
                />
              ) : null}
              {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
            </View>
          }
        />
      </View>
    );
  }),
  ({ onPressCallback, onBackPress, onClose }: SelectModalParams) =>
    isFunction(onPressCallback) && isFunctionOrNone(onBackPress) && isFunctionOrNone(onClose),
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingHorizontal: commonPadding, paddingBottom: spacing.s7 },
  subtitle: { marginBottom: spacing.s3 },
});
