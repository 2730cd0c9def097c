import { createWheels } from './createWheels';

it('waits for each wheel that turns, and not for ever for one that came back to where it was', () => {
  jest.useFakeTimers();
  const [first, second] = [new Date(2024, 2, 5), new Date(2024, 3, 9)];
  const take = jest.fn();
  const wheels = createWheels(first);
  wheels.touch(80);
  wheels.touch(85);
  wheels.touch(200);
  wheels.whenResting(take);
  wheels.report(first);
  expect(take).not.toHaveBeenCalled();
  wheels.whenResting(take);
  wheels.report(second);
  expect(take.mock.calls).toEqual([[second]]);

  wheels.touch(80);
  wheels.whenResting(take);
  jest.runAllTimers();
  expect(take.mock.calls).toEqual([[second], [second]]);

  // Another screen covers them before they rest, and he confirms once more what they show when he is back.
  wheels.touch(80);
  wheels.whenResting(take);
  wheels.leave();
  jest.runAllTimers();
  expect(take).toHaveBeenCalledTimes(2);
  wheels.whenResting(take);
  expect(take).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});
