export interface DeliveryAddressController {
  /** The address that the customer chose for the whole app, kept across starts. */
  getDeliveryAddress(): Promise<object | null>;
  /** Without an address the choice is forgotten. */
  setDeliveryAddress(address: object | null): Promise<void>;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    DeliveryAddressController: DeliveryAddressController;
  }
}
