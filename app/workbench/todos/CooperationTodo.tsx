/*
 * Draws an offer to share a commission as a card with a button to accept and one to reject.
 * Accepting first fetches the current offers and compares the matching one with the card, so that
 * consent is sent only for content the broker has seen; rejecting posts at once from the card's
 * own data. Both answers go through the same change, which afterwards announces the customer
 * record and has the offers reloaded by an app event.
 */
import { recordChanged } from '../../business/recordChanged';
import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { backAt, frontScreen } from '../../core/navigation/frontScreen';
import { formatDate, readDate } from '../../core/time/dates';
import { listOf } from '../../core/tool/arrays';
import { joined, spread } from '../../core/tool/texts';
import type { CooperationTodo as Todo } from '../../domain/viewings/cooperation';
import { useChange } from '../../widgets/changes/useChange';
import { confirm } from '../../widgets/dialogs/confirm';
import { useBusy, type WhileBusy } from '../../widgets/dialogs/useBusy';
import { TodoCard } from './TodoCard';

/**
 * A share of 0 still reads "(0%)", because only null and undefined leave the percentage out.
 * Without a name the result is "-", even if there is a percentage.
 */
const share = (name?: string | null, ration?: number | null) =>
  name ? joined([name, ration != null && `(${ration}%)`], ' ') : '-';

const rowsOf = (group: Todo['jsonStr']) => [
  { label: spread('客户'), value: joined([group.customerName, group.callerNumber], ' ') },
  { label: spread('归属人'), value: share(group.orderPersonName, group.oriration) },
  {
    label: spread('合作人'),
    value: listOf(group.orderCooperatorModelList)
      .map(({ cooperatorName, ration }) => share(cooperatorName, ration))
      .join('\n'),
  },
];
const textOf = (group: Todo['jsonStr']) =>
  rowsOf(group)
    .map(({ value }) => value)
    .join('\n');

const reloadOffers = () => emit('refreshCooperationTodo');

/**
 * The owner may have changed the shares since the card was drawn: the broker agrees only to what he has seen. Returns
 * the offer to which he does.
 */
async function agreed({ jsonStr: shown }: Todo, whileBusy: WhileBusy) {
  // Taken before the request, so that `backAt` gets the screen on which the broker tapped.
  const screen = frontScreen();
  const all = { currentPage: 1, pageSize: 100 };
  const offers = await whileBusy((signal) => get(APIS.pageTodoForCooperation, all, signal));
  const offer = offers?.find(({ jsonStr }) => jsonStr?.cooperationGroupId === shown.cooperationGroupId);
  if (!offer) {
    reloadOffers();
    throw new Explained('该合作已撤回或已处理');
  }
  const content = textOf(offer.jsonStr);
  if (content === textOf(shown)) return offer;
  // Comes before the question, so that the outdated card is replaced even if the broker declines.
  reloadOffers();
  await backAt(screen);
  const question = { title: '合作信息已修改，是否接受？', content, isSudden: true };
  return (await confirm(question)) ? offer : undefined;
}

/** An offer to share the commission on a customer. */
export function CooperationTodo({ todo }: { todo: Todo }) {
  const { createTimeDesc, jsonStr: group } = todo;
  const createTime = readDate(createTimeDesc);
  const change = useChange();
  const { whileBusy } = useBusy();

  const answer = (operation: boolean) => async () => {
    const offer = operation ? await agreed(todo, whileBusy) : todo;
    // Declining the changed offer ends here, with nothing posted.
    if (!offer) return;
    const body = { cooperationGroupId: group.cooperationGroupId, operation, todoId: offer.todoId };
    await change({
      record: `cooperation ${group.cooperationGroupId}`,
      act: String(operation),
      about: `客户${group.customerName ?? ''}的合作`,
      send: (signal) => post('/security/order/order/cooperationAcceptOrReject', body, signal),
      doneText: operation ? '接受成功' : '拒绝成功',
      tellOthers() {
        recordChanged.customer();
        reloadOffers();
      },
    });
  };

  return (
    <TodoCard
      title="合作确认"
      time={createTime && formatDate(createTime, 'MM-dd hh:mm')}
      rows={rowsOf(group)}
      acts={[
        { text: '接受', act: answer(true), isMain: true },
        { text: '拒绝', act: answer(false), question: { content: '确认拒绝这个合作吗？' } },
      ]}
    />
  );
}
