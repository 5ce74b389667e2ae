import { cities, findAddress, findCity, nearestCity } from '../data/places.ts';
import { type Region, regionOfState } from '../data/regions.ts';
import type { Subscription } from '../data/subscriptions.ts';
import { serviceError } from '../errors.ts';
import type {
  Address,
  AddressInput,
  BranchStock,
  MutationCreateAddressArgs,
  MutationRemoveAddressArgs,
  MutationUpdateAddressArgs,
  QueryAddressByZipCodeArgs,
  QueryBranchIdBranchStockIdByLatitudeLongitudeArgs,
  QueryDefaultAddressArgs,
  QueryHasAccessAvailabilityAllowedArgs,
  QueryHasGlobalAddressAllowedArgs,
  QueryListAddressArgs,
} from '../schema.generated.ts';
import { addressesOf } from '../subscriptions/usesOf.ts';
import type { Context } from './Context.ts';
import { customerOf, requireCustomer } from './customerOf.ts';
import { enterRegion } from './regionOf.ts';

function listAddress({ token, primaryAddressFirst }: QueryListAddressArgs, context: Context): Address[] {
  const addresses = addressesOf(requireCustomer({ token }, context), context.state);
  return primaryAddressFirst
    ? [...addresses].sort((one, other) => Number(other.isDefault) - Number(one.isDefault))
    : addresses;
}

function defaultAddress(asked: QueryDefaultAddressArgs, context: Context): Address | null {
  const customer = customerOf(asked, context);
  const addresses = customer ? addressesOf(customer, context.state) : [];
  return addresses.find(({ isDefault }) => isDefault) ?? null;
}

/** Puts what was typed over the address as it is; there is always exactly one default. */
function saveAddress(addresses: Address[], current: Address, input: AddressInput): Address {
  const changes = Object.entries(input).filter(
    ([name, value]) => name !== 'id' && value !== null && value !== undefined,
  );
  const saved: Address = { ...current, ...Object.fromEntries(changes) };
  saved.uf = saved.state;
  saved.hasAdjustment = false;
  if (addresses.every(address => address === current || !address.isDefault)) saved.isDefault = true;
  if (saved.isDefault) for (const address of addresses) address.isDefault = false;
  return saved;
}

/** One of the customer's subscriptions goes to the address from now on. */
function deliverSubscription(
  id: number | null | undefined,
  addressId: string,
  asked: object,
  context: Context,
) {
  const { user } = requireCustomer(asked, context);
  const isMeant = (other: Subscription) => other.id === id && other.customerId === user.id;
  const subscription = context.state.subscriptions.find(isMeant);
  if (subscription) subscription.addressId = addressId;
}

function createAddress(
  { address, subscriptionId, token }: MutationCreateAddressArgs,
  context: Context,
): Address {
  const { addresses } = requireCustomer({ token }, context);
  const found = findAddress(address.zipCode ?? '');
  if (!found) throw serviceError('CEP não encontrado.');
  const empty: Address = {
    ...found,
    id: String(context.state.nextId()),
    name: '',
    number: '',
    isDefault: false,
    hasAdjustment: false,
    isInActiveSubscription: false,
    subscriptions: [],
  };
  const created = saveAddress(addresses, empty, address);
  addresses.push(created);
  deliverSubscription(subscriptionId, created.id, { token }, context);
  return created;
}

function positionOf(
  addresses: Address[],
  asked: { addressId?: number | null; addressIdString?: string | null },
) {
  const id = asked.addressIdString ?? String(asked.addressId);
  const position = addresses.findIndex(address => address.id === id);
  if (position < 0) throw serviceError('Endereço não encontrado.');
  return position;
}

function updateAddress(
  { address, subscriptionId, token, ...asked }: MutationUpdateAddressArgs,
  context: Context,
): Address {
  const { addresses } = requireCustomer({ token }, context);
  const position = positionOf(addresses, asked);
  const [current] = addresses.slice(position) as [Address];
  const updated = saveAddress(addresses, current, address);
  addresses[position] = updated;
  deliverSubscription(subscriptionId, updated.id, { token }, context);
  return updated;
}

function removeAddress({ token, ...asked }: MutationRemoveAddressArgs, context: Context): boolean {
  const { addresses } = requireCustomer({ token }, context);
  const [removed] = addresses.splice(positionOf(addresses, asked), 1);
  const [first] = addresses;
  if (removed?.isDefault && first) first.isDefault = true;
  return true;
}

/** The pair that the app sends from now on. */
function toPair(region: Region | undefined, context: Context): BranchStock | null {
  enterRegion(region, context);
  return region ? { branchId: region.branchId, branchStockId: region.branchStockId } : null;
}

export const regionOfZipCode = (zipCode: string | null | undefined): Region | undefined => {
  const city = findCity(zipCode);
  return city && regionOfState(city.state);
};

function branchIdBranchStockIdByLatitudeLongitude(
  { latitudeLongitude: { zipCode, ...position } }: QueryBranchIdBranchStockIdByLatitudeLongitudeArgs,
  context: Context,
): BranchStock | null {
  if (zipCode) return toPair(regionOfZipCode(zipCode), context);
  const latitude = Number(position.latitude);
  const longitude = Number(position.longitude);
  const city = nearestCity({ latitude, longitude }) ?? cities[0];
  return toPair(city && regionOfState(city.state), context);
}

/** Regions whose stores also deliver what the regular stock lacks */
export const deliversRareProducts = (region: Region | undefined) => (region?.branchId ?? 9) <= 3;

export const addressQueries = {
  listAddress,
  defaultAddress,
  addressByZipCode: ({ zipCode }: QueryAddressByZipCodeArgs) => findAddress(zipCode),
  hasGlobalAddressAllowed: ({ zipcode }: QueryHasGlobalAddressAllowedArgs) => findCity(zipcode) !== undefined,
  /** None are left out, so everybody may choose an address. */
  getZipCodeRangesGlobalAddress: () => [],
  hasAccessAvailabilityAllowed: ({ zipcode }: QueryHasAccessAvailabilityAllowedArgs) =>
    deliversRareProducts(regionOfZipCode(zipcode)),
  branchIdBranchStockIdByLatitudeLongitude,
  branchIdBranchStockIdByUserAddress: (asked: QueryDefaultAddressArgs, context: Context) =>
    toPair(regionOfZipCode(defaultAddress(asked, context)?.zipCode), context),
};

export const addressMutations = { createAddress, updateAddress, removeAddress };
