let report: (error: unknown) => void = error => console.error(error);

/** For the app alone: says where failures go. */
export function reportFailuresTo(reporter: typeof report): void {
  report = reporter;
}

/** Reports a failure that was caught and that nobody is told of. */
export function captureException(error: unknown): void {
  report(error);
}
