/**
 * For the script of every page in a phone's `WebView`, which hands a new window's address to the browser: what a form sends
 * would be lost on the way. So the answer to such a form takes the page's place.
 */
export const POST_IN_PLACE = `(() => {
  const stay = (form, button) => {
    const ask = name => (button && button.getAttribute('form' + name)) || form.getAttribute(name) || '';
    const target = ask('target');
    const isOwn = ['', '_self', '_parent', '_top'].includes(target.toLowerCase());
    const isFrame = [...document.querySelectorAll('iframe, frame')].some(({ name }) => name === target);
    if (ask('method').toLowerCase() !== 'post' || isOwn || isFrame) return;
    if (button) button.removeAttribute('formtarget');
    form.setAttribute('target', '_self');
  };
  addEventListener('submit', ({ target, submitter }) => stay(target, submitter));
  const { submit } = HTMLFormElement.prototype;
  HTMLFormElement.prototype.submit = function () {
    stay(this);
    submit.call(this);
  };
})();`;

/**
 * Android's web view opens nothing for a field that wants the camera alone, unless the app may already use it, and the field is
 * dead from then on. Without that wish the customer chooses among files, too.
 */
export const NOT_ONLY_CAMERA = `addEventListener(
  'click',
  ({ target }) => target instanceof HTMLInputElement && target.removeAttribute('capture'),
  true,
);`;
