/*
 * Draws each tab that has been in front as a layer, with the bar from `tabBar` after them. Opened
 * tabs stay mounted, so they keep their state while another is in front.
 */
import type { BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { createElement, type ReactNode, useState } from 'react';

import { LayersOverBar } from './Layers';

type Props = Parameters<typeof useNavigationBuilder>[1] & { tabBar: (props: BottomTabBarProps) => ReactNode };

/** Plain tabs for browsers, like the stack. A tab is drawn once the broker has opened it. */
export const createTabs = createNavigatorFactory(Tabs) as typeof createBottomTabNavigator;

function Tabs({ tabBar, ...props }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, props);
  const front = state.routes[state.index].key;
  const [visited, setVisited] = useState([front]);
  // Set while drawing, so React draws again at once with the new tab among the layers. Without the
  // check this would repeat without end.
  if (!visited.includes(front)) setVisited([...visited, front]);

  const layers = state.routes
    .filter(({ key }) => visited.includes(key))
    .map(({ key }) => ({ key, content: descriptors[key].render() }));
  const bar = tabBar({ state, descriptors, navigation } as unknown as BottomTabBarProps);
  return render(createElement(LayersOverBar, { front, layers, bar }));
}
