import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, spacing } from '@/theme';

import { dimmed } from './press';
import { Text } from './Text';
import { useHandle } from './useHandle';

export interface TextSeeMoreHandle {
  toggleSeeMore: () => void;
}

export interface TextSeeMoreProps {
  children?: ReactNode;
  /** How many lines show while the text is folded. */
  numberOfLines?: number;
  /** Of the text, times the system's font scale where the caller scales it. */
  lineHeight?: number;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  expandText?: string;
  /** Puts the control at the end of the last line, over a fade to the grey of the surface. */
  greyGradient?: boolean;
  seeMoreButtonGradient?: ViewStyle;
  /** Keeps the text unfolded when it is drawn again, as after a way through a list. */
  name?: string;
  isCollapseHidden?: boolean;
  isExpandHidden?: boolean;
  /** A plain cut text. */
  hideButton?: boolean;
  allowFontScaling?: boolean;
  /** The control in the size of a details page's text. */
  isChallengeCommunitiesDetailsPage?: boolean;
  onRef?: (handle: TextSeeMoreHandle) => void;
  /** Told after a press whether the text is folded now. */
  callback?: (isFolded: boolean) => void;
}

/** The names of the texts that the member has unfolded. */
const unfolded = new Set<string>();

/**
 * Whether a text is longer than its lines. Its whole height is taken first, while the rest is clipped;
 * then it is cut, and a lower height tells that something is missing.
 */
function useLength(text: ReactNode, isExpanded: boolean) {
  const source = typeof text === 'string' ? text : null;
  const [state, setState] = useState({ source, isMeasured: false, isLong: isExpanded });
  if (state.source !== source) setState({ source, isMeasured: false, isLong: false });
  const full = useRef({ source, height: 0 });
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // A screen that another one covers takes no room.
    if (!height) return;
    if (full.current.source !== source) full.current = { source, height: 0 };
    // Browsers measure late: what was asked for before the text was cut may tell the height after it.
    const isLower = height < full.current.height - 1;
    if (!state.isMeasured && !isLower) {
      full.current.height = height;
      setState({ ...state, isMeasured: true });
    } else if (!isExpanded && isLower && !state.isLong) {
      setState({ ...state, isMeasured: true, isLong: true });
    }
  };
  return { ...state, onLayout };
}

/** A text that is folded to a few lines until the member asks for the rest. */
export function TextSeeMore(props: TextSeeMoreProps) {
  const { name = '', children, numberOfLines = 3, callback } = props;
  const { seeMoreButtonGradient, greyGradient } = props;
  const i18n = useTranslator();
  const [isExpanded, setExpanded] = useState(unfolded.has(name));
  const { isMeasured, isLong, onLayout } = useLength(children, isExpanded);
  const toggle = () => {
    setExpanded(!isExpanded);
    if (isExpanded) unfolded.delete(name);
    else if (name) unfolded.add(name);
    callback?.(isExpanded);
  };
  useHandle(props.onRef, { toggleSeeMore: toggle });

  const lineHeight =
    props.lineHeight ??
    StyleSheet.flatten(props.style)?.lineHeight ??
    appFonts.mdRegular.lineHeight;
  const isCut = isMeasured && !isExpanded;
  const isHidden = isExpanded ? props.isCollapseHidden : props.isExpandHidden;
  const hasControl = isLong && !props.hideButton && !isHidden;
  const isInline = Boolean(greyGradient || seeMoreButtonGradient) && !isExpanded;
  const surface = greyGradient ? baseColors.grey85 : baseColors.white;
  const label = isExpanded
    ? i18n.t('seeLessLongComment')
    : props.expandText || i18n.t('seeMoreLongComment');

  return (
    <View style={props.containerStyle}>
      <View
        style={
          !isMeasured && !isExpanded && [styles.clip, { maxHeight: numberOfLines * lineHeight }]
        }
      >
        <Text
          allowFontScaling={props.allowFontScaling}
          numberOfLines={isCut ? numberOfLines : undefined}
          onLayout={onLayout}
          style={props.style}
        >
          {children}
        </Text>
      </View>
      {hasControl && (
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: isExpanded }}
          hitSlop={spacing.s2}
          onPress={toggle}
          style={({ pressed }) => [
            isInline ? [styles.inline, seeMoreButtonGradient] : styles.below,
            pressed && dimmed,
          ]}
        >
          {isInline && (
            <LinearGradient
              colors={[`${surface}00`, surface]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.fade}
            />
          )}
          <Text
            size={props.isChallengeCommunitiesDetailsPage ? 'mdMedium' : 'smMedium'}
            color={baseColors.secondary}
            style={[isInline && { backgroundColor: surface }, props.buttonTextStyle]}
          >
            {label}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  below: { alignSelf: 'flex-start', paddingTop: spacing.s0 },
  inline: { position: 'absolute', right: 0, bottom: 0, flexDirection: 'row' },
  fade: { width: spacing.s7 },
});
