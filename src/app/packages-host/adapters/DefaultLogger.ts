import { captureException, type Logger } from '@zq-bc/ports';

export class DefaultLogger implements Logger {
  success(message: string): void {
    console.log(`SUCCESS: ${message}`);
  }

  error(message: string, error?: unknown): void {
    console.log(`ERROR: ${message}`);
    if (error instanceof Error) console.log(error.stack);
    captureException(error ?? message);
  }

  log(message: string): void {
    console.log(`LOG: ${message}`);
  }
}
