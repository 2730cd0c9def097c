/** What comes later than this isn't worth waiting for: reminders, reloads, a message that goes away again. */
const SOON = 400;

/** The app's timers. They tell when nothing more is about to happen, and end with the handset. */
export function openTimers(note: (error: unknown) => void) {
  const due = new Map<number, number>();
  let isOff = false;

  function run(work: () => void) {
    if (isOff) return;
    try {
      work();
    } catch (error) {
      note(error);
    }
  }

  const later = (work: (...args: unknown[]) => void, delay = 0, ...args: unknown[]) => {
    const id = Number(
      setTimeout(() => {
        due.delete(id);
        run(() => work(...args));
      }, delay),
    );
    due.set(id, Date.now() + delay);
    return id;
  };
  const cancel = (id: number) => {
    clearTimeout(id);
    due.delete(id);
  };

  return {
    later,
    /** What the app calls them. */
    globals: {
      setTimeout: later,
      clearTimeout: cancel,
      setInterval: (work: () => void, delay: number) => Number(setInterval(() => run(work), delay)),
      clearInterval: (id: number) => clearInterval(id),
      requestAnimationFrame: (draw: (time: number) => void) => later(() => draw(performance.now()), 16),
      cancelAnimationFrame: cancel,
    },
    isQuiet: () => [...due.values()].every((time) => time > Date.now() + SOON),
    end: () => void (isOff = true),
  };
}
