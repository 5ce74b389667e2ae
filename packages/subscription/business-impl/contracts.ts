declare module '@zq-bc/ports' {
  interface Registrations {
    ISubscriptionNavigation: { navigate(route: string, params?: object): void };
  }
}

export {};
