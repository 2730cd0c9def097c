/** What threads share on a phone is an ordinary value here. */
exports.shared = (first) => {
  const one = {
    value: first,
    get: () => one.value,
    set(next) {
      one.value = typeof next === 'function' ? next(one.value) : next;
    },
  };
  return one;
};
