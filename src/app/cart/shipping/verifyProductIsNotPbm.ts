/** Whether a product has no laboratory programme; where that doesn't matter, `otherwise` answers. */
export function verifyProductIsNotPbm(
  product: { pbm?: object | null },
  matters: boolean,
  otherwise = true,
): boolean {
  return matters ? Object.keys(product.pbm ?? {}).length === 0 : otherwise;
}
