export interface AdherenceController {
  /** Opens the programme; `from` names the place that the customer comes from. */
  navigate(from: string): void;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    AdherenceController: AdherenceController;
  }
}
