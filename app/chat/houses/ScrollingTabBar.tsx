/*
 * Gives the house lists `ScrollTabBar` in its large form.
 */
import { ScrollTabBar } from '../../widgets/page/tabs/ScrollTabBar';
import type { TabBarProps } from '../../widgets/page/tabs/SearchTabBar';

export const ScrollingTabBar = (bar: TabBarProps) => <ScrollTabBar {...bar} isLarge />;
