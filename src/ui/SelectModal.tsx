import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';

import type { CheckboxType } from './Checkbox';
import { FixedHeader, type FixedHeaderHandle } from './FixedHeader';
import { MultiSelectCheck } from './MultiSelectCheck';
import { renderBackButton, renderBackModalButton, renderTextButton } from './navigationHeader';
import { isFunction, isFunctionOrNone, routeScreen, type RouteScreenProps } from './routeScreen';
import type { Selection, SelectOption } from './SelectField';
import { Text } from './Text';

export interface SelectModalParams {
  options?: SelectOption[];
  selected?: Selection;
  title?: string;
  subtitle?: string;
  /** One choice; otherwise a list of them. */
  singleSelect?: boolean;
  /** Reports the choices once "Done" is pressed. */
  isDoneUsed?: boolean;
  /** Reports every choice and stays, since the opener shows a further choice above. */
  hasNestedModal?: boolean;
  /** Goes back after each choice. */
  closeModal?: boolean;
  /** Shows a button of the modal's own at the header's left. */
  backButtonVisible?: boolean;
  /** Draws it as an arrow in place of the cross. */
  isIconBack?: boolean;
  /** Takes the place of its back step. */
  onBackPress?: () => void;
  /** Called when "Done" is pressed, before the modal closes. */
  onClose?: () => void;
  checkboxType?: CheckboxType;
  noContainer?: boolean;
  listItemContainerStyle?: StyleProp<ViewStyle>;
  translateOptions?: boolean;
  /** Gets what is chosen: one option, or the list of them. */
  onPressCallback(selection: SelectOption | SelectOption[]): void;
}

type Props = SelectModalParams & RouteScreenProps;

/** The selection in the form in which it is reported: a list unless one option can be chosen. */
function getFirst({ selected, singleSelect }: Props): Selection {
  if (singleSelect || Array.isArray(selected)) return selected ?? null;
  return typeof selected === 'object' && selected && 'id' in selected ? [selected] : [];
}

function useSelectModal(props: Props) {
  const { navigation, backButtonVisible, isIconBack, isDoneUsed, hasNestedModal } = props;
  const i18n = useTranslator();
  const [selected, setSelected] = useState(() => getFirst(props));

  const onDone = () => {
    if (!navigation.isFocused()) return;
    props.onClose?.();
    navigation.goBack();
    props.onPressCallback(selected as SelectOption);
  };
  const latest = useRef(onDone);
  useEffect(() => {
    latest.current = onDone;
  });

  useLayoutEffect(() => {
    if (isDoneUsed) {
      renderTextButton(navigation, i18n.t('done'), true, undefined, () => latest.current());
    }
    if (backButtonVisible) {
      const press = props.onBackPress ?? (() => navigation.goBack());
      if (isIconBack) renderBackButton(navigation, press);
      else renderBackModalButton(navigation, false, press);
    }
    // The header is made once for a modal, and again in another language.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [i18n]);

  return {
    selected,
    onDone,
    onChange(next: SelectOption | SelectOption[]) {
      // While the modal goes, or another one opens above it, a press would be a second choice.
      if (!navigation.isFocused()) return;
      setSelected(next);
      if (!isDoneUsed || hasNestedModal) props.onPressCallback(next);
      if (props.closeModal) navigation.goBack();
    },
  };
}

export const WithSelectModalBase = withLogic(useSelectModal);

function SelectModalView(props: Props & ReturnType<typeof useSelectModal>) {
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
}

/** The screen on which a member chooses from a list. */
export const SelectModal = routeScreen(
  WithSelectModalBase(SelectModalView),
  ({ onPressCallback, onBackPress, onClose }: SelectModalParams) =>
    isFunction(onPressCallback) && isFunctionOrNone(onBackPress) && isFunctionOrNone(onClose),
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingHorizontal: commonPadding, paddingBottom: spacing.s7 },
  subtitle: { marginBottom: spacing.s3 },
});
