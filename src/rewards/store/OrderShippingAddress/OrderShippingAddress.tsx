import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ScrollView as NativeScrollView } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, Input, ScrollView, SelectField, Text, type SelectOption } from '@/ui';
import { renderTextButton } from '@/ui/navigationHeader';

import { OrderHeader } from '../OrderHeader';
import { getOrderBar } from '../orderBar';

import { WithOrderShippingAddressBase, type Field } from './useOrderShippingAddress';

type Props = ViewProps<typeof WithOrderShippingAddressBase>;

const MOST_LETTERS = 200;
/** The toast about what is missing covers so much of the page. */
const TOAST_HEIGHT = spacing.s10;

const Picker = ({ field, ...props }: Props & { field: Field }) => {
  const { id, label, options = [] } = field;
  return (
    <SelectField
      fieldName={label}
      options={options}
      selected={options.find((option) => option.id === props.address[id]) ?? null}
      onChange={(option: SelectOption) => props.updateSelectValue(id, option)}
      navigation={props.navigation}
      error={props.errors[id]}
      singleSelect
      closeModal
    />
  );
};

/** Where a shipped product goes. */
export const OrderShippingAddress = WithOrderShippingAddressBase(
  function OrderShippingAddress(props) {
    const { navigation, title = '', nextText, errors } = props;
    const page = useRef<NativeScrollView>(null);
    const tops = useRef(new Map<string, number>());
    const inputs = useRef(new Map<string, { focus: () => void } | null>());
    const onNext = useEffectEvent(props.onNext);
    useLayoutEffect(() => navigation.setOptions({ ...getOrderBar(), title }), [navigation, title]);
    useEffect(
      () => renderTextButton(navigation, nextText, true, baseColors.white, () => onNext()),
      [navigation, nextText],
    );
    useEffect(() => {
      const [first = ''] = Object.keys(errors);
      const top = tops.current.get(first);
      if (top !== undefined) page.current?.scrollTo({ y: top - TOAST_HEIGHT });
    }, [errors]);
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        <ScrollView
          ref={page}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          <OrderHeader product={props.product} externalRewardName={props.externalRewardName} />
          <Text size="smRegular" color={baseColors.grey40} style={styles.hint}>
            {props.hint}
          </Text>
          {props.fields.map((field) => (
            <View
              key={field.id}
              onLayout={({ nativeEvent }) => tops.current.set(field.id, nativeEvent.layout.y)}
            >
              {field.options ? (
                <Picker {...props} field={field} />
              ) : (
                <Input
                  testID={`shipping:id/${field.id}`}
                  name={field.label}
                  value={String(props.address[field.id] ?? '')}
                  onChangeText={props.updateInputValue(field.id)}
                  error={errors[field.id]}
                  maxLength={MOST_LETTERS}
                  autoCorrect={false}
                  noDefaultMargins
                  returnRef={(input) => inputs.current.set(field.id, input)}
                  returnKeyType={field.nextId ? 'next' : 'done'}
                  submitBehavior={field.nextId ? 'submit' : 'blurAndSubmit'}
                  onSubmitEditing={() => field.nextId && inputs.current.get(field.nextId)?.focus()}
                />
              )}
            </View>
          ))}
        </ScrollView>
        <BlockingLoading isLoading={props.isLoading} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: commonPadding, paddingTop: 0 },
  hint: { marginBottom: spacing.s3 },
});
