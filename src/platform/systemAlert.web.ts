import type { AlertButton } from './systemAlert';

export function systemAlert(title: string, message: string, buttons: AlertButton[]): void {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', [title, message].filter(Boolean).join('. '));
  dialog.style.cssText = 'max-width:280px;padding:24px;border:0;border-radius:12px;font:16px/24px sans-serif';

  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('p');
  text.textContent = message;
  text.style.margin = '0 0 16px';
  dialog.append(heading, text);

  for (const { text: label, onPress } of buttons) {
    const button = document.createElement('button');
    button.textContent = label;
    button.style.cssText =
      'min-width:88px;min-height:44px;padding:0 12px;border:0;background:none;font:inherit';
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    dialog.append(button);
  }
  dialog.onclose = () => dialog.remove();
  // As on phones, only its buttons close it: whoever asks waits for one of them.
  dialog.setAttribute('closedby', 'none');
  dialog.oncancel = event => event.preventDefault();
  document.body.append(dialog);
  dialog.showModal();
}
