import { type ReactNode, useDeferredValue, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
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

type Props = {
  /** Cards have come or gone, and what lies below them has moved. */
  onMove: () => void;
};

/** The broker's to-dos: offers of cooperation, then houses and plans, then viewings. */
export function TodoArea({ onMove }: Props) {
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

  const failed = lists.filter(({ status }) => status);
  // Lower cards wait for those above them, which would otherwise push them away under the broker's finger.
  const isTodoDue = !cooperations.isLoading;
  const isViewingDue = isTodoDue && !todos.isLoading;

  return (
    <>
      {cooperations.record && (
        <Cards
          todos={cooperations.record.filter(hasFacts)}
          draw={(todo) => <CooperationTodo todo={todo} />}
          onMove={onMove}
        />
      )}
      {isTodoDue && todos.record && (
        <Cards
          todos={listOf(todos.record.items)}
          draw={(todo) => <GeneralTodo todo={todo} onDone={todos.refresh} />}
          onMove={onMove}
        />
      )}
      {isViewingDue && viewings.record && (
        <Cards
          todos={viewings.record.filter(hasFacts)}
          draw={(todo) => <ViewingTodo todo={todo} />}
          onMove={onMove}
        />
      )}
      {lists.some(({ isLoading }) => isLoading) && <PulseBlock style={styles.coming} />}
      {failed.length > 0 && <FailedPart status={failed[0].status} onRetry={todos.refreshAll} />}
    </>
  );
}

type CardsProps<Todo> = Props & { todos: readonly Todo[]; draw: (todo: Todo) => ReactNode };

function Cards<Todo extends { todoId: string }>({ todos, draw, onMove }: CardsProps<Todo>) {
  // Draws the cards that fill the screen first, so that a long list doesn't delay the page.
  const shown = todos.slice(0, useDeferredValue(todos.length, 4));
  const move = useEffectEvent(onMove);
  // The rest, below the screen, moves nothing in sight when it is drawn.
  const ids = todos.map(({ todoId }) => todoId).join();
  useLayoutEffect(() => void move(), [ids]);

  return shown.map((todo) => (
    <ScreenBoundary key={todo.todoId} part="row">
      {draw(todo)}
    </ScreenBoundary>
  ));
}

const styles = StyleSheet.create({ coming: { height: 130, borderRadius: radius.medium } });
