/** A price with at most two decimals. In ten-thousands, 元 become 万元. */
export function bfcPrice(value: number | string | null | undefined, inTenThousands = false) {
  if (value === '' || value == null || isNaN(Number(value))) return '';
  const price = Number(value) / (inTenThousands ? 10_000 : 1);
  return String(Number(price.toFixed(2)));
}
