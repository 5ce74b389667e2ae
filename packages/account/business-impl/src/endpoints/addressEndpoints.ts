import type { EndpointConfig, FetchAnswer } from '@zq-bc/ports';
import { mutation, query } from './graphqlEndpoint';

const findByZipCode = `
  query AddressByZipCode($zipCode: String!) {
    addressByZipCode(zipCode: $zipCode) { street district city state zipCode }
  }`;

const getAddresses = `
  query ListAddress($token: String!, $primaryAddressFirst: Boolean) {
    addresses: listAddress(token: $token, primaryAddressFirst: $primaryAddressFirst) {
      id
      name
      zipCode
      street
      streetType
      number
      district
      city
      state
      uf
      complement
      phone
      isDefault
      isInActiveSubscription
    }
  }`;

const createAddress = `
  mutation createAddress($address: AddressInput!, $token: String!) {
    createAddress(address: $address, token: $token) { id street district city state zipCode isDefault }
  }`;

const updateAddress = `
  mutation updateAddress($address: AddressInput!, $addressId: String!, $token: String!) {
    updateAddress(address: $address, addressIdString: $addressId, token: $token) {
      street
      district
      city
      state
      zipCode
      isDefault
    }
  }`;

const deleteAddress = `
  mutation RemoveAddress(
    $token: String!
    $addressId: Int
    $addressIdString: String
    $enableCheckoutAddressEdit: Boolean
  ) {
    removeAddress(
      token: $token
      addressId: $addressId
      addressIdString: $addressIdString
      enableCheckoutAddressEdit: $enableCheckoutAddressEdit
    )
  }`;

/** The address book and the search by postal code. */
export function fileAddressEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint(
      'ZipCodeRepository.findByZipCode',
      query(findByZipCode, {
        mapResponse: ({ status, data }: FetchAnswer<{ addressByZipCode: unknown }>) => {
          return { status, data: data.addressByZipCode };
        },
      }),
    )
    .addEndpoint(
      'AddressRepository.getAddresses',
      query(getAddresses, {
        mapRequestBody: ({ primaryAddressFirst = false }: { primaryAddressFirst?: boolean } = {}) => {
          return { primaryAddressFirst };
        },
      }),
    )
    .addEndpoint('AddressRepository.createAddress', mutation(createAddress))
    .addEndpoint('AddressEditRepository.updateAddress', mutation(updateAddress))
    .addEndpoint(
      'AddressRepository.deleteAddress',
      mutation(deleteAddress, {
        mapRequestBody: ({ addressId }: { addressId: string }) => {
          return { addressId: null, addressIdString: addressId, enableCheckoutAddressEdit: true };
        },
      }),
    );
}
