import { recordChanged } from '../../business/recordChanged';
import { findPlan, openHouse } from '../../business/targets/openTargets';
import { Explained } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { formatDate } from '../../core/time/dates';
import type { Here } from '../../core/useWork';
import type { TodoRecord } from '../../domain/workbench/todos';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { TodoCard } from './TodoCard';

type Props = { todo: TodoRecord; onDone: () => void };

/** An application to take a house off the market, or a plan that a customer has confirmed. */
export function GeneralTodo({ todo, onDone }: Props) {
  const { typeEnum, title, content, createTime, commonId: roomId } = todo;
  const open = useOpening();
  const isPlan = typeEnum === 'LOOK_ROOM_PLAN_ORDER';

  function handle() {
    if (typeEnum === 'APPLY_INVALID_TO_CONFIRM') openHouse({ roomId }, 'myHouse');
    if (typeEnum === 'SALE_APPLY_INVALID_TO_CONFIRM')
      openHouse({ roomId, roomTentSaleType: 'SALE' }, 'myHouse');
    if (isPlan) return open((signal, here) => finishPlan(todo, { signal, here, onDone }));
  }

  return (
    <TodoCard
      title={title}
      time={createTime ? formatDate(createTime, 'MM-dd hh:mm') : ''}
      rows={[{ label: isPlan ? undefined : '房源', value: content }]}
      acts={[{ text: '去处理', act: handle, isMain: true }]}
    />
  );
}

type Finishing = { signal: AbortSignal; here: Here; onDone: () => void };

/** The to-do is finished only when the plan is loaded. If the broker has left by then, it stays. */
async function finishPlan({ todoId, commonId }: TodoRecord, { signal, here, onDone }: Finishing) {
  const openPlan = await here(findPlan(commonId));
  const isDone = await get('/security/todo/todo/updateTodoStatus', { id: todoId }, signal);
  onDone();
  if (!isDone) throw new Explained('处理失败');
  recordChanged.plan();
  return openPlan;
}
