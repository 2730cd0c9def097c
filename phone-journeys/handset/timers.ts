/** What comes later than this isn't worth waiting for: reminders, reloads, a message that goes away again. */
const SOON = 400;

/** Whatever waits longer is no work that is being done, but a pause or the next step of an animation. In ms. */
const FRAME = 16;

/** The app's timers. They tell when nothing more is about to happen, and end with the handset. */
export function openTimers(note: (error: unknown) => void) {
  /** Those that were set for soon. One that was set long ago ends a pause, whenever that is. */
  const due = new Set<number>();
  /** What is due while time stands still. */
  let stopped: Map<number, () => void> | undefined;
  let isOff = false;

  function run(work: () => void) {
    if (isOff) return;
    try {
      work();
    } catch (error) {
      note(error);
    }
  }

  function ring(id: number, work: () => void, delay: number) {
    if (stopped && delay >= FRAME) stopped.set(id, () => run(work));
    else run(work);
  }
  const later = (work: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) => {
    const id = Number(
      setTimeout(() => {
        due.delete(id);
        ring(id, () => work(...args), delay);
      }, delay),
    );
    if (delay <= SOON) due.add(id);
    return id;
  };
  const repeat = (work: () => void, delay: number) => {
    const id = Number(setInterval(() => ring(id, work, delay), delay));
    return id;
  };
  const cancel = (id: number) => {
    clearTimeout(id);
    due.delete(id);
    stopped?.delete(id);
  };

  return {
    later,
    /** What the app calls them. */
    globals: {
      setTimeout: later,
      clearTimeout: cancel,
      setInterval: repeat,
      clearInterval: cancel,
      requestAnimationFrame: (draw: (time: number) => void) => later(() => draw(performance.now()), 16),
      cancelAnimationFrame: cancel,
    },
    isQuiet: () => !due.size,
    /** Lets time stand still for the app, until the returned function is called. */
    stop() {
      const works = new Map<number, () => void>();
      stopped = works;
      return () => {
        stopped = undefined;
        works.forEach((work) => work());
      };
    },
    end: () => void (isOff = true),
  };
}
