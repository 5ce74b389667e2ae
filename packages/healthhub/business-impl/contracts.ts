/** The door that the app opens. */
export interface HealthHubController {
  /** "dashboard" stands for the package's home, anything else for a category of services. */
  navigate(category?: string, params?: { category: string; categoryName: string }): unknown;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    HealthHubController: HealthHubController;
  }
  interface Routes {
    'healthhub/healthhub-home': undefined;
  }
}
