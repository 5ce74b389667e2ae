export const routes = { registration: 'PrescriptionRegistrationScreen' };
