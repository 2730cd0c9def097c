import type { RoomRecord } from '../houses/roomRecord.ts';
import type { NoteField, NoteTexts } from './roomNotes.ts';

/** The sections of a note depend on these fields of its house. */
export type NotedHouse = Partial<Pick<RoomRecord, 'actualUseEnum' | 'leaseTypeEnum'>>;

export type NoteSection = {
  field: NoteField;
  label: string;
  /** The heading above the text, for readers. */
  caption: string;
  /** The title of the screen on which the text is written. */
  title: string;
  placeholder: string;
  maxLength: number;
  minLength?: number;
  /** The message if the text is missing. Only texts that are required have one. */
  missing?: string;
};

type NoteGroup = { title: string; remark: string; sections: readonly NoteSection[] };

const sectionOf = (
  field: NoteField,
  label: string,
  placeholder: string,
  more: Partial<NoteSection> = {},
): NoteSection => ({
  field,
  label,
  caption: label + '：',
  title: label,
  placeholder,
  maxLength: 300,
  missing: '请输入' + label,
  ...more,
});

const highlight = (...[field, label, placeholder, more]: Parameters<typeof sectionOf>) =>
  sectionOf(field, label, placeholder, { minLength: 10, ...more });

const headline: NoteGroup = {
  title: '笔记标题',
  remark: '无需填写大厦名',
  sections: [sectionOf('noteTitle', '笔记标题', '突出特色、核心亮点', { maxLength: 30 })],
};

const internal: NoteGroup = {
  title: '内部信息',
  remark: '仅供公司内部人员查阅，不可对外泄露',
  sections: [
    sectionOf('specialOffers', '特价活动', '房源的特价时间及价格、目前有的其他营销型或推广性活动'),
    sectionOf('aboutThePrice', '可谈价格', '现有价格可谈区间'),
    sectionOf('commissionShows', '佣金说明', '佣金方案、特殊奖励等说明'),
    sectionOf('businessSituation', '业主情况', '业主心态、业主要求等相关说明'),
    sectionOf('otherInstructions', '其他说明', '其他额外说明', { missing: undefined }),
  ],
};

const PUBLIC = '将会展示在Velmora外网';

const shop = (isRent: boolean): NoteGroup => ({
  title: '商铺亮点',
  remark: PUBLIC,
  sections: [
    highlight(
      'brightSpot',
      '铺位亮点',
      '详细介绍位置、房型、大门设立（双开门/单开门）开间与进深比（小于1：2.5）、楼层（1楼、负1楼等）、门前人行道宽度、商铺广告位、停车位等铺位亮点',
      { title: '商铺亮点', missing: '请输入商铺亮点：' },
    ),
    highlight('industryUse', '适合行业', '适合行业推荐、硬件与设备（上下水、可明火）等', {
      caption: '适合行业',
    }),
    isRent
      ? highlight('customerFlow', '商圈客流', '周边商圈、配套、客流人群、消费水平等')
      : highlight(
          'investmentAnalysis',
          '投资分析',
          '周边商圈、配套和客流、所属项目及开放商、政府规划、业主售卖原因、产权所属、当前租金、投资回报率、产权年限、购买方式、签约年限、产权自主性等',
        ),
    highlight(
      'moreAdvantage',
      '更多优势',
      '周边交通规划、街道经营业态（已入驻品牌）、街道出租率、开业率、物业管理等',
      { caption: '更多优势' },
    ),
  ],
});

const forRent: NoteGroup = {
  title: '房源亮点',
  remark: PUBLIC,
  sections: [
    highlight('familyDecorate', '户型装修', '格局;装修;含家私;电梯口;朝向-采光;其他'),
    highlight('industryUse', '行业用途', '适用行业推荐;特殊用途（上下水、可备案）;办公人数推荐、其他'),
    highlight('moreAdvantage', '更多优势', '政策补贴及税收优惠、人才补贴、免租期、超甲级、其他'),
    highlight('brightSpot', '大厦亮点', '超甲级、大厦大堂、周边行业优势、地段交通、周边配套等'),
  ],
};

const forSale: NoteGroup = {
  title: '房源亮点',
  remark: PUBLIC,
  sections: [
    highlight('familyDecorate', '户型亮点', '详细介绍朝向、楼层、采光、电梯口、电梯数量及租约情况'),
    highlight(
      'industryUse',
      '投资分析',
      '业主售卖原因、产权所属、当前租金、投资回报率、产权年限、购买方式等',
    ),
    highlight('moreAdvantage', '相关费用', '涉及的契税、印花税等，是否有抵押需要赎楼、价格是否可谈等'),
    highlight('brightSpot', '大厦亮点', '超甲级、大厦大堂、周边行业优势、地段交通、周边配套等'),
  ],
};

/** The sections of a note in three groups: its title, what customers may read, and what only brokers read. */
export function noteGroups({ actualUseEnum, leaseTypeEnum }: NotedHouse) {
  const isRent = leaseTypeEnum === 'RENT';
  const highlights = actualUseEnum === 'SHOP' ? shop(isRent) : isRent ? forRent : forSale;
  return { headline, highlights, internal };
}

export const noteSections = (house: NotedHouse) =>
  Object.values(noteGroups(house)).flatMap(({ sections }) => sections);

/** The required sections, in the order in which the form reports missing ones. */
export function neededSections(house: NotedHouse) {
  const { headline: title, highlights, internal: inside } = noteGroups(house);
  const isLast = ({ field }: NoteSection) => field === 'industryUse';
  return [
    ...title.sections,
    ...highlights.sections.filter((section) => !isLast(section)),
    ...highlights.sections.filter(isLast),
    ...inside.sections,
  ].filter(({ missing }) => missing);
}

/** Keeps only the texts of a note. */
export const noteTexts = (house: NotedHouse, note: NoteTexts): NoteTexts =>
  Object.fromEntries(noteSections(house).map(({ field }) => [field, note[field] ?? '']));
