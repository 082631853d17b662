import { Platform } from './os';

type Handler = () => boolean | null | undefined;

const handlers = new Set<Handler>();

// Escape is the preview's back key. A dialog of the phone's own takes it first, as it does there.
window.addEventListener('keyup', ({ key }) => {
  if (key !== 'Escape' || Platform.OS !== 'android') return;
  // The newest handler comes first, and one that answers true is the last.
  [...handlers].reverse().some((handler) => handler());
});

export const BackHandler = {
  addEventListener(_name: 'hardwareBackPress', handler: Handler) {
    handlers.add(handler);
    return { remove: () => void handlers.delete(handler) };
  },
};
