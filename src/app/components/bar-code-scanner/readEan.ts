/** The number of a barcode without the zeros that fill it up; nothing when it holds no other sign. */
export function readEan(data: string): number | undefined {
  const ean = Number(data.replace(/^[0.]+/, ''));
  return ean > 0 ? ean : undefined;
}
