import { emit } from '../../core/events';
import { post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { formatDate, readDate } from '../../core/time/dates';
import { globalToast } from '../../core/toast';
import { listOf } from '../../core/tool/arrays';
import { joined, spread } from '../../core/tool/texts';
import type { CooperationTodo as Todo } from '../../domain/viewings/cooperation';
import { TodoCard } from './TodoCard';

const share = (name?: string | null, ration?: number | null) =>
  name ? joined([name, ration != null && `(${ration}%)`], ' ') : '-';

/** An offer to share the commission on a customer. */
export function CooperationTodo({ todo }: { todo: Todo }) {
  const { todoId, createTimeDesc, jsonStr: group } = todo;
  const createTime = readDate(createTimeDesc);

  const answer = (operation: boolean) => async () => {
    const { cooperationGroupId } = group;
    const body = { cooperationGroupId, operation, todoId };
    await thenTell(post('/security/order/order/cooperationAcceptOrReject', body), () => {
      emit('updateCooperationList');
      emit('customerListRefresh');
      emit('refreshCooperationTodo');
    });
    globalToast.show(operation ? '接受成功' : '拒绝成功');
  };

  return (
    <TodoCard
      title="合作确认"
      time={createTime && formatDate(createTime, 'MM-dd hh:mm')}
      rows={[
        { label: spread('客户'), value: joined([group.customerName, group.callerNumber], ' ') },
        { label: spread('归属人'), value: share(group.orderPersonName, group.oriration) },
        {
          label: spread('合作人'),
          value: listOf(group.orderCooperatorModelList)
            .map(({ cooperatorName, ration }) => share(cooperatorName, ration))
            .join('\n'),
        },
      ]}
      acts={[
        { text: '接受', act: answer(true), isMain: true },
        { text: '拒绝', act: answer(false), question: { content: '确认拒绝这个合作吗？' } },
      ]}
    />
  );
}
