export const fastDeliveryTestID = 'fast-delivery-label';
