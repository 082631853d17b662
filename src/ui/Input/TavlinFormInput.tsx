import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { localFont } from '@/core/localFont';
import type { AppNavigation } from '@/core/navigationRef';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { appFonts, baseColors, fontSize, spacing } from '@/theme';

import { FieldError } from '../FieldError';
import { Icon } from '../Icon';

import { Adornment, type AdornmentProps } from './Adornment';
import { HelpButton } from './HelpButton';
import { getScaledHeightOfInputs } from './scaling';

type NativeProps = Omit<TextInputProps, 'value' | 'style' | 'onFocus'>;

export interface FormInputProps extends NativeProps, AdornmentProps {
  ref?: Ref<FormInputHandle>;
  value?: string | number | null;
  /** The label; it wins over `label`. */
  name?: string;
  label?: string;
  error?: string;
  showErrorBorder?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  stylesss?: { inputValidationError?: StyleProp<TextStyle> };
  noDefaultMargins?: boolean;
  /** An explanation behind a help icon; it opens with `navigation`. */
  helperText?: string | null;
  navigation?: AppNavigation;
  isSearchBar?: boolean;
  /** Makes the field a press target, which never keeps the focus. */
  onPressInput?: () => void;
  focusCallback?: () => void;
  /** Gets the native text field once, for the focus that goes from field to field. */
  returnRef?: (field: TextInput | null) => void;
  returnLayoutMeasurements?: (x: number, y: number) => void;
  /** Greys the box; `editable` alone decides about typing. */
  disabled?: boolean;
  rightAlignText?: boolean;
  fadedName?: boolean;
  /** A warning under the box. */
  inputHelper?: ReactNode;
  heightInputContainerStyle?: StyleProp<ViewStyle>;
  mainInputContainerStyle?: StyleProp<TextStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  isSmallActiveLabel?: boolean;
  biggerContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export interface FormInputHandle {
  focusField(): void;
}

const LABEL_DURATION = 200;
const MOST_SCALED = 2;
const isAndroid = Platform.OS === 'android';

/** The form field: a label that makes room for the text, an adornment, and what is wrong with it. */
export function TavlinFormInput(props: FormInputProps) {
  const {
    ref,
    value,
    name,
    label,
    placeholder = '',
    error,
    showErrorBorder,
    errorStyle,
    stylesss,
    noDefaultMargins,
    helperText,
    navigation,
    iconMode,
    icon,
    onPressIcon,
    unit,
    iconDisabled,
    unitTextStyle,
    textIcon,
    alignBottom,
    fromFeedPost,
    isSearchBar,
    clear,
    onPressInput,
    focusCallback,
    onBlur,
    returnRef,
    returnLayoutMeasurements,
    maxLength = 2000,
    editable = true,
    disabled,
    keyboardType = 'default',
    rightAlignText,
    fadedName,
    inputHelper,
    heightInputContainerStyle,
    mainInputContainerStyle,
    inputTextStyle,
    labelTextStyle,
    isSmallActiveLabel,
    biggerContainerStyle,
    containerStyle,
    testID,
    ...native
  } = props;
  const { multiline, secureTextEntry } = native;
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const title = name || label;
  const isEmpty = value === undefined || value === null || value === '';

  const hasText = value !== '' || placeholder !== '';
  const isRaised = isFocused || hasText;
  const [raise] = useState(() => new Animated.Value(hasText ? 1 : 0));
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    // Sizes and colours can't be left to the platform's animation thread.
    const toValue = isRaised ? 1 : 0;
    Animated.timing(raise, { toValue, duration: LABEL_DURATION, useNativeDriver: false }).start();
  }, [isRaised, raise]);
  const follow = <T extends string | number>(from: T, to: T) =>
    raise.interpolate({ inputRange: [0, 1], outputRange: [from, to] as string[] | number[] });

  useEffect(() => {
    returnRef?.(field.current);
    // Callers hold the native field from the first drawing on.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const answerFocus = () => {
    if (onPressInput) setTimeout(onPressInput, 0);
    focusCallback?.();
  };
  const focusField = () => {
    if (!editable) return;
    if (onPressInput) answerFocus();
    else field.current?.focus();
  };
  useImperativeHandle(ref, () => ({ focusField }));

  const focus = () => {
    setFocused(true);
    // A form may hand the focus on to a field that opens something.
    if (onPressInput) field.current?.blur();
    answerFocus();
  };

  const { height } = StyleSheet.flatten(heightInputContainerStyle) ?? {};
  const textHeight = typeof height === 'number' ? height - spacing.s4 : undefined;
  let borderColor: string | ReturnType<typeof follow> = baseColors.grey70;
  if (isFocused) borderColor = follow(baseColors.grey70, baseColors.secondary);
  if (error && showErrorBorder) borderColor = baseColors.danger;

  return (
    <View
      onLayout={
        returnLayoutMeasurements &&
        (({ nativeEvent: { layout } }) => returnLayoutMeasurements(layout.x, layout.y))
      }
      style={[!error && styles.spaced, containerStyle]}
    >
      {helperText ? <HelpButton text={helperText} navigation={navigation} /> : null}
      <Animated.View
        style={[
          styles.box,
          { borderColor },
          iconMode && styles.withIcon,
          iconMode === 'select' && styles.underlined,
          Boolean(helperText) && styles.belowHelp,
          disabled && styles.disabled,
          rightAlignText && styles.rightAligned,
          isSearchBar && styles.searchBar,
          heightInputContainerStyle,
          Boolean(inputHelper) && styles.warned,
        ]}
      >
        <Pressable
          testID={onPressInput && testID}
          // Only a field that opens something is a button; otherwise the text field speaks for itself.
          accessible={Boolean(onPressInput)}
          accessibilityRole={onPressInput && 'button'}
          accessibilityLabel={onPressInput && title}
          accessibilityValue={onPressInput && { text: String(value ?? '') }}
          accessibilityState={onPressInput && { disabled: !editable }}
          tabIndex={onPressInput && editable ? 0 : -1}
          onPress={focusField}
          style={[styles.pressArea, iconMode === 'unit' && styles.besideUnit]}
        >
          {isSearchBar && (
            <Icon name="search" type="regular" size={spacing.s3} color={baseColors.grey50} />
          )}
          <View style={[styles.column, multiline && styles.fromTop, biggerContainerStyle]}>
            {title ? (
              // The text field has the same name.
              <View aria-hidden style={styles.labelRoom}>
                <Animated.Text
                  numberOfLines={1}
                  maxFontSizeMultiplier={MOST_SCALED}
                  style={[
                    localFont(styles.label),
                    {
                      top: follow(spacing.s1, 0),
                      fontSize: follow(
                        fontSize.medium,
                        isSmallActiveLabel ? fontSize.small : fontSize.xSmall,
                      ),
                      lineHeight: follow(appFonts.mdRegular.lineHeight, LABEL_HEIGHT),
                    },
                    localFont(labelTextStyle),
                  ]}
                >
                  {title}
                </Animated.Text>
              </View>
            ) : null}
            <TextInput
              accessibilityLabel={title || placeholder || undefined}
              accessibilityHint={error || undefined}
              blurOnSubmit
              underlineColorAndroid="transparent"
              placeholderTextColor={baseColors.grey50}
              {...native}
              {...(onPressInput && HIDDEN_FIELD)}
              ref={field}
              testID={onPressInput ? undefined : testID}
              value={value === undefined || value === null ? undefined : String(value)}
              placeholder={placeholder}
              editable={editable}
              keyboardType={keyboardType === 'default' ? undefined : keyboardType}
              maxLength={Number.isFinite(maxLength) ? maxLength : undefined}
              maxFontSizeMultiplier={MOST_SCALED}
              onFocus={focus}
              onBlur={(event) => {
                setFocused(false);
                onBlur?.(event);
              }}
              style={localFont([
                styles.text,
                multiline && styles.multiline,
                !editable && styles.faded,
                !isAndroid && secureTextEntry && styles.secure,
                fadedName && styles.faded,
                rightAlignText && styles.rightAlignedText,
                isAndroid ? { height: textHeight } : { maxHeight: textHeight },
                fromFeedPost && styles.feedText,
                isAndroid && iconMode === 'select' && styles.selectText,
                isSearchBar && styles.searchText,
                mainInputContainerStyle,
                inputTextStyle,
              ])}
            />
          </View>
          {isSearchBar && !isEmpty ? (
            <Icon
              name="times"
              type="light"
              size={spacing.s3}
              color={baseColors.white}
              accessibilityLabel={t('remove')}
              onPress={clear}
              containerStyle={styles.clear}
            />
          ) : null}
        </Pressable>
        {iconMode && (
          <Adornment
            {...{ iconMode, icon, onPressIcon, unit, iconDisabled, unitTextStyle }}
            {...{ textIcon, alignBottom, fromFeedPost, clear, isEmpty }}
            isEditable={editable}
          />
        )}
      </Animated.View>
      {inputHelper}
      {error ? (
        <FieldError
          error={error}
          style={[noDefaultMargins && styles.noMargin, stylesss?.inputValidationError, errorStyle]}
        />
      ) : null}
    </View>
  );
}

TavlinFormInput.INPUT_HEIGHT = getScaledHeightOfInputs(56);
TavlinFormInput.SEARCH_BAR_HEIGHT = getScaledHeightOfInputs(spacing.s9, 1.5);

/** A field that opens something gets its presses, and is read out, through the area around it. */
const HIDDEN_FIELD = {
  pointerEvents: 'none',
  showSoftInputOnFocus: false,
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
  tabIndex: -1,
} as const;

const LABEL_HEIGHT = appFonts.xsRegular.lineHeight;

const styles = StyleSheet.create({
  spaced: { paddingBottom: spacing.s5 },
  box: {
    height: TavlinFormInput.INPUT_HEIGHT,
    marginTop: spacing.s3,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
  withIcon: { flexDirection: 'row', alignItems: 'flex-start' },
  underlined: { borderWidth: 0, borderBottomWidth: 1, borderRadius: 0 },
  belowHelp: { marginTop: 0 },
  disabled: { backgroundColor: baseColors.grey90 },
  rightAligned: { marginRight: spacing.s3 },
  searchBar: {
    height: TavlinFormInput.SEARCH_BAR_HEIGHT,
    marginTop: 0,
    backgroundColor: baseColors.white,
  },
  warned: {
    backgroundColor: baseColors.warnLightest,
    borderColor: baseColors.warn,
    borderWidth: 1,
  },
  pressArea: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s3,
  },
  // The label may be long; the unit brings room of its own.
  besideUnit: { paddingRight: 0 },
  column: { flex: 1, minWidth: 0 },
  fromTop: { alignSelf: 'stretch', paddingVertical: spacing.s1 },
  // The lowered label reaches over the text field, which is empty then.
  labelRoom: { height: getScaledHeightOfInputs(LABEL_HEIGHT) },
  label: {
    flexShrink: 0,
    fontFamily: appFonts.mdRegular.fontFamily,
    color: baseColors.grey40,
  },
  text: {
    fontFamily: appFonts.mdRegular.fontFamily,
    fontSize: fontSize.medium,
    color: baseColors.black,
    // iOS sets a text field's letters too low in a line of its own height.
    minHeight: getScaledHeightOfInputs(appFonts.mdRegular.lineHeight),
    width: '100%',
    padding: 0,
    ...({ outlineStyle: 'none' } as object),
    ...(isAndroid && { textAlignVertical: 'top', margin: 0, borderWidth: 0 }),
  },
  multiline: { flex: 1, lineHeight: appFonts.mdRegular.lineHeight },
  faded: { color: baseColors.grey40 },
  // iOS draws the dots of a hidden text in its own font alone.
  secure: { fontFamily: undefined },
  rightAlignedText: { textAlign: 'right' },
  feedText: { marginRight: 0, ...(isAndroid ? { height: 36 } : { maxHeight: 32 }) },
  selectText: { height: 36 },
  searchText: {
    fontSize: fontSize.small,
    color: baseColors.grey40,
    marginLeft: spacing.s1,
    textAlignVertical: 'center',
  },
  clear: {
    width: spacing.s4,
    height: spacing.s4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s4 / 2,
    backgroundColor: baseColors.grey50,
  },
  noMargin: { marginRight: 0 },
});
