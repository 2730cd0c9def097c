import { loadOrder } from '../../business/customers/loadOrder';
import { recordChanged } from '../../business/recordChanged';
import { openCustomer } from '../../business/targets/openTargets';
import { loadViewingLimits } from '../../business/viewings/viewingLimits';
import { APIS } from '../../core/http/apis';
import { Explained, Interrupted, Unanswered } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { thenTell } from '../../core/http/thenTell';
import { push } from '../../core/navigation/navigation';
import { useNow } from '../../core/time/useNow';
import { globalToast } from '../../core/toast';
import { useWork } from '../../core/useWork';
import type { BandLookTodo } from '../../domain/viewings/bandLookTodos';
import { PlaceButton } from './PlaceButton';
import { recordTodo } from './recordTodo';
import { TodoCard } from './TodoCard';
import { cancelledRooms, changeFault, isAhead, startOf } from './viewingFacts';
import { viewingRows } from './viewingRows';

/** A viewing that the broker has booked, that he joins, or that he has to confirm afterwards. */
export function ViewingTodo({ todo }: { todo: BandLookTodo }) {
  const { todoTypeEnum: type, todoTypeEnumDesc: title, jsonStr: viewing } = todo;
  const now = useNow();
  const opening = useWork();
  const hasPlace = type !== 'AFFIRM_BAND_LOOK' && !!viewing.latitude && !!viewing.longitude;

  function openDetail() {
    recordTodo(title, '查看详情');
    const customer = { orderId: viewing.orderId, orderIndex: 1 };
    // A companion may not call the customer of a colleague.
    openCustomer(type === 'COMPANION_BAND_LOOK' ? { ...customer, showPhoneType: false } : customer);
  }

  const book = (name: '变更带看' | '完成带看', kind: 'EDIT' | 'FINISH') =>
    opening(async () => {
      const orderDetail = await loadOrder({ orderId: viewing.orderId });
      return () =>
        push('Reservation', { title: name, type: kind, orderDetail, bandLookId: viewing.bandLookId });
    });

  async function change() {
    const { editTime } = await loadViewingLimits();
    const fault = changeFault(startOf(viewing) - Date.now(), editTime);
    if (fault) globalToast.show(fault);
    else await book('变更带看', 'EDIT');
  }

  const cancel = () =>
    settle(
      post(APIS.cancelBandLook, {
        bandLookId: viewing.bandLookId,
        bandLookTime: startOf(viewing),
        clientName: viewing.customerName,
        clientPhone: viewing.callerNumber,
        roomIds: cancelledRooms(viewing),
      }),
    );
  const cancelQuestion = {
    content: `确定取消客户${viewing.customerName ?? ''}${viewing.bandLookTimeDesc ?? ''}的带看预约?`,
    okText: '是',
    cancelText: '否',
  };

  const affirm = (bandLookAffirmStatusEnum: string) => () => {
    const { todoId } = todo;
    const { bandLookId } = viewing;
    const answer = { todoId, bandLookId, bandLookAffirmStatusEnum };
    return settle(post('/security/order/order/affirmCompanionBandLook', answer));
  };

  const acts = {
    APPOINT_BAND_LOOK: [
      ...(isAhead(viewing, now) ? [{ text: '变更', act: change }] : []),
      { text: '完成', act: () => book('完成带看', 'FINISH'), isMain: true },
      { text: '取消', act: cancel, question: cancelQuestion },
    ],
    AFFIRM_BAND_LOOK: [
      { text: '确认陪看', act: affirm('BAND_LOOK_AFFIRM'), isMain: true },
      { text: '未陪看', act: affirm('BAND_LOOK_NOT_AFFIRM') },
    ],
    COMPANION_BAND_LOOK: [],
  };

  return (
    <TodoCard
      title={title}
      time={viewing.bandLookTimeDesc && '带看时间：' + viewing.bandLookTimeDesc}
      rows={viewingRows(todo)}
      corner={hasPlace && <PlaceButton todo={todo} />}
      acts={acts[type]}
      // This card only asks whether the broker came along.
      onPress={type === 'AFFIRM_BAND_LOOK' ? undefined : openDetail}
    />
  );
}

/** Shows the result of an action, and reloads the viewing wherever it is shown. */
async function settle(answer: Promise<boolean | null>) {
  const isDone = await thenTell(answer, recordChanged.viewing).catch((error) => {
    // Without an answer the action may have succeeded.
    if (error instanceof Interrupted || error instanceof Unanswered) throw error;
    return false;
  });
  if (isDone === false) throw new Explained('操作失败');
  globalToast.show('操作成功');
}
