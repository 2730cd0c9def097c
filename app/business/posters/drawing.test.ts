/*
 * Checks that a picture counts as done only when nothing is loading any more, and as whole only
 * when no failed part is left.
 */
import { createDrawing } from './drawing';

const aMoment = () => new Promise((resolve) => setTimeout(resolve));

it('waits for all parts, including those that start to load last', async () => {
  const drawing = createDrawing();
  const finishAddress = drawing.begin();
  const whenDone = jest.fn();
  void drawing.whenDone().then(whenDone);

  // The code's address has come, and its picture starts to load.
  finishAddress();
  // Begins before the waiting loop can run again, as promises continue only after the current
  // code. The loop then finds this part and waits on.
  const finishPicture = drawing.begin();
  await aMoment();
  expect(whenDone).not.toHaveBeenCalled();

  finishPicture();
  await aMoment();
  expect(whenDone).toHaveBeenCalled();
});

it('loads failed parts again, and knows whether the picture is complete', () => {
  const drawing = createDrawing();
  const loadAgain = jest.fn();
  const found = drawing.miss(loadAgain);
  expect(drawing.isWhole()).toBe(false);
  void drawing.retry();
  expect(loadAgain).toHaveBeenCalledTimes(1);
  found();
  expect(drawing.isWhole()).toBe(true);
});
