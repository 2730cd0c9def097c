/*
 * Gives each footer entry its label, icon and action. footerActs builds the whole table from the
 * footer case, and HouseFooter picks from it, so the conditions for offering an entry don't belong
 * here. Several actions just open a form, while those for surveys and keys first wait for
 * checkRole and don't reach the form if it fails. Keeping and praising change something directly.
 * openSurvey is exported because NoPictures offers the same form.
 */
import { leases } from '../../../business/houses/leases';
import { recordChanged } from '../../../business/recordChanged';
import { APIS } from '../../../core/http/apis';
import { Explained } from '../../../core/http/failures';
import { get, post } from '../../../core/http/request';
import { thenTell } from '../../../core/http/thenTell';
import { untilKnown } from '../../../core/http/untilKnown';
import { push } from '../../../core/navigation/navigation';
import type { IconName } from '../../../core/theme/iconGlyphs';
import { colors } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { Here } from '../../../core/useWork';
import type { HouseCase } from '../../../domain/contracts/saleContractRules';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { isPlatformHouse } from '../../../domain/houses/roomStates';
import { checkRole } from '../checkRole';
import { openCommission, openEntrust } from '../sale/openContract';
import { shareHouse } from '../shareHouse';
import { askToEnd } from './askToEnd';
import type { FooterCase, FooterEntry } from './footerRules';

/**
 * `here` comes from useWork and is meant for actions that wait for the server. The others leave
 * out the parameter.
 */
type Act = { label: string; icon: IconName; color?: string; act: (here: Here) => unknown };

type FooterUse = {
  footerCase: FooterCase;
  /** Route key of the detail. */
  routeKey: string;
  favourite: { isKept: boolean; toggle: () => unknown };
  /** Runs when the house was marked as a good one, or the mark was removed. */
  onPraised: () => void;
};

/** The label and action of each entry. The caller shows the failures. */
export const footerActs = ({ footerCase, favourite, ...use }: FooterUse): Record<FooterEntry, Act> => {
  const { house } = footerCase;
  // Shared by the five entries about contracts. `as const` keeps the icon a literal, as IconName
  // needs.
  const contract = { icon: 'shangchuanweituo' } as const;
  // Returns the action for one type, and nothing runs until that is called by a tap.
  const survey = (type: 'add' | 'update') => (here: Here) => openSurvey(footerCase, type, here);
  return {
    share: { label: '分享', icon: 'fenxiang', act: () => shareHouse(house, footerCase.holds) },
    keep: {
      label: '收藏',
      ...(favourite.isKept ? { icon: 'shoucang', color: colors.accent } : { icon: 'shoucang1' }),
      act: () => {
        // Only adding is tracked, not removing. It is sent before the toggle, so it counts the tap
        // and not the success.
        if (!favourite.isKept) trackKeeping(house);
        return favourite.toggle();
      },
    },
    updateSurvey: { label: '更新实勘', icon: 'gengxinshikan', act: survey('update') },
    addSurvey: { label: '上传实勘', icon: 'gengxinshikan', act: survey('add') },
    edit: { label: '编辑房源', icon: 'bianji3', act: () => openHouseForm(footerCase) },
    // The form closes this detail too, because saving opens the house anew.
    editClosed: { label: '编辑房源', icon: 'bianji3', act: () => openHouseForm(footerCase, use.routeKey) },
    key: {
      label: house.keyRemark ? '编辑钥匙' : '新增钥匙',
      icon: 'bianjiyuechi',
      act: (here) => openKeyForm(house, here),
    },
    editEntrust: {
      label: '编辑委托',
      ...contract,
      // An existing entrust opens as exclusive only if it is marked so. `!!` turns a missing
      // entrust into false.
      act: (here) =>
        openEntrust(house, { pageType: 'EDIT', isSole: !!footerCase.entrust?.exclusiveEntrust }, here),
    },
    addCommittee: { label: '上传委卖', ...contract, act: () => openCommission(house, 'ADD') },
    editCommittee: { label: '编辑委卖', ...contract, act: () => openCommission(house, 'EDIT') },
    addEntrust: {
      label: '添加委托',
      ...contract,
      act: (here) => openEntrust(house, { pageType: 'ADD' }, here),
    },
    addExclusive: {
      label: '上传独家',
      ...contract,
      // Goes straight to the form, unlike addEntrust and editEntrust, which go through
      // openEntrust.
      act: () => push('EntrustForm', { roomKivDetail: house, pageType: 'ADD', isSole: true }),
    },
    complain: {
      label: '投诉举报',
      icon: 'jubao',
      act: () => push('ComplainForm', { roomKivDetail: house }),
    },
    praise: {
      label: house.goodRoom ? '取消好房' : '推荐好房',
      icon: 'dianzan',
      color: house.goodRoom ? colors.active : undefined,
      // If praise fails, onPraised isn't reached, so the page keeps the old mark and the failure
      // goes to the caller.
      act: async () => {
        await praise(house);
        use.onPraised();
      },
    },
    end: { label: '转无效', icon: 'zhuanwuxiao1', act: (here) => askToEnd(house, here) },
  };
};

/**
 * Spreading false adds nothing, so the entry point 入口 is sent for rentals only.
 */
const trackKeeping = ({ roomId, roomNo, leaseTypeEnum }: RoomRecord) =>
  sendBuryingPointAndSave('房源', '普通房源操作', '收藏房源', {
    房源ID: roomId,
    房源编号: roomNo,
    ...(leaseTypeEnum === 'RENT' && { 入口: '底部' }),
  });

/** Opens the form for pictures and videos if the broker may take them. */
export async function openSurvey({ house, holds }: HouseCase, type: 'add' | 'update', here: Here) {
  // Has to come before push: a refusal rejects here, and the form doesn't open.
  await here(checkRole(house, 'APPOINT'));
  push('ReserveForm', {
    appointData: house,
    type,
    isPhotographer: holds('KIV_PHOTOGRAPHER_APPOINT'),
  });
}

/**
 * The entry edit passes no key, editClosed passes that of this detail. For a platform house
 * isExpander is true, whoever the broker is.
 */
function openHouseForm({ house, personId }: FooterCase, key?: string) {
  const { roomId, leaseTypeEnum } = house;
  push('AddHouse', {
    title: '编辑房源',
    pageType: 'edit',
    leaseType: leaseTypeEnum,
    roomId,
    isExpander: isPlatformHouse(house) || house.expandId === personId,
    key,
  });
}

async function openKeyForm(house: RoomRecord, here: Here) {
  // keyRemark decides between adding and editing, as it does for the label of the entry. A missing
  // or empty one means 'add', and the form gets empty strings instead of undefined.
  const { roomId, roomNo, leaseTypeEnum, keyRemark, keyTypeEnum } = house;
  await here(checkRole(house, 'KEY'));
  push('AddKey', {
    roomId,
    roomNo,
    roomTypeEnum: leaseTypeEnum,
    pageType: keyRemark ? 'edit' : 'add',
    keyRemark: keyRemark ?? '',
    keyTypeEnum: keyTypeEnum ?? '',
  });
}

/** Marks a house as a good one, or removes the mark. */
async function praise({ roomId, roomNo, leaseTypeEnum, goodRoom }: RoomRecord) {
  // The server gets the wanted state and not a toggle: a marked house sends 0, an unmarked one or
  // one without the flag sends 1.
  const isGoodRoom = goodRoom ? 0 : 1;
  const change = { id: roomId, roomNo, isGoodRoom, leaseTypeEnum } as const;
  // Checks in a fresh record whether the mark is now the opposite of the old one. If goodRoom was
  // false or missing, `!goodRoom` is true, so the record must say true. `!!` lets a missing flag
  // in the record count as false.
  const isMarked = async () =>
    !!(await get(leases[leaseTypeEnum].record, { roomId }))?.goodRoom === !goodRoom;
  const isDone = await thenTell(untilKnown(post(APIS.updateGoodRoomStatusByRoomId, change), isMarked), () =>
    recordChanged.house(leaseTypeEnum),
  );
  // Throwing skips the success message below and also onPraised in the action that called this.
  if (!isDone) throw new Explained('操作失败');
  // goodRoom is still the value from before the change, so true means that the mark has just been
  // removed.
  globalToast.show(goodRoom ? '取消好房成功' : '推荐好房成功');
}
