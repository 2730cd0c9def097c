/** Invents a fact about each thing only once: the dice would give the same again, but take their time. */
export function onceFor<Thing extends object, Fact>(invent: (thing: Thing) => Fact) {
  const known = new WeakMap<Thing, Fact>();
  return (thing: Thing) => {
    const fact = known.get(thing) ?? invent(thing);
    known.set(thing, fact);
    return fact;
  };
}
