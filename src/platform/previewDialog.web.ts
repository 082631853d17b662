import { Platform } from './os';

// Stands for dialogs of the phone's own system, which a browser hasn't got.

export interface PreviewChoice<T> {
  label: string;
  value: T;
}

/**
 * Shows a small system-like dialog and answers with the pressed choice. On Android the back key belongs to it,
 * and takes the last one.
 */
export function previewDialog<T>(title: string, choices: PreviewChoice<T>[]): Promise<T> {
  return new Promise((resolve) => {
    const backdrop = document.createElement('div');
    backdrop.setAttribute('role', 'dialog');
    backdrop.setAttribute('aria-label', title);
    backdrop.style.cssText =
      'position:fixed;inset:0;z-index:9999;display:flex;align-items:center;justify-content:center;background:rgba(0,0,0,.4)';
    const card = document.createElement('div');
    card.style.cssText =
      'width:270px;border-radius:14px;background:#fff;font:15px/20px system-ui;text-align:center;overflow:hidden';
    const answer = (value: T) => {
      backdrop.remove();
      window.removeEventListener('keyup', onKey, true);
      resolve(value);
    };
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || Platform.OS !== 'android') return;
      event.stopPropagation();
      answer(choices.at(-1)!.value);
    };
    window.addEventListener('keyup', onKey, true);
    const text = document.createElement('p');
    text.textContent = title;
    text.style.cssText = 'margin:20px 16px;font-weight:600';
    card.append(text);
    for (const { label, value } of choices) {
      const button = document.createElement('button');
      button.textContent = label;
      button.style.cssText =
        'display:block;width:100%;min-height:44px;border:0;border-top:1px solid #ddd;background:none;color:#137AC9;font:inherit;cursor:pointer';
      button.onclick = () => answer(value);
      card.append(button);
    }
    backdrop.append(card);
    document.body.append(backdrop);
  });
}
