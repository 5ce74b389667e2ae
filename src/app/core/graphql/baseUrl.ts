import { Container } from '../container';
import { EnvironmentService } from '../environment';

let currentBaseUrl = Container.get(EnvironmentService).getString('BASE_URL');

export const getCurrentBaseUrl = (): string => currentBaseUrl;

/** Takes effect for the requests of the next client that is built. */
export function setCurrentBaseUrl(url: string): void {
  currentBaseUrl = url;
}
