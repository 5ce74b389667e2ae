/** How long the navigator waits for the browser, and after what time nothing comes any more */
const PATIENCE = 1000;
const GIVEN_UP = 10_000;

/**
 * When a page closes, the navigator has the browser go back as well. On a busy machine that may take longer than it waits,
 * and it would take the step for the customer's own and close one more page.
 */
export function ignoreLateSteps(): void {
  const { history } = window;
  const go = history.go.bind(history);
  let asked: number[] = [];
  history.go = steps => {
    asked.push(performance.now());
    go(steps);
  };
  window.addEventListener('popstate', event => {
    const now = performance.now();
    asked = asked.filter(time => now - time < GIVEN_UP);
    const time = asked.shift();
    if (time !== undefined && now - time > PATIENCE) event.stopImmediatePropagation();
  });
}
