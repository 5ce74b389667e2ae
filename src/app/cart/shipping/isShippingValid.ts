import type { ShippingOption } from '~/app/core/cart';

/** Whether the option may carry the sign that the benefit card makes delivery free. */
export const isShippingValid = (
  option?: Pick<ShippingOption, 'deadline' | 'type' | 'price'> | null,
): boolean => option?.deadline === 1 && option.type === 'Normal' && option.price.value === 0;
