declare module '@zq-bc/ports' {
  interface Routes {
    'hub/home-screen': undefined;
  }

  interface Registrations {
    HomeScreenNavigation: { navigate(): void };
  }
}

export {};
