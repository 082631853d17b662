/** Shared by every plus button: one menu at a time, and one movement of it. */
const menu = { isMoving: false, isShown: false };

export const menuState = {
  /** Answers whether the menu may open now, and takes it as opening. */
  open(): boolean {
    if (menu.isMoving || menu.isShown) return false;
    Object.assign(menu, { isMoving: true, isShown: true });
    return true;
  },
  /** The same for its way out. */
  close(): boolean {
    if (menu.isMoving) return false;
    menu.isMoving = true;
    return true;
  },
  hasOpened(): void {
    menu.isMoving = false;
  },
  hasGone(): void {
    Object.assign(menu, { isMoving: false, isShown: false });
  },
};
