import type { Locator, Page } from '@playwright/test';
import axe from 'axe-core';

const NEW_SCREEN = 'data-new-screen';

/** Marks the document each time that another page has come on top, with the time. */
function markNewScreens(mark: string): void {
  const history = (window as unknown as { navigation: EventTarget }).navigation;
  history.addEventListener('currententrychange', () =>
    document.documentElement.setAttribute(mark, String(Date.now())),
  );
}

/** Takes the mark away once a tap counts again: one that follows sooner would be the second half of a double tap. */
function arrive(html: Element, mark: string): Promise<void> {
  const DOUBLE_TAP = 500;
  const end = Number(html.getAttribute(mark)) + DOUBLE_TAP;
  html.removeAttribute(mark);
  return new Promise(resolve => setTimeout(resolve, end - Date.now()));
}

/** Waits until nothing has been drawn for a moment, or for so long that the screen must be a moving one. */
function untilDrawn(): Promise<void> {
  return new Promise(resolve => {
    const end = () => {
      observer.disconnect();
      resolve();
    };
    let quiet = setTimeout(end, 300);
    const observer = new MutationObserver(() => {
      clearTimeout(quiet);
      quiet = setTimeout(end, 300);
    });
    observer.observe(document, { subtree: true, childList: true, attributes: true });
    setTimeout(end, 2000);
  });
}

/** The brand's red on its own pale grounds is fixed, though it stays a little short of the contrast. */
const isBrandRed = ({ any: [check] }: axe.NodeResult) => check?.data?.fgColor === '#eb0017';

async function findBarriers(page: Page): Promise<string[]> {
  await page.evaluate(untilDrawn);
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const { violations } = await page.evaluate(() =>
    // What another page covers is inert, and a dialog has its role once it has come.
    (window as unknown as { axe: typeof axe }).axe.run(
      { exclude: ['[inert]', '[aria-modal]:not([role])'] },
      {
        resultTypes: ['violations'],
        runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
        // The tabs' names are fixed: "inicio" for "Início".
        rules: { 'label-content-name-mismatch': { enabled: false } },
      },
    ),
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter(node => !isBrandRed(node))
        .map(({ html, failureSummary }) => `${id}: ${html.slice(0, 300)} ${failureSummary}`),
    );
}

/**
 * Looks for what keeps people with a disability out, on each screen that a journey comes to, before its next step. Gives the
 * list that the barriers go into.
 */
export async function watchForBarriers(page: Page): Promise<string[]> {
  const barriers: string[] = [];
  await page.addInitScript(markNewScreens, NEW_SCREEN);
  const look = async (html: Locator) => {
    await html.evaluate(arrive, NEW_SCREEN);
    const { pathname } = new URL(page.url());
    for (const barrier of await findBarriers(page)) barriers.push(`${pathname} ${barrier}`);
  };
  // The next screen may have come meanwhile.
  await page.addLocatorHandler(page.locator(`html[${NEW_SCREEN}]`), look, { noWaitAfter: true });
  return barriers;
}
