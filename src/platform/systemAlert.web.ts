import { notePageChange } from '@zq-bc/design-system';
import type { AlertButton } from './systemAlert';

export function systemAlert(title: string, message: string, buttons: AlertButton[]): void {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', [title, message].filter(Boolean).join('. '));
  dialog.style.cssText =
    'box-sizing:border-box;width:min(312px,calc(100vw - 48px));padding:24px 24px 12px;border:0;border-radius:12px;font:16px/24px -apple-system,Roboto,Arial,sans-serif';

  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('p');
  text.textContent = message;
  text.style.cssText = 'margin:0 0 12px;white-space:pre-line';
  const row = document.createElement('div');
  row.style.cssText = 'display:flex;flex-wrap:wrap;justify-content:flex-end;margin-right:-12px';
  dialog.append(heading, text, row);

  for (const { text: label, style, onPress } of buttons) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText =
      'min-width:64px;min-height:44px;padding:0 12px;border:0;background:none;color:inherit;font:inherit;font-weight:600';
    if (style === 'destructive') button.style.color = '#b3001b';
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    row.append(button);
  }
  dialog.onclose = () => {
    dialog.remove();
    notePageChange();
  };
  // As on phones, only its buttons close it: whoever asks waits for one of them.
  dialog.setAttribute('closedby', 'none');
  dialog.oncancel = event => event.preventDefault();
  document.body.append(dialog);
  dialog.showModal();
  notePageChange();
}
