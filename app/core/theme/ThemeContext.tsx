import { type ComponentType, createContext, useContext, useState, type PropsWithChildren } from 'react';

import { Primary, themes } from './theme';

type Badges = Record<string, number>;
type ThemeValue = {
  theme: typeof Primary;
  badges: Badges | null;
  updateBadges: (patch: Badges) => void;
};

export const ThemeContext = createContext<ThemeValue | typeof Primary>(themes.Primary);

/** The theme, and the counts that menus show beside their entries. */
export function ThemeProvider({ children }: PropsWithChildren) {
  const [badges, setBadges] = useState<Badges | null>(null);
  const updateBadges = (patch: Badges) => setBadges((old) => ({ ...old, ...patch }));
  return <ThemeContext value={{ theme: themes.Primary, badges, updateBadges }}>{children}</ThemeContext>;
}

/** Hands the context's fields to a component; they win over its own properties of the same names. */
export function withHeme<Props extends object>(Component: ComponentType<Props>) {
  return function WithTheme(props: Omit<Props, keyof ThemeValue>) {
    return <Component {...(props as Props)} {...useContext(ThemeContext)} />;
  };
}
