const swallow = (event: Event) => event.stopPropagation();

/** Called as a swipe begins: the browser takes its end for a click on what lies under the finger. */
export function ignoreSwipeEnd(): void {
  window.addEventListener('click', swallow, true);
  const release = () => setTimeout(() => window.removeEventListener('click', swallow, true), 0);
  window.addEventListener('pointerup', release, { capture: true, once: true });
}
