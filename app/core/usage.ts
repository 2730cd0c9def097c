import { APIS } from './http/apis';
import { Refused } from './http/failures';
import { post } from './http/request';
import type { EventOf, FunctionOf, Product } from './usagePoints';

type Attributes = Record<string, unknown>;

/** In ms. The requests of the screen that a tap has opened go out first. */
const DELAY = 100;

// A usage point that fails must not show on the screen. Even a refusal brings the point's id.
const quietly = <T>(send: () => Promise<T>) =>
  new Promise((due) => setTimeout(due, DELAY))
    .then(send)
    .catch((error) => (error instanceof Refused ? (error.result as T) : undefined));

/** Gives back the point's id, to which details can be added. */
const sendBuryingPoint = <P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
) =>
  quietly(() =>
    post(APIS.insertDataBuryingPoint, {
      productModule,
      functionalModule,
      event,
    }),
  );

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
  if (!buriedpointDetailFormList.length) return;
  await quietly(() =>
    post(APIS.insertDataBuryingDetailPoint, {
      pageStop,
      buriedpointDetailFormList,
    }),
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
  void quietly(() =>
    post(APIS.insertDataBuryingAllDetailPoint, {
      productModule,
      functionalModule,
      event,
      ...attributes,
    }),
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
