import { type Backend, createBackend } from '../../backend/createBackend';

/** The local back end, inside the test's own process. It starts anew before every test. */
export const backend: Backend = createBackend();

beforeEach(() => {
  backend.reset();
  // No phone's clock is the back end's. In Manaus it is an hour behind.
  backend.state.settings.minutesAhead = 60;
  globalThis.fetch = backend.fetch as typeof fetch;
});

// The app goes on listening for as long as it lives; after the tests nobody answers it any more.
afterAll(() => {
  globalThis.fetch = () => new Promise(() => {});
});
