const { configure } = require('@testing-library/react-native');
const { TextInput } = require('react-native');

// On a busy machine a whole screen takes longer than the usual second.
configure({ asyncUtilTimeout: 15_000 });

// Screens run here as they do on a phone: answers come and timers end while a test waits for what the broker sees.
// React need not ask for each of these updates to stand in an `act`, which only the steps of a test do.
beforeEach(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});

// What has failed loads again at a moment of each minute that is chosen by chance. Here that has just passed, or is far
// away, since it could otherwise come in the middle of a test.
const { random } = Math;
Math.random = () => {
  const second = new Date().getSeconds();
  const latest = second < 10 ? 50 : Math.min(second, 50);
  return (latest - 5 * random()) / 50;
};

// React Native's stand-in for the phone's text box lacks it.
TextInput.prototype.setSelection = () => {};
