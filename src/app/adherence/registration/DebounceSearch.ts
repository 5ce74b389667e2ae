const WAIT = 200;

/** Runs an action once its calls have paused, with what the last one brought. */
export function DebounceSearch<Values extends unknown[]>(action: (...values: Values) => unknown) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...values: Values): void => {
    clearTimeout(timer);
    timer = setTimeout(() => action(...values), WAIT);
  };
}
