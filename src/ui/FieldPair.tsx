import { Children, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';

import { getScaledHeightOfInputs } from './Input';

/** What a field with a unit needs beside its name. */
const FRAME_WIDTH = 72;
/** Of a name's letters, on average. */
const LETTER_WIDTH = 6;
const LEAST_WIDTH = 144;

/** Fields side by side; where a name would be cut they stand below each other. */
export function FieldPair({ children }: { children: ReactNode }) {
  const fields = Children.toArray(children) as ReactElement<{ fieldName: string }>[];
  const longest = Math.max(...fields.map(({ props }) => props.fieldName.length));
  const width = Math.max(LEAST_WIDTH, FRAME_WIDTH + LETTER_WIDTH * longest);
  return (
    <View style={styles.pair}>
      {fields.map((field) => (
        <View key={field.key} style={[styles.field, { flexBasis: getScaledHeightOfInputs(width) }]}>
          {field}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s3 },
  field: { flexGrow: 1, flexShrink: 1 },
});
