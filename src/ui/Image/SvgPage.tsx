import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { WebView } from '@/platform/WebView';

interface Props {
  svg: string;
  /** A colour for the drawing's groups. */
  svgColor?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  label?: string;
}

const PAGE_STYLE =
  'html,body{width:100%;height:100%;margin:0;padding:0;overflow:hidden;background:transparent}' +
  'svg{display:block;width:100%;height:100%}';

const isColor = (text: string) => /^[#\w\s(),.%/-]+$/.test(text);

/** A page that fills its view with the drawing. */
function wrap(svg: string, svgColor?: string): string {
  const fill = svgColor && isColor(svgColor) ? `svg g{fill:${svgColor}}` : '';
  return (
    '<!DOCTYPE html><html><head><meta charset="utf-8">' +
    '<meta name="viewport" content="width=device-width, initial-scale=1">' +
    `<style>${PAGE_STYLE}${fill}</style></head><body>${svg}</body></html>`
  );
}

/** An SVG from outside, drawn where it can neither run scripts nor open anything. */
export function SvgPage({ svg, svgColor, style, containerStyle, label }: Props) {
  return (
    <View
      // Presses belong to what the picture stands on.
      pointerEvents="none"
      aria-hidden={!label}
      accessible={Boolean(label)}
      accessibilityRole={label ? 'image' : undefined}
      accessibilityLabel={label}
      style={[styles.transparent, style, containerStyle]}
    >
      <WebView
        html={wrap(svg, svgColor)}
        isTrusted={false}
        scrollEnabled={false}
        scalesPageToFit
        androidLayerType="software"
        style={[styles.transparent, style ?? styles.standard]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  transparent: { backgroundColor: 'transparent' },
  standard: { width: 100, height: 100 },
});
