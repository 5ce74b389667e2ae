/** Kinds of shipping quote that screens tell apart. */
export const ShippingTypes = { FAST_DELIVERY: 'GEOLOCATION' } as const;

export const fastDeliveryTestID = 'fast-delivery-label';
