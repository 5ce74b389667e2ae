declare module '@zq-bc/ports' {
  interface Registrations {
    StoreScreenNavigator: { navigate(): void };
  }
}

export {};
