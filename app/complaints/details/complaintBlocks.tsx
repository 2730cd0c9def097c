/*
 * Turns a complaint into the blocks that its detail page shows, without loading anything. What the
 * complaint is about decides the lines on the house or the lead, and the viewer's side decides
 * which whole blocks are left out. Lines that lead somewhere carry their own press handlers, which
 * push the house or the appeal.
 */
import { push } from '../../core/navigation/navigation';
import { formatDate } from '../../core/time/dates';
import type { ComplaintDetail } from '../../domain/complaints/complaintRecord';
import type { NotedHouse } from '../../domain/notes/noteSections';
import type { NoteTexts } from '../../domain/notes/roomNotes';
import type { Fact } from '../../widgets/details/FactTable';
import { ComplainNoteCard } from '../ComplainNoteCard';
import { FollowLine } from '../FollowLine';
import { StatusTag } from '../StatusTag';
import { SurveyStrip } from '../SurveyStrip';
import { type Block, handling, known } from './Blocks';

/** Who is looking at the complaint. `undefined` until the signed-in broker is loaded. */
export type Side = 'accused' | 'complainant' | undefined;

/**
 * Zero counts as missing, like null, and gives the dashes.
 */
export const timeOf = (moment: number | null | undefined) =>
  moment ? formatDate(moment, 'yyyy-MM-dd hh:mm') : '--';

/**
 * Without a room id a press does nothing. Shared rooms have a screen of their own that takes the
 * id as `shareRoomId`; a lease type that is neither SHARE nor RENT, or is missing, opens the page
 * for sales.
 */
function openHouse({ roomId, leaseTypeEnum }: ComplaintDetail) {
  if (!roomId) return;
  if (leaseTypeEnum === 'SHARE') push('ShareRoomDetail', { shareRoomId: roomId, pageType: 'HOUSE' });
  else push(leaseTypeEnum === 'RENT' ? 'HouseDetails' : 'SellHouseDetails', { roomId, pageType: 'HOUSE' });
}

/**
 * Missing parts are dropped before joining, so no stray hyphen appears: a shared room with only a
 * product name shows just that name. Other houses are written without separators.
 */
function houseText(complaint: ComplaintDetail) {
  const { leaseTypeEnum, websiteName, productName, gardenName, buildingName, roomNumber } = complaint;
  return leaseTypeEnum === 'SHARE'
    ? [websiteName, productName].filter(Boolean).join('-')
    : [gardenName, buildingName, roomNumber].filter(Boolean).join('');
}

/** The house or the lead, and the accused. */
function matter(complaint: ComplaintDetail): Fact[] {
  const { complaintTypeEnum, roomPropertyEnum, rentalCompanyId, rentalCompanyName, respondentName } =
    complaint;
  const isLead = complaintTypeEnum === 'ABNORMAL_NUMBER';
  // The company's name counts only together with its id. With both names the text is the company,
  // two spaces and the person; otherwise it is whichever is left.
  const accused = [rentalCompanyId && rentalCompanyName, respondentName].filter(Boolean).join('  ');
  // A rental company is shown even for leads and for houses of kind COMPANY.
  const answering: Fact = {
    label: '被投诉人：',
    text: accused,
    // Complaints about leads or houses of the platform accuse nobody in particular.
    shown: !!rentalCompanyId || (!isLead && roomPropertyEnum !== 'COMPANY'),
  };
  // The line on the accused closes both lists, so its rule for showing is stated only once, above.
  if (!isLead)
    return [
      { label: '投诉房源：', text: houseText(complaint), icon: 'jiantou', press: () => openHouse(complaint) },
      answering,
    ];
  return [
    { label: '投诉套餐：', text: complaint.packageName },
    { label: '客户ID：', text: complaint.customerNo },
    { label: '业务类型：', text: complaint.businessTypeDesc },
    { label: '潜客订单编号：', text: complaint.customerOrderNo },
    { label: '套餐区域：', text: complaint.areaName },
    answering,
  ];
}

/** What the complainant or the accused may see of a complaint. */
export function complaintBlocks(complaint: ComplaintDetail, side: Side): Block[] {
  const { complaintRoomNoteModel: note, complaintRoomFollowModel: follow } = complaint;
  const { complaintSupplement: supplement, complaintAppeal: appeal } = complaint;
  // The flag is compared as a number, so 1 and '1' both keep the photo, and a missing flag drops
  // it.
  const photos = (complaint.appointImageModels ?? []).filter(({ deleteFlag }) => Number(deleteFlag) === 1);
  const videos = complaint.appointVideoModels ?? [];
  // An undefined side is neither complainant nor accused, so everything bound to a side stays
  // hidden until the viewer is known.
  const isComplainant = side === 'complainant';
  const isAboutNote = complaint.complaintTypeEnum === 'NOTE';
  // The order here is the order on the screen, and false stands for a block that is left out. An
  // accused viewer of a complaint with a supplement and an appeal gets complaint, matter,
  // supplement, supplement handling and appeal: his view of the first handling gives way to that
  // of the supplement, while the complainant keeps both. The supplement and the review do not
  // depend on the side, so they show even before it is known.
  const blocks: (Block | false)[] = [
    {
      key: 'complaint',
      facts: [
        {
          label: '投诉单号：',
          text: complaint.complaintNo,
          end: <StatusTag on="detail" status={complaint.complaintStatusEnum} />,
        },
        { label: '投诉时间：', text: timeOf(complaint.createTime) },
        { label: '投诉类型：', text: complaint.complaintTypeEnumDesc },
        { label: '投诉事由：', text: complaint.complaintReasonEnumDesc },
        { label: '投诉笔记：', shown: isAboutNote, empty: note ? '' : undefined },
      ],
      below: isAboutNote && note && (
        <ComplainNoteCard noteItemSelected={note} {...notedHouse(complaint, note)} />
      ),
    },
    {
      key: 'matter',
      facts: [
        ...matter(complaint),
        {
          label: '投诉实勘：',
          shown: photos.length + videos.length > 0,
          content: <SurveyStrip photos={photos} videos={videos} />,
        },
        { label: '投诉跟进：', shown: !!follow, content: follow && <FollowLine follow={follow} /> },
      ],
    },
    isComplainant && {
      key: 'statement',
      facts: [{ label: '补充说明：', text: complaint.remark }],
      evidence: { ...complaint, title: '投诉证据' },
    },
    (isComplainant || (side === 'accused' && !supplement)) && {
      key: 'handling',
      facts: handling(complaint.handlingTimeDesc, complaint.auditOpinion),
    },
    !!supplement && {
      key: 'supplement',
      isApart: true,
      facts: [known('补充投诉说明：', supplement.supplementRemark)],
      evidence: { ...supplement, title: '补充投诉证据' },
    },
    !!supplement && {
      key: 'supplement handling',
      facts: handling(supplement.handlingTimeDesc, supplement.auditOpinion),
    },
    side === 'accused' &&
      !!appeal && {
        key: 'appeal',
        isApart: true,
        facts: [
          {
            label: '申诉单号：',
            text: appeal.appealNo,
            action: '查看详情',
            // An appeal without an id leaves the press without effect instead of opening a page
            // that has nothing to load.
            press: () => appeal.appealId && push('ApplicationDetail', { appealId: appeal.appealId }),
          },
          { label: '申诉时间：', text: appeal.createTimeDesc },
          { label: '申诉状态：', text: appeal.complaintAppealDesc },
        ],
      },
    !!(complaint.reviewComplaintTimeDesc || complaint.reviewReason) && {
      key: 'review',
      isApart: true,
      facts: handling(complaint.reviewComplaintTimeDesc, complaint.reviewReason),
    },
  ];
  // Takes out the false entries, so that Blocks can read a key from each element.
  return blocks.filter((block) => !!block);
}

/** Complaints don't say what their house is used for. Only notes about shops have these two fields. */
const notedHouse = ({ leaseTypeEnum }: ComplaintDetail, note: NoteTexts): NotedHouse => ({
  actualUseEnum: note.customerFlow || note.investmentAnalysis ? 'SHOP' : undefined,
  leaseTypeEnum: leaseTypeEnum === 'RENT' ? 'RENT' : 'SALE',
});
