import type { Handset } from '../Handset.ts';

type Module = Record<string, any>;

/** Parts of other apps and of older phones. The app has something else for them. */
const absent =
  /Cxx$|^(NativeHelper|ExpoGo|NativeModulesProxy|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage)$/;

/** What the engine itself asks of any object. */
const isAsked = (key: string | symbol) => typeof key === 'symbol' || key === 'then' || key === 'toJSON';
const isClass = (key: string | symbol) => /^[A-Z]/.test(String(key));

/** Finds native modules by their names. What isn't described is there, too, and does what `otherwise` says. */
export function shelf(
  described: Record<string, Module>,
  { own, taken }: Handset,
  otherwise: (name: string, key: string) => unknown,
) {
  const found: Record<string, Module> = {};
  const make = (name: string) =>
    new Proxy(described[name] ?? {}, {
      get(module, key: string) {
        taken.add(`${name}.${String(key)}`);
        const part = key in module || isAsked(key) ? module[key] : otherwise(name, key);
        if (typeof part !== 'function' || isClass(key)) return part;
        return (...args: unknown[]) => own(part(...args));
      },
    });
  return (name: string) => (!(name in described) && absent.test(name) ? null : (found[name] ??= make(name)));
}
