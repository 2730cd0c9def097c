import { ScrollTabBar } from '../../widgets/page/tabs/ScrollTabBar';
import type { TabBarProps } from '../../widgets/page/tabs/SearchTabBar';

/** The kinds of houses that can be sent into a chat. */
export const ScrollingTabBar = (bar: TabBarProps) => <ScrollTabBar {...bar} isLarge />;
