import { listChanged } from '../../business/recordChanged';
import { findPlan, openHouse } from '../../business/targets/openTargets';
import { get } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { formatDate } from '../../core/time/dates';
import type { TodoRecord, TodoType } from '../../domain/workbench/todos';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { listStatusOf } from '../../widgets/page/status/statuses';
import { TodoCard } from './TodoCard';

type Props = { todo: TodoRecord; onDone: () => void };

/** An application to take a house off the market, or a plan that a customer has confirmed. */
export function GeneralTodo({ todo, onDone }: Props) {
  const { typeEnum, title, content, createTime, commonId: roomId } = todo;
  const open = useOpening();
  const isPlan = typeEnum === 'LOOK_ROOM_PLAN_ORDER';

  const handlers: Record<TodoType, () => Promise<void> | void> = {
    APPLY_INVALID_TO_CONFIRM: () => openHouse({ roomId }, 'myHouse'),
    SALE_APPLY_INVALID_TO_CONFIRM: () => openHouse({ roomId, roomTentSaleType: 'SALE' }, 'myHouse'),
    LOOK_ROOM_PLAN_ORDER: () => open((signal) => findConfirmedPlan(todo, signal, onDone)),
  };

  return (
    <TodoCard
      title={title}
      time={createTime ? formatDate(createTime, 'MM-dd hh:mm') : ''}
      rows={[{ label: isPlan ? undefined : '房源', value: content }]}
      acts={[{ text: '去处理', act: () => handlers[typeEnum as TodoType]?.(), isMain: true }]}
    />
  );
}

/** The to-do is finished once its plan is open. If that fails, it is still there when the broker comes back. */
async function findConfirmedPlan({ todoId, commonId }: TodoRecord, signal: AbortSignal, onDone: () => void) {
  function finish() {
    const finished = get('/security/todo/todo/updateTodoStatus', { id: todoId });
    void thenTell(finished, () => {
      onDone();
      listChanged.customer();
    }).catch(() => {});
  }
  try {
    const openPlan = await findPlan(commonId);
    return () => {
      openPlan();
      finish();
    };
  } catch (error) {
    // He could never open it, and reads why.
    const isOutOfSight = ['no-permission', 'no-data-found'].includes(listStatusOf(error));
    if (isOutOfSight && !signal.aborted) finish();
    throw error;
  }
}
