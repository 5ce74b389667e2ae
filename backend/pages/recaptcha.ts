import type { Route } from '../http/Route.ts';

/** The part of the challenge's script that apps use: the box to tick, and the silent check. */
const script = `
window.grecaptcha = {};
grecaptcha.enterprise = {
  ready: callback => callback(),
  execute: () => Promise.resolve('local-' + Date.now()),
  render(container, options) {
    const element = typeof container === 'string' ? document.getElementById(container) : container;
    element.innerHTML =
      '<label style="display:flex;align-items:center;gap:12px;width:300px;height:74px;padding:0 12px;' +
      'box-sizing:border-box;border:1px solid #d3d3d3;border-radius:3px;background:#f9f9f9;font:14px Arial,sans-serif">' +
      '<input type="checkbox" style="width:28px;height:28px"> Não sou um robô</label>';
    const box = element.querySelector('input');
    box.onchange = () => {
      box.disabled = true;
      setTimeout(() => options.callback('local-' + Date.now()), 300);
    };
    return 0;
  },
  reset: () => {},
};
const ready = new URL(document.currentScript.src).searchParams.get('onload');
if (ready) window[ready]();
`;

export const recaptchaRoutes: Route[] = [
  {
    method: 'GET',
    path: '/recaptcha/enterprise.js',
    answer: () => new Response(script, { headers: { 'content-type': 'text/javascript; charset=utf-8' } }),
  },
];
