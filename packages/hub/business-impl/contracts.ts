declare module '@zq-bc/ports' {
  interface Registrations {
    HomeScreenNavigation: { navigate(): void };
  }
}

export {};
