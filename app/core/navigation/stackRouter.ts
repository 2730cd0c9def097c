import type { NavigationState, Router } from '@react-navigation/native';

type Action = { type: string; payload?: { name?: string; params?: object; pop?: boolean } };

export const NO_WAY_BACK = ['TabHome', 'Login'];
// Navigating to one of these brings the tabs to the front, with that one open. The
// tab "CustomerList" is missing because a screen of the stack has the same name.
const TABS = ['Home', 'NewHouse', 'Message', 'Me'];

/** The library's stack with two rules more: some screens have no way back, and tabs open by name. */
export const stackRouter = (original: Router<NavigationState, never>) => ({
  getStateForAction(state: NavigationState, action: Action, options: never) {
    const current = state.routes[state.index].name;
    if (['GO_BACK', 'POP'].includes(action.type) && NO_WAY_BACK.includes(current)) return state;

    return original.getStateForAction(
      state,
      (action.type === 'NAVIGATE' ? adapted(action) : action) as never,
      options,
    );
  },
});

function adapted({ type, payload = {} }: Action) {
  const { name = '', params } = payload;
  const target = TABS.includes(name)
    ? { name: 'TabHome', params: { screen: name, params } }
    : { name, params };
  return { type, payload: { ...payload, ...target, pop: payload.pop ?? true } };
}
