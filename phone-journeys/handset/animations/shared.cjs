const hearers = new Set();
let due;

/** What threads share on a phone is an ordinary value here. */
exports.shared = (first) => {
  const one = {
    value: first,
    get: () => one.value,
    set(next) {
      one.value = typeof next === 'function' ? next(one.value) : next;
      due ??= setTimeout(() => {
        due = undefined;
        hearers.forEach((hear) => hear());
      });
    },
  };
  return one;
};

/** Hears when any of them has changed, until the returned function is called. */
exports.hearShared = (hear) => {
  hearers.add(hear);
  return () => hearers.delete(hear);
};
