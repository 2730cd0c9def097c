import type { System } from '../Handset.ts';

/** How long an Android remembers that it has found no host, in ms. */
const NO_HOST = 2000;

/** The phone's line to the office. Phones take it from an app behind others. */
export function openLine(system: System) {
  const cuts = new Set<(reason: Error) => void>();
  let isOpen = true;
  let missedAt = -Infinity;

  return {
    turn(isNowOpen: boolean) {
      isOpen = isNowOpen;
      if (!isOpen) cuts.forEach((cut) => cut(new Error('Software caused connection abort')));
    },
    async carry(send: () => Response | Promise<Response>) {
      if (!isOpen) missedAt = Date.now();
      const isUnknown = system === 'android' && Date.now() < missedAt + NO_HOST;
      if (!isOpen || isUnknown) throw new Error('Unable to resolve host "office"');
      const { promise, reject } = Promise.withResolvers<never>();
      cuts.add(reject);
      return Promise.race([send(), promise]).finally(() => cuts.delete(reject));
    },
  };
}
