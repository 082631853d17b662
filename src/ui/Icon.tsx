import { lazy, Suspense, type ComponentType } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { baseColors, DefaultIconSet, IcoMoon, type GlyphProps } from '@/theme';

import { dimmed, reachBeyond } from './press';

export interface IconProps extends GlyphProps {
  /** A further icon family; without one the general set draws the glyph. */
  iconSet?: string;
  /** A style of the general set, or a family by the name that icon descriptions use. */
  type?: string;
  /** The style of the type "fa". */
  fill?: string;
}

type Glyph = ComponentType<GlyphProps>;
type Family = () => Promise<{ default: unknown }>;

// A family's font and its table of glyphs load when one of its icons is first drawn.
const family = (load: Family): Glyph =>
  lazy(async () => ({ default: (await load()).default as Glyph }));

const FAMILIES = new Map<string, Glyph>([
  ['Entypo', family(() => import('@expo/vector-icons/Entypo'))],
  ['EvilIcons', family(() => import('@expo/vector-icons/EvilIcons'))],
  ['Feather', family(() => import('@expo/vector-icons/Feather'))],
  ['FontAwesome', family(() => import('@expo/vector-icons/FontAwesome'))],
  ['Foundation', family(() => import('@expo/vector-icons/Foundation'))],
  ['IcoMoon', IcoMoon],
  ['Ionicons', family(() => import('@expo/vector-icons/Ionicons'))],
  ['MaterialCommunityIcons', family(() => import('@expo/vector-icons/MaterialCommunityIcons'))],
  ['MaterialIcons', family(() => import('@expo/vector-icons/MaterialIcons'))],
  ['Octicons', family(() => import('@expo/vector-icons/Octicons'))],
  ['SimpleLineIcons', family(() => import('@expo/vector-icons/SimpleLineIcons'))],
  ['Zocial', family(() => import('@expo/vector-icons/Zocial'))],
]);

/** The names of the same families in icon descriptions. */
const DESCRIBED = new Map([
  ['entypo', 'Entypo'],
  ['evilicon', 'EvilIcons'],
  ['feather', 'Feather'],
  ['foundation', 'Foundation'],
  ['ionicon', 'Ionicons'],
  ['material', 'MaterialIcons'],
  ['material-community', 'MaterialCommunityIcons'],
  ['octicon', 'Octicons'],
  ['simple-line-icon', 'SimpleLineIcons'],
  ['zocial', 'Zocial'],
]);

export const getIconFamily = (iconSet: string): Glyph =>
  FAMILIES.get(DESCRIBED.get(iconSet) ?? iconSet) ?? FAMILIES.get('Ionicons')!;

/** The element that draws an icon, and the style of the general set. */
function resolve({ iconSet, type, fill }: IconProps): { Set: Glyph; style?: string } {
  if (iconSet) return { Set: getIconFamily(iconSet) };
  if (type && DESCRIBED.has(type)) return { Set: getIconFamily(type) };
  // These descriptions share the general set's vocabulary.
  const isDescribed = type === 'fa' || type === 'font-awesome';
  return { Set: DefaultIconSet, style: isDescribed ? fill || 'regular' : type };
}

/** What of an icon's style belongs to the letter; the rest places the icon. */
function splitStyle(style: StyleProp<TextStyle>) {
  const { color, fontSize, ...place } = StyleSheet.flatten(style) ?? {};
  return { letter: { ...(color && { color }), ...(fontSize && { fontSize }) }, place };
}

/** One glyph: of the general set, of a further family, or of the app's own font. */
export function Icon(props: IconProps) {
  const { iconSet: _iconSet, type: _type, fill: _fill, containerStyle, onPress, ...rest } = props;
  const { Set, style: type } = resolve(props);
  const { size = 24, color = baseColors.black } = props;
  const isLoaded = Set === DefaultIconSet || Set === IcoMoon;

  const draw = (glyph: Omit<GlyphProps, 'name'>) => {
    const drawn = <Set {...rest} {...glyph} {...(type && { type })} size={size} color={color} />;
    if (isLoaded) return drawn;
    return <Suspense fallback={<View style={{ width: size, height: size }} />}>{drawn}</Suspense>;
  };

  if (onPress) {
    const { letter, place } = splitStyle(props.style);
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        testID={props.testID}
        hitSlop={reachBeyond(size)}
        onPress={onPress}
        style={({ pressed }) => [place, containerStyle, pressed && dimmed]}
      >
        {draw({ style: letter, testID: undefined, accessibilityLabel: undefined })}
      </Pressable>
    );
  }
  return containerStyle ? <View style={containerStyle}>{draw({})}</View> : draw({});
}
