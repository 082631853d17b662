import { useLayoutEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';

import type { CheckboxType } from '../Checkbox';
import { renderBackButton, renderBackModalButton, renderTextButton } from '../navigationHeader';
import type { RouteScreenProps } from '../routeScreen';
import type { Selection, SelectOption } from '../SelectField';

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

export const WithSelectModalBase = withLogic(function useSelectModal(props: Props) {
  const { navigation, backButtonVisible, isIconBack, isDoneUsed, hasNestedModal } = props;
  const i18n = useTranslator();
  const [selected, setSelected] = useState(() => getFirst(props));

  const onDone = () => {
    if (!navigation.isFocused()) return;
    props.onClose?.();
    navigation.goBack();
    props.onPressCallback(selected as SelectOption);
  };
  const finish = useEffectEvent(onDone);

  const drawHeader = useEffectEvent(() => {
    if (isDoneUsed) {
      renderTextButton(navigation, i18n.t('done'), true, undefined, () => finish());
    }
    if (backButtonVisible) {
      const press = props.onBackPress ?? (() => navigation.goBack());
      if (isIconBack) renderBackButton(navigation, press);
      else renderBackModalButton(navigation, false, press);
    }
  });
  // The header is made once for a modal, and again in another language.
  useLayoutEffect(() => void drawHeader(), [i18n]);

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
});
