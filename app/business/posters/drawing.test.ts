import { createDrawing } from './drawing';

const aMoment = () => new Promise((resolve) => setTimeout(resolve));

it('is done once nothing is left to draw, also of what came last', async () => {
  const drawing = createDrawing();
  const finishAddress = drawing.begin();
  const whenDone = jest.fn();
  void drawing.whenDone().then(whenDone);

  // The code's address has come, and its picture starts to load.
  finishAddress();
  const finishPicture = drawing.begin();
  await aMoment();
  expect(whenDone).not.toHaveBeenCalled();

  finishPicture();
  await aMoment();
  expect(whenDone).toHaveBeenCalled();
});

it('loads again what has failed, and knows whether all is there', () => {
  const drawing = createDrawing();
  const loadAgain = jest.fn();
  const found = drawing.miss(loadAgain);
  expect(drawing.isWhole()).toBe(false);
  void drawing.retry();
  expect(loadAgain).toHaveBeenCalledTimes(1);
  found();
  expect(drawing.isWhole()).toBe(true);
});
