import type { ActualUse, HouseLease } from '../../../app/domain/houses/houses.ts';
import type { FieldDice } from '../../invention/dice.ts';

const offices = [
  '适合设计、咨询和贸易公司。',
  '楼下吃饭选择多，员工午餐方便。',
  '隔音好，打电话不用躲。',
  '大堂气派，接待客户有面子。',
  '上一家公司在这里做了六年，一路做大才搬走。',
  '公共区域刚翻新过。',
  '访客登记很快，客户来开会不用等。',
];

/** They tell what no other field does, and what is true of a room as of a whole tower. */
const ofPlaces: Record<ActualUse, string[]> = {
  BUILDING: offices,
  LIVINGBUILDING: [...offices.slice(0, 3), '这里有不少工作室，氛围自由。', '下班后也能加班，大门刷卡即可。'],
  SHOP: [
    '午市和晚市人流都不错。',
    '这一带的店生意稳定，很少换手。',
    '周末客流比平日多一倍。',
    '对面有两个小区，回头客多。',
    '附近上班族多，工作日不愁客人。',
  ],
  FACTORY: [
    '货车可以开到楼下装卸。',
    '附近有公交站和菜市场，招工方便。',
    '地坪保养得好，进场就能装设备。',
    '园区晚上有保安巡逻。',
    '周边配套厂多，打样送货快。',
  ],
};

const ofOwners: Record<HouseLease, string[]> = {
  RENT: [
    '业主好沟通，看重租客稳定。',
    '看房请提前半天联系。',
    '业主想找做正规生意的租客。',
    '价格还有一点空间，见面再谈。',
    '合同用业主自己的版本，条款可以商量。',
    '业主回复快，当天能给答复。',
    '',
  ],
  SALE: [
    '业主不急卖，低于心理价位不谈。',
    '看房请提前半天联系。',
    '诚意客户可以直接约业主面谈。',
    '业主要求客户先出示资金证明。',
    '首付可以分两次付，细节面谈。',
    '业主希望过户由我们全程陪同。',
    '',
  ],
};

/** What the house's broker adds in his own words. */
export const remarkOn = (dice: FieldDice, use: ActualUse, lease: HouseLease) =>
  dice('remark').pick(ofPlaces[use]) + dice('owner remark').pick(ofOwners[lease]);
