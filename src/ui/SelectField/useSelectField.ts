import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useLatest } from '@/core/hooks/useLatest';

import type { CheckboxType } from '../Checkbox';

/** One choice. It may carry further fields, which come back with it. */
export interface SelectOption {
  id: number | string;
  label?: string;
}

/** One option, a list of them, or nothing yet. */
export type Selection<Option extends SelectOption = SelectOption> =
  Option | Option[] | boolean | null;

export interface SelectFieldProps {
  options?: SelectOption[];
  /** The field's label and the modal's title. */
  fieldName: string;
  /**
   * Gets what was chosen: one option, or the list of them without `singleSelect`. Declared as a method,
   * so that callers can name their own kind of option.
   */
  onChange(selection: SelectOption | SelectOption[]): void;
  navigation: AppNavigation;
  selected?: Selection;
  singleSelect?: boolean;
  /** Keeps the choices until "Done" is pressed. */
  isDoneUsed?: boolean;
  /** Closes the modal after each choice. */
  closeModal?: boolean;
  backButtonVisible?: boolean;
  subtitle?: string;
  checkboxType?: CheckboxType;
  noContainer?: boolean;
  listItemContainerStyle?: StyleProp<ViewStyle>;
  /** Labels, and the prompt, are translation keys. */
  translateOptions?: boolean;
  /** Stands in the field while nothing is chosen. */
  message?: string;
  shouldShowMessage?: boolean;
  disabled?: boolean;
  isFocused?: boolean;
  isLoading?: boolean;
  error?: string;
  /** Takes the place of the modal. */
  onPress?: (() => void) | null;
  /** Draws a filter's pill, which only calls `onPress`. */
  isFilter?: boolean;
  /** Stays pressable without options and shows a long value whole. */
  isModifiedDesign?: boolean;
  children?: ReactNode;
  icon?: ReactNode;
  isVisibleOnFilter?: boolean;
  postEditor?: boolean;
  allowFontScaling?: boolean;
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  valueTextStyle?: StyleProp<TextStyle>;
}

/** The box's height before the phone's text size is counted in. */
export const SELECT_HEIGHT = 54;
export const LOGO_SIZE = 25;

export const WithSelectFieldBase = withLogic(function useSelectField(props: SelectFieldProps) {
  const { shouldShowMessage = true, message, onPress, navigation } = props;
  const i18n = useTranslator();
  const onChange = useLatest(props.onChange);

  const open = () =>
    navigateFrom(navigation, ROUTES.selectModal(), {
      options: props.options,
      selected: props.selected,
      title: props.fieldName,
      subtitle: props.subtitle,
      singleSelect: props.singleSelect ?? true,
      isDoneUsed: props.isDoneUsed,
      closeModal: props.closeModal,
      backButtonVisible: props.backButtonVisible,
      checkboxType: props.checkboxType ?? 'simple',
      noContainer: props.noContainer,
      listItemContainerStyle: props.listItemContainerStyle,
      translateOptions: props.translateOptions,
      onPressCallback: (selection: SelectOption | SelectOption[]) => onChange.current(selection),
    });
  return {
    message: shouldShowMessage ? message || i18n.t('makeSelection') : '',
    press: onPress ?? open,
  };
});
