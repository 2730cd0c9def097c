/** Writes parameters as the back office reads them: `ids[0]=1&area.min=20`. What is undefined stays out. */
export const queryText = (params: object): string => pairs(params, '').join('&');

/** Has a list written as `ids=1&ids=2`, as some requests want it. */
export const repeated = (values: readonly string[]) => ({ repeated: values });
const isRepeated = (value: unknown): value is ReturnType<typeof repeated> =>
  Array.isArray((value as { repeated?: unknown } | null)?.repeated);

function pairs(value: unknown, name: string): string[] {
  if (value === undefined) return [];
  if (isRepeated(value)) return value.repeated.flatMap((one) => pairs(one, name));
  if (value instanceof Date) return pairs(value.toISOString(), name);
  if (value === null || typeof value !== 'object')
    return [encodeURIComponent(name) + '=' + encodeURIComponent(String(value ?? ''))];
  return Object.entries(value).flatMap(([key, inner]) =>
    pairs(inner, Array.isArray(value) ? `${name}[${key}]` : name ? `${name}.${key}` : key),
  );
}
