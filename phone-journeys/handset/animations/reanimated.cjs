const { useEffect, useRef, useState } = require('react');
const standIn = require('react-native-reanimated/lib/module/mock');
const { hearShared, shared } = require('./shared.cjs');

module.exports = {
  ...standIn,
  useSharedValue: (first) => useState(() => shared(first))[0],
  /** Moves the view also while the app draws nothing. */
  useAnimatedStyle(make) {
    const [, redraw] = useState(0);
    const latest = useRef();
    const style = make();
    useEffect(() => void (latest.current = () => JSON.stringify(make()) !== JSON.stringify(style)));
    useEffect(() => hearShared(() => latest.current() && redraw((times) => times + 1)), []);
    return style;
  },
  /** Is over at once, but tells it later, as a real one does. */
  withTiming(end, how, tellEnd) {
    if (tellEnd) setTimeout(() => tellEnd(true));
    return end;
  },
};
