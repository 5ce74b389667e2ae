import { createBenefitAccounts } from './data/benefits.ts';
import { createCaregivers } from './data/caregivers.ts';
import { type Customer, createCustomers } from './data/customers.ts';
import type { LoyaltyAccount } from './data/loyalty/accounts.ts';
import { firstMembers } from './data/programmes.ts';
import type { Region } from './data/regions.ts';
import { createReminders } from './data/reminders.ts';
import { initialRemoteConfig } from './data/remoteConfig.ts';
import { initialDocuments } from './data/remoteDocuments.ts';
import { createSubscriptions } from './data/subscriptions.ts';
import { createMemberships, createTreatments } from './data/treatments.ts';
import type { Misbehaviour } from './http/misbehaviour.ts';
import type { RemoteDocument } from './http/remoteDocuments.ts';
import type { CodeCheck } from './loyalty/codeCheck.ts';
import type { OrderRecord } from './orders/toOrder.ts';
import type { ProgrammeDiscount } from './programmeDiscounts.ts';
import { createAppointments } from './scheduling/appointments.ts';
import type { BenviraDebit, FeedbackInput, Shipping, SubscriptionCartItemInput } from './schema.generated.ts';

export interface RecordedOperation {
  name: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
}

/** In reais, by sku */
export type NewPrices = Record<string, number>;

export interface Cart {
  lines: { sku: number; qty: number }[];
  /** Ids of the coupons in force */
  coupons: string[];
  /** Codes of the offers and coupons that its customer has activated */
  activatedOffers?: readonly string[];
  /** The customer wants none of the coupons that apply by themselves. */
  hasNoOwnCoupon?: boolean;
  /** What payroll debit pays of it */
  debit?: BenviraDebit;
  /** The laboratory's discount that it was last asked with */
  programme?: ProgrammeDiscount;
  /** The products that come again and again */
  subscribed?: ReadonlySet<number>;
  /** Prices that have changed since the start, as they are now and as the customer has last seen them */
  newPrices?: NewPrices;
  seenPrices?: NewPrices;
}

export interface PlacedOrder {
  customerId: number;
  order: OrderRecord & { childrenOrder: OrderRecord[] };
  placedAt: number;
  paidAt?: number;
  cancelledAt?: number;
  /** The step that it doesn't get beyond */
  staysAt?: number;
}

export type Brand = 'calmitov' | 'calmiquor';

/** Everything that changes while the server runs. */
export class State {
  readonly brand: Brand;

  settings = {
    /** Milliseconds that a customer's session lasts. */
    sessionTime: 3_600_000,
    gatewayTokenTime: 3_600_000,
    /** Milliseconds that an order takes for each step after its payment. */
    orderStepTime: 120_000,
    /** Milliseconds that an instant payment's code holds. */
    pixTime: 1_800_000,
    /** What carts and orders cost from now on */
    newPrices: {} as NewPrices,
    /** What each delivery costs more from now on, in reais */
    freightRise: 0,
    /** Skus of which nothing is left */
    soldOut: [] as number[],
    /** For how many weeks Marina has ordered something each week; it counts before her orders are first asked for. */
    pastWeeks: 0,
    /** Days by which subscriptions are ahead of the calendar. */
    daysAhead: 0,
    /** Minutes by which the clock of the treatments' service is ahead of the phone's. */
    minutesAhead: 0,
    /** What the loyalty programme asks before it spends points: nothing, a code, or it refuses */
    loyaltyCheck: 'none' as 'none' | 'code' | 'fraud',
    /** What rewards cost from now on, in points, and of which none are left, by sku */
    newLoyaltyPrices: {} as Record<string, number>,
    goneRewards: [] as string[],
    /** Switches of the loyalty programme that differ from its own, by key */
    loyaltyFeatures: {} as Record<string, boolean>,
    /** Whether several people can be booked for a health service at once */
    multiScheduling: true,
    /** Whether stores for it are found by state, city and district */
    neighborhoodSearch: true,
  };
  remoteConfig = { ...initialRemoteConfig };
  events = new Map<string, object[]>();
  misbehaviours: Misbehaviour[] = [];
  operations: RecordedOperation[] = [];

  customers: Customer[] = createCustomers();
  /** What benefit cards the customers have, by customer id */
  benefits = createBenefitAccounts();
  /** Who takes part in a laboratory's programme, and who has accepted its terms: "programme CPF" */
  programmeMembers = new Set(firstMembers);
  programmeTerms = new Set<string>();
  /** By programme token */
  programmeDiscounts = new Map<string, ProgrammeDiscount>();
  /** By cart token */
  carts = new Map<string, Cart>();
  /** The token of each customer's last cart */
  lastCarts = new Map<number, string>();
  /** What carts make come again, by subscription cart token */
  subscriptionCarts = new Map<string, readonly SubscriptionCartItemInput[]>();
  /** The subscription cart that each shopping session saved last */
  sessionSubscriptions = new Map<string, string>();
  /** By session id */
  sessionCustomers = new Map<string, Customer>();
  /** By session id */
  sessionRegions = new Map<string, Region>();
  /** What each session was last told of every seller's deliveries */
  sessionQuotes = new Map<string, readonly Shipping[]>();
  /** The newest first */
  orders: PlacedOrder[] = [];
  /** What customers bought before this start has been added. */
  hasPastOrders = false;
  subscriptions = createSubscriptions();
  /** Who is in the adherence programme, by customer id, and what they take */
  memberships = createMemberships();
  treatments = createTreatments();
  /** Who looks after whose treatments */
  caregivers = createCaregivers();
  reminders = createReminders();
  /** At stores, for health services */
  appointments = createAppointments();
  /** What the loyalty programme keeps of its members, by customer id */
  loyaltyAccounts = new Map<number, LoyaltyAccount>();
  /** Whom the programme has sent a code, by CPF */
  loyaltyCodes = new Map<string, CodeCheck>();
  /** Who has signed in at its identity service and not fetched the tokens yet, by code */
  loyaltySignIns = new Map<string, { customerId: number; challenge: string }>();
  /** Tokens of the programme that have been given back */
  revokedTokens = new Set<string>();
  /** What it has answered to requests that may come twice */
  loyaltyAnswers = new Map<string, unknown>();
  feedback: FeedbackInput[] = [];
  /** Chats in which a person has taken over, by their token */
  attendedChats = new Set<string>();
  /** CPFs that a code was sent for, by device */
  sentCodes = new Map<string, string>();
  /** What the card gateway knows, by the token that it gave */
  cardTokens = new Map<string, { type: string; lastNumbers: string; ownerName: string }>();
  /** Ids of keys that a card may be encrypted with */
  cardKeys = new Set<string>();
  private lastId = 90_000;

  documents = new Map<string, RemoteDocument>();
  documentVersion = 0;
  documentWatchers = new Set<() => void>();

  constructor(brand: Brand) {
    this.brand = brand;
    this.fillDocuments();
  }

  get brandName(): string {
    return this.brand === 'calmiquor' ? 'Calmi Quor' : 'Calmitov';
  }

  nextId(): number {
    this.lastId += 1;
    return this.lastId;
  }

  private fillDocuments(): void {
    this.documentVersion += 1;
    for (const path of this.documents.keys()) {
      this.documents.set(path, { version: this.documentVersion, data: null });
    }
    for (const [path, data] of Object.entries(initialDocuments)) {
      this.documents.set(path, { version: this.documentVersion, data });
    }
  }

  /** Puts everything back as it was at the start; whoever watches documents hears of it. */
  reset(): void {
    const { documents, documentVersion, documentWatchers } = this;
    Object.assign(this, new State(this.brand), { documents, documentVersion, documentWatchers });
    this.fillDocuments();
    for (const tell of [...documentWatchers]) tell();
  }
}
