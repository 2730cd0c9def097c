/*
 * Sends either a rejection or a change of class, depending on the `type` in the route, with a
 * reason and optional pictures or videos. `ReasonForm` drives the flow: it takes `send` for the
 * request and, for moves only, `isMoved` to find out whether an earlier attempt has already
 * succeeded. Both outcomes report a changed customer and lead to the customer list, and the usage
 * record that starts with the screen ends with success or cancellation.
 */
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { navigate } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { usePageUsage } from '../../core/usePageUsage';
import type { FollowAccessory } from '../../domain/customers/customerOrder';
import { type Reason, ReasonForm } from '../../widgets/forms/reasons/ReasonForm';
import { isVideo, type UploadedFile } from '../../widgets/uploads/uploadedFiles';

const rejection = {
  title: '确认驳回',
  content: '此客户将从客户列表移除',
  okText: '是',
  cancelText: '否',
};

/** Moves a customer to another class or rejects him, with a reason. */
export function SortFom({ route: { params } }: ScreenProps<'SortFom'>) {
  const { title, type, orderId, orderFollowType, oldStatus } = params;
  // Any `type` but `REJECT` is treated as a move, which takes its target from `orderFollowType`.
  const isRejection = type === 'REJECT';
  const endUsage = usePageUsage('CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER', 'CONFIRM_RECLASSIFICATION');

  // The two requests name the reason differently: `remark` for a rejection, `followInfo` for a
  // move. `isMoved` later looks for the same text in `followInfo`, so the reason must go out
  // unchanged.
  function send({ reason, files }: Reason, signal: AbortSignal) {
    const accessoryList = accessoriesOf(files);
    return isRejection
      ? post(APIS.rejectOrder, { orderId, remark: reason, accessoryList }, signal)
      : post(
          APIS.changeOrderFollowType,
          { orderId, followInfo: reason, orderFollowTypeEnum: orderFollowType, accessoryList },
          signal,
        );
  }

  /** A partner may have moved him there, too, for another reason. */
  async function isMoved({ reason }: Reason, signal: AbortSignal) {
    // The class is compared first, because a customer in another class can't have been moved here
    // and the second request is then spared.
    const customer = await get(APIS.getOrderDetail, { orderId }, signal);
    if (customer.orderFollowTypeEnum !== orderFollowType) return false;
    // Only the first page of 15 entries is searched for the reason.
    const newest = { orderId, currentPage: 1, pageSize: 15 };
    const { items } = await get(APIS.pageOrderFollowInfo, newest, signal);
    return items.some(({ followInfo }) => followInfo.includes(reason));
  }

  // The record joins customer and target, such as `600015 NO_NEED` for a move or `600015 REJECT`
  // for a rejection without a target class, so that the two don't share one.
  return (
    <ReasonForm
      about={params.customerName}
      record={`${orderId} ${orderFollowType ?? type}`}
      title={title}
      placeholder={`请输入${title}原因`}
      extraRows={[{ key: 'files', kind: 'media', field: 'files' }]}
      question={isRejection ? rejection : undefined}
      send={send}
      isThere={isRejection ? undefined : isMoved}
      onDone={() => endUsage({ 原类型: oldStatus, 变更后类型: title, 操作: '成功' })}
      tellOthers={recordChanged.customer}
      // Opens the list of the class that the customer is now in.
      goOn={() =>
        navigate('CustomerList', isRejection ? undefined : { orderFollowTypeEnum: orderFollowType })
      }
      onLeave={() => endUsage({ 操作: '取消' })}
    />
  );
}

/** The server sorts the files by `sequence` only. */
const accessoriesOf = (files: readonly UploadedFile[]) =>
  files.map((file, sequence): FollowAccessory =>
    isVideo(file)
      ? { accessoryUrl: file.videoUrl, accessoryEnum: 'VIDEO', sequence, videoCoverUrl: '' }
      : { accessoryUrl: file.imgUrl, accessoryEnum: 'IMAGE', sequence },
  );
