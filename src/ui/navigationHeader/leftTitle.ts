/** A title beside the way back. A long one gives way to the button on the other side. */
export const LEFT_TITLE = {
  headerTitleAlign: 'left',
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { flexBasis: 'auto', flexShrink: 0 },
} as const;
