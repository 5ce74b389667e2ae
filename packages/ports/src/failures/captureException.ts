import { causesOf } from './causesOf';
import { CustomerError } from './errors';

let report: (error: unknown) => void = error => console.error(error);

/** For the app alone: says where failures go. */
export function reportFailuresTo(reporter: typeof report): void {
  report = reporter;
}

/** Reports what went wrong, unless somebody has foreseen it. */
export function captureException(error: unknown): void {
  const root = causesOf(error).at(-1);
  if (!(root instanceof CustomerError)) report(root);
}
