import type { OpenedWith } from '~/app/core/page';
import type { User } from '~/app/core/session';

export interface LoginItem {
  sku?: number;
  skuString?: string;
  name: string;
  categoria?: string;
  subCategoria?: string;
  brand?: string;
  qty: number;
  price?: { value: number };
  seller?: { id: string; name: string };
}

/** What whoever opens a login page may tell it. `AuthProvider.navigateToLogin` adds the first one. */
export interface LoginParams {
  navigateFromProvider?: boolean;
  /** What the login field shows at first. */
  initialData?: { cpf?: string };
  /** Runs once the customer is logged in and the page has closed. */
  onSuccess?: (user: User) => void;
  /** Closes this page alone, and no window around it. Each login does. */
  usePopNavigation?: boolean;
  /** An offer that the customer wanted and gets after the login. */
  zivo?: { code?: string };
  /** The cart, when the login interrupts a purchase. */
  items?: LoginItem[];
}

export type LoginRoute = OpenedWith<LoginParams>['route'];
