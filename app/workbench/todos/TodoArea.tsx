import { type ReactNode, useDeferredValue, useLayoutEffect, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { holdTapsBriefly } from '../../core/native/touch/doubleTaps';
import { radius } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { useRecord } from '../../widgets/details/useRecord';
import { ScreenBoundary } from '../../widgets/page/failures/ScreenBoundary';
import { useOnReturn } from '../../widgets/page/front/useOnReturn';
import { PulseBlock } from '../../widgets/page/PulseBlock';
import { FailedPart } from '../../widgets/page/status/FailedPart';
import { CooperationTodo } from './CooperationTodo';
import { GeneralTodo } from './GeneralTodo';
import { ViewingTodo } from './ViewingTodo';

const FIRST_PAGE = { currentPage: 1, pageSize: 20 };

/** A to-do without its facts can be neither shown nor finished. */
const hasFacts = ({ jsonStr }: { jsonStr?: object | null }) => !!jsonStr;

/** How many cards of a list fill the screen. */
const FIRST = 4;

/** The broker's to-dos: offers of cooperation, then houses and plans, then viewings. `children` lie below them. */
export function TodoArea({ children }: { children: ReactNode }) {
  const cooperations = useRecord(APIS.pageTodoForCooperation, FIRST_PAGE);
  const todos = useRecord(APIS.pageTodo, FIRST_PAGE);
  const viewings = useRecord(APIS.pageTodoForAppBandLook, FIRST_PAGE);
  useAppEvent('refreshCooperationTodo', cooperations.refresh);
  useAppEvent('updatePlanDetails', todos.refresh);
  useAppEvent('refreshRecLook', viewings.refresh);

  // Most are settled on other screens, such as a house that he marks as let.
  const lists = [cooperations, todos, viewings];
  useOnReturn(() => lists.forEach(({ retry }) => retry()));
  useAppEvent('refreshHouseList', () => lists.forEach(({ refresh }) => refresh()));

  // What he has no right to see isn't missing.
  const failed = lists.filter(({ status }) => status && status !== 'no-permission');
  // Lower cards wait for those above them, which would otherwise push them away under the broker's finger.
  const isTodoDue = !cooperations.isLoading;
  const isViewingDue = isTodoDue && !todos.isLoading;

  return (
    <Cards
      todos={listOf(cooperations.record).filter(hasFacts)}
      draw={(todo) => <CooperationTodo todo={todo} />}
    >
      <Cards
        todos={isTodoDue ? listOf(todos.record?.items) : []}
        draw={(todo) => <GeneralTodo todo={todo} onDone={todos.refresh} />}
      >
        <Cards
          todos={isViewingDue ? listOf(viewings.record).filter(hasFacts) : []}
          draw={(todo) => <ViewingTodo todo={todo} />}
        >
          {lists.some(({ isLoading }) => isLoading) && <PulseBlock style={styles.coming} />}
          {failed.length > 0 && <FailedPart status={failed[0].status} onRetry={todos.refreshAll} />}
          {children}
        </Cards>
      </Cards>
    </Cards>
  );
}

type CardsProps<Todo> = {
  todos: readonly Todo[];
  draw: (todo: Todo) => ReactNode;
  /** All that lies below, and moves when cards come or go. */
  children: ReactNode;
};

function Cards<Todo extends { todoId: string }>({ todos, draw, children }: CardsProps<Todo>) {
  // Draws the cards that fill the screen first, so that a long list doesn't delay the page.
  const shown = todos.slice(0, Math.max(useDeferredValue(todos.length), FIRST));
  // The rest, below the screen, moves nothing in sight when it is drawn.
  const ids = todos.map(({ todoId }) => todoId).join();
  const moved = useRef<HostInstance>(null);
  // Or he would settle the next to-do in place of the one that has gone.
  useLayoutEffect(() => holdTapsBriefly(moved.current!), [ids]);

  return (
    <View ref={moved} style={styles.cards}>
      {shown.map((todo) => (
        <ScreenBoundary key={todo.todoId} part="row">
          {draw(todo)}
        </ScreenBoundary>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  coming: { height: 130, borderRadius: radius.medium },
});
