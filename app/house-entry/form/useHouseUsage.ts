/*
 * Turns what happens to a house form into usage events. The visit to the page is ended by left or
 * saved, which add the outcome, while the other methods send events of their own in between.
 * useHouseSubmit reports sent before the request of a new house, failed if that request throws,
 * and saved once it is done.
 */
import { sendBuryingAllDetailPoint, sendBuryingPointAndSave } from '../../core/usage';
import type { EventOf } from '../../core/usagePoints';
import { usePageUsage } from '../../core/usePageUsage';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { leaseTypes, roomStatuses } from '../../domain/houses/houses';
import type { HouseEntryParams } from '../params';

const track = (event: EventOf<'房源', '普通房源操作'>, attributes: Record<string, unknown>) =>
  sendBuryingPointAndSave('房源', '普通房源操作', event, attributes);

/**
 * The keys double as event names, so they must be events that track accepts. A house with just a
 * brand name yields 选择品牌名称 alone.
 */
const chosen = (form: HouseForm) => {
  const { rentalCompanyName, brandName, websiteName } = form;
  const names = { 选择包租公司: rentalCompanyName, 选择品牌名称: brandName, 选择网点名称: websiteName };
  return (Object.keys(names) as (keyof typeof names)[]).filter((event) => names[event]);
};

/**
 * A status without an entry here is not tracked by checked.
 */
const refusals: Record<string, string> = { G1020: '房源判重', G2010: '保护期', G2011: '拓房驳回' };

/** Sends how long the broker worked on a house, and how that ended. */
export function useHouseUsage({ pageType, entrance }: HouseEntryParams) {
  const end = usePageUsage('ROOM', 'ROOM_OPERATION', pageType === 'add' ? 'SAVE_ROOM' : 'EDIT_ROOM');
  // Without an entrance the list of houses counts as the origin, and one other than HOME is sent
  // as it stands.
  const from = { 入口: entrance === 'HOME' ? '首页' : (entrance ?? '房源列表') };
  const facts = ({ leaseTypeEnum, roomStatusEnum }: HouseForm) => ({
    租售类型: leaseTypes[leaseTypeEnum],
    房源状态: roomStatuses[roomStatusEnum as keyof typeof roomStatuses],
  });

  return {
    chose: (name: string) => track('选择产权类型', { 产权类型: name }),
    checked: (status: string) => {
      if (refusals[status]) track('拓房校验', { 校验结果: refusals[status] });
    },
    /** Tracks whether the seats were worked out by the form or typed. */
    sent: ({ isCountStation }: HouseForm) =>
      track('编辑容纳工位', { 编辑方式: isCountStation ? '系统生成' : '手动编辑' }),
    // For an edit, isNew && from is false, which spreads to nothing.
    left(form: HouseForm, isNew: boolean) {
      end({ ...(isNew && from), 操作结果: '取消' });
      if (isNew) chosen(form).forEach((event) => track(event, { 操作结果: '取消' }));
    },
    saved(form: HouseForm, isNew: boolean) {
      // A new house is described by where the broker came from, a stored one by its id and number.
      const own = isNew ? from : { 房源ID: form.roomId, 房源编号: form.roomNo };
      end({ ...own, ...facts(form), 操作结果: '成功' });
      if (isNew) chosen(form).forEach((event) => track(event, { 操作结果: '成功' }));
    },
    // Doesn't end the visit, so a second try can still finish it with saved, or the broker with
    // left.
    failed: (reason: string, isNew: boolean) =>
      sendBuryingAllDetailPoint(
        'ROOM',
        'ROOM_OPERATION',
        isNew ? 'SAVE_ROOM_FAILED' : 'EDIT_EXPAND_ROOM_FAILED',
        reason,
      ),
  };
}

export type HouseUsage = ReturnType<typeof useHouseUsage>;
