import { APIS } from './http/apis';
import { Interrupted, Refused } from './http/failures';
import { post } from './http/request';
import { turnsOf } from './http/turns';
import { context } from './session/context';
import { pause } from './time/timers';
import type { EventOf, FunctionOf, Product } from './usagePoints';

type Attributes = Record<string, unknown>;

/** In ms. The requests of the screen that a tap has opened go out first. */
const DELAY = 100;

/** Phones send few requests at a time. On a line that hangs, usage points would soon hold up all others. */
const oneByOne = turnsOf(1);

// A usage point that fails must not show on the screen. Even a refusal brings the point's id.
async function quietly<T>(send: (signal: AbortSignal) => Promise<T>) {
  const { managerSid } = context;
  await pause(DELAY);
  const end = new AbortController();
  const sent = oneByOne(end.signal, () => {
    // The next broker hasn't done it.
    if (context.managerSid !== managerSid) throw new Interrupted();
    // Otherwise it would go on after the app has stopped waiting, as saves do.
    return send(end.signal).finally(() => end.abort(new Interrupted()));
  });
  return sent.catch((error) => (error instanceof Refused ? (error.result as T) : undefined));
}

/** Gives back the point's id, to which details can be added. */
const sendBuryingPoint = <P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
) =>
  quietly((signal) => post(APIS.insertDataBuryingPoint, { productModule, functionalModule, event }, signal));

async function sendBuryingDetailPoint(
  pointId: string | undefined,
  attributes: Attributes,
  pageStop?: boolean,
) {
  const buriedpointDetailFormList = Object.entries(attributes).map(([attributeKey, attributeValue]) => ({
    pointId,
    attributeKey,
    attributeValue,
  }));
  if (!pointId || !buriedpointDetailFormList.length) return;
  await quietly((signal) =>
    post(APIS.insertDataBuryingDetailPoint, { pageStop, buriedpointDetailFormList }, signal),
  );
}

/** Tracks a failure with its reason. */
export function sendBuryingAllDetailPoint<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
  reason: string,
) {
  const attributes = { attributeKey: '失败原因', attributeValue: reason };
  void quietly((signal) =>
    post(
      APIS.insertDataBuryingAllDetailPoint,
      { productModule, functionalModule, event, ...attributes },
      signal,
    ),
  );
}

/** Tracks what a broker did, with its attributes if it has any. If these are empty, nothing is sent at all. */
export function sendBuryingPointAndSave<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
  attributes?: Attributes,
  pageStop?: boolean,
) {
  if (attributes && !Object.keys(attributes).length) return;
  const point = sendBuryingPoint(productModule, functionalModule, event);
  if (attributes) void point.then((id) => sendBuryingDetailPoint(id, attributes, pageStop));
}

/** Tracks that the broker has begun something. The returned function tracks how it ended, usually with `pageStop`. */
export function beginUsage<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
) {
  const point = sendBuryingPoint(productModule, functionalModule, event);
  void point.then((id) => sendBuryingDetailPoint(id, { PAGE_STOP_TIME: null }, false));
  return (result: Attributes, hasPageStop = true) =>
    void point.then((id) => sendBuryingDetailPoint(id, result, hasPageStop || undefined));
}
