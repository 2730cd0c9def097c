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

/** Tracks what a broker did and gives back the point's id, to which details can be added. */
export const sendBuryingPoint = <P extends Product, F extends FunctionOf<P>>(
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

export async function sendBuryingDetailPoint(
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

/** Tracks an event with its attributes. If these are empty, nothing is sent at all. */
export async function sendBuryingPointAndSave<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
  attributes?: Attributes,
  pageStop?: boolean,
) {
  if (attributes && !Object.keys(attributes).length) return;
  const pointId = await sendBuryingPoint(productModule, functionalModule, event);
  if (attributes) await sendBuryingDetailPoint(pointId, attributes, pageStop);
}

/** Tracks that the broker has begun something. The returned function tracks how it ended. */
export function beginUsage<P extends Product, F extends FunctionOf<P>>(
  productModule: P,
  functionalModule: F,
  event: EventOf<P, F>,
) {
  const point = sendBuryingPoint(productModule, functionalModule, event);
  void point.then((id) => sendBuryingDetailPoint(id, { PAGE_STOP_TIME: null }, false));
  return (result: Attributes) => void point.then((id) => sendBuryingDetailPoint(id, result, true));
}
