import type { AddressFragment, UserFragment } from '~/app/data/graphql/operations.generated';

/** The logged-in customer. The feature packages write ids as text. */
export type User = Pick<UserFragment, 'cpf' | 'name' | 'email'> &
  Partial<Omit<UserFragment, 'id' | 'legacyId'>> & { id: number | string; legacyId?: number | string | null };

export type Address = AddressFragment;

/** Before anybody logs in, a record may hold just the cart's token. */
export interface TokenData {
  token?: string;
  retoken?: string;
  zoltToken?: string | null;
  cartToken?: string | null;
  pbmToken?: string | null;
  /** Milliseconds that the token lasts, counted from its arrival. */
  expirationTime?: number;
}
