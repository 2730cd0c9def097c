/*
 * Turns a viewing into a card whose buttons depend on the type of the to-do. Changing and
 * finishing load the customer and lead to the booking screen, while cancelling and affirming post
 * directly through `useChange`. Those two wrap their requests in `settled`, which turns a refusal
 * into one general message but lets an unknown outcome through as it is. Rows, rooms and time
 * rules come from the viewing helpers, so this component mainly joins them with requests and
 * navigation.
 */
import { loadCustomer } from '../../business/customers/loadCustomer';
import { openCustomer } from '../../business/targets/openTargets';
import { changeOfViewing } from '../../business/viewings/changeOfViewing';
import { loadViewingLimits } from '../../business/viewings/viewingLimits';
import { APIS } from '../../core/http/apis';
import { Explained, Interrupted, Unanswered } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { useNow } from '../../core/time/useNow';
import { globalToast } from '../../core/toast';
import type { BandLookTodo } from '../../domain/viewings/bandLookTodos';
import { useChange } from '../../widgets/changes/useChange';
import { useOpening } from '../../widgets/dialogs/useOpening';
import { PlaceButton } from './PlaceButton';
import { trackTodo } from './trackTodo';
import { TodoCard } from './TodoCard';
import { cancelledRooms, changeFault, isAhead, startOf } from './viewingFacts';
import { viewingRows } from './viewingRows';

/** A viewing that the broker has booked, that he joins, or that he has to confirm afterwards. */
export function ViewingTodo({ todo }: { todo: BandLookTodo }) {
  const { todoTypeEnum: type, todoTypeEnumDesc: title, jsonStr: viewing } = todo;
  const now = useNow();
  const open = useOpening();
  const change = useChange();
  // A coordinate that is missing or 0 hides the button.
  const hasPlace = type !== 'AFFIRM_BAND_LOOK' && !!viewing.latitude && !!viewing.longitude;

  function openDetail() {
    trackTodo(title, '查看详情');
    const customer = { orderId: viewing.orderId, orderIndex: 1 };
    // A companion may not call the customer of a colleague.
    openCustomer(type === 'COMPANION_BAND_LOOK' ? { ...customer, showPhoneType: false } : customer);
  }

  // The work comes first and the navigation is returned as a function. With a fault only the toast
  // appears and no function is returned, so there is no screen to open. Finishing skips the time
  // check.
  const book = (name: '变更带看' | '完成带看', kind: 'EDIT' | 'FINISH') =>
    open(async () => {
      const fault = kind === 'EDIT' && (await findChangeFault(viewing));
      if (fault) return globalToast.show(fault);
      const orderDetail = await loadCustomer({ orderId: viewing.orderId });
      return () =>
        push('Reservation', { title: name, type: kind, orderDetail, bandLookId: viewing.bandLookId });
    });

  const subject = changeOfViewing({ ...viewing, time: viewing.bandLookTimeDesc });

  function cancel() {
    // `cancelledRooms` may differ from the rooms on the card: with both kinds present, it takes
    // houses for sale where the card shows shared offices.
    const cancelled = {
      bandLookId: viewing.bandLookId,
      bandLookTime: startOf(viewing),
      clientName: viewing.customerName,
      clientPhone: viewing.callerNumber,
      roomIds: cancelledRooms(viewing),
    };
    return change({
      ...subject,
      act: 'cancel',
      // `settled` has to be inside `send`, so that `change` sees an answer of false as a failure
      // and not as a success.
      send: (signal) => settled(post(APIS.cancelBandLook, cancelled, signal)),
      doneText: '操作成功',
    });
  }
  const cancelQuestion = {
    content: `确定取消${subject.about}?`,
    okText: '是',
    cancelText: '否',
  };

  const affirm = (bandLookAffirmStatusEnum: string) => () => {
    const answer = { todoId: todo.todoId, bandLookId: viewing.bandLookId, bandLookAffirmStatusEnum };
    return change({
      ...subject,
      act: bandLookAffirmStatusEnum,
      send: (signal) => settled(post('/security/order/order/affirmCompanionBandLook', answer, signal)),
      doneText: '操作成功',
    });
  };

  const acts = {
    APPOINT_BAND_LOOK: [
      ...(isAhead(viewing, now) ? [{ text: '变更', act: () => book('变更带看', 'EDIT') }] : []),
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

async function findChangeFault(viewing: BandLookTodo['jsonStr']) {
  const { editTime } = await loadViewingLimits();
  // The lead is measured after the limits have loaded, by the clock of that moment. One hour ahead
  // gives 3,600,000; with a limit of 7,200,000 the change is refused as too late.
  return changeFault(startOf(viewing) - Date.now(), editTime);
}

/** This card tells no reason for a refusal. */
async function settled(answer: Promise<boolean | null>) {
  const isDone = await answer.catch((error) => {
    // Without an answer the action may have succeeded.
    if (error instanceof Interrupted || error instanceof Unanswered) throw error;
    return false;
  });
  // Compares with false on purpose: an answer of null passes as done.
  if (isDone === false) throw new Explained('操作失败');
}
