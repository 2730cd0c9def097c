const { useState } = require('react');
const standIn = require('react-native-reanimated/lib/module/mock');
const { shared } = require('./shared.cjs');

module.exports = {
  ...standIn,
  useSharedValue: (first) => useState(() => shared(first))[0],
  /** Is over at once, but tells it later, as a real one does. */
  withTiming(end, how, tellEnd) {
    if (tellEnd) setTimeout(() => tellEnd(true));
    return end;
  },
};
