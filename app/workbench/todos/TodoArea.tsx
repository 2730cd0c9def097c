import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { useToday } from '../../core/time/useNow';
import { listOf } from '../../core/tool/arrays';
import { useRecord } from '../../widgets/details/useRecord';
import { ScreenBoundary } from '../../widgets/page/failures/ScreenBoundary';
import { PulseBlock } from '../../widgets/page/PulseBlock';
import { FailedPart } from '../../widgets/page/status/FailedPart';
import { CooperationTodo } from './CooperationTodo';
import { GeneralTodo } from './GeneralTodo';
import { isOn } from './viewingFacts';
import { ViewingTodo } from './ViewingTodo';

const FIRST_PAGE = { currentPage: 1, pageSize: 20 };

/** One that came without its facts can't be shown, nor done. */
const isTold = ({ jsonStr }: { jsonStr?: object | null }) => !!jsonStr;

/** All that waits for the broker: offers of cooperation, houses and plans, and his viewings. */
export function TodoArea() {
  const cooperations = useRecord(APIS.pageTodoForCooperation, FIRST_PAGE);
  const todos = useRecord(APIS.pageTodo, FIRST_PAGE);
  const viewings = useRecord(APIS.pageTodoForAppBandLook, FIRST_PAGE);
  useAppEvent('refreshCooperationTodo', cooperations.refresh);
  useAppEvent('refreshRecLook', viewings.refresh);

  const today = useToday();

  const lists = [cooperations, todos, viewings];
  const failed = lists.filter(({ status }) => status);
  // A card that came in above another one would push that from under the broker's finger.
  const isTodoDue = !cooperations.isLoading;
  const isViewingDue = isTodoDue && !todos.isLoading;

  return (
    <>
      <Cards
        todos={listOf(cooperations.record).filter(isTold)}
        draw={(todo) => <CooperationTodo todo={todo} />}
      />
      <Cards
        todos={isTodoDue ? todos.record?.items : null}
        draw={(todo) => <GeneralTodo todo={todo} onDone={todos.refresh} />}
      />
      <Cards
        todos={isViewingDue ? listOf(viewings.record).filter(isTold) : null}
        isPressing={(todo) => isOn(today, todo)}
        draw={(todo) => <ViewingTodo todo={todo} />}
      />
      {lists.some(({ isLoading }) => isLoading) && <PulseBlock style={styles.coming} />}
      {failed.length > 0 && <FailedPart status={failed[0].status} onRetry={todos.refreshAll} />}
    </>
  );
}

const FEW = 2;

type CardsProps<Todo> = {
  todos?: readonly Todo[] | null;
  draw: (todo: Todo) => ReactNode;
  /** Says which of them must not be overlooked */
  isPressing?: (todo: Todo) => boolean;
};

/** Many of a kind would push everything else off the page: it begins with some of them. */
function Cards<Todo extends { todoId: string }>({ todos, draw, isPressing }: CardsProps<Todo>) {
  const [isOpen, setIsOpen] = useState(false);
  const all = listOf(todos);
  const pressing = isPressing ? all.filter(isPressing) : [];
  const first = pressing.length ? pressing : all.slice(0, FEW);
  const more = all.length - first.length;
  return (
    <>
      {(isOpen ? all : first).map((todo) => (
        <ScreenBoundary key={todo.todoId} part="row">
          {draw(todo)}
        </ScreenBoundary>
      ))}
      {more > 0 && (
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={8}
          onPress={() => setIsOpen(!isOpen)}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <Text style={styles.moreText}>{isOpen ? '收起' : `还有${more}条，展开查看`}</Text>
          <IconFont name={isOpen ? 'jiantoushang' : 'jiantouzuo1'} size={10} color={colors.active} />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  coming: { height: 130, borderRadius: radius.medium },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    paddingVertical: 2,
  },
  pressed: { opacity: 0.6 },
  moreText: { fontSize: text.small, color: colors.active },
});
