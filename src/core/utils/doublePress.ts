const WINDOW = 400;

/** A press handler that tells one press from two in quick succession. */
export function doublePress(onSingle: () => void, onDouble: () => void): () => void {
  let isPending = false;
  return () => {
    if (isPending) {
      isPending = false;
      onDouble();
      return;
    }
    isPending = true;
    setTimeout(() => {
      if (isPending) onSingle();
      isPending = false;
    }, WINDOW);
  };
}
