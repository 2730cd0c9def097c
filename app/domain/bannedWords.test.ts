/*
 * Runs findBannedWords on sentences that mean a forbidden word and on ordinary ones that merely
 * contain its characters. The search compares plain substrings and knows no word boundaries, so
 * the wording of each list entry decides what is caught.
 */
import { findBannedWords } from './bannedWords.ts';

it('names each forbidden word once, in the order of the list', () => {
  // 微信 stands first in the text and occurs twice, yet comes last and once, because the function
  // filters its word list and not the text.
  expect(findBannedWords('加微信，全城最低，微信联系')).toEqual(['全城最低', '微信']);
  expect(findBannedWords('')).toEqual([]);
});

it('finds Latin words in lower case', () => {
  // The list is in lower case but the text is searched as it stands, so capitals slip through
  // until the caller converts them.
  expect(findBannedWords('QQ见')).toEqual([]);
  expect(findBannedWords('QQ见'.toLowerCase())).toEqual(['qq']);
});

it('lets harmless words pass that merely contain a forbidden one', () => {
  // Here 特色情调 contains 色情 and 一套现房 contains 套现. Both pass because the list has only the longer 色情片
  // and 信用卡套现.
  const text =
    '特色情调街区，宣传销售到位；一套现房，确保本月交付，综合性服务齐全，走私人电梯，不会导致电梯拥挤。' +
    '弹性交付，路口交通便利，每间一台独立空调，进群楼不会有大麻烦，请查看相关行政变更资料。';
  expect(findBannedWords(text)).toEqual([]);
});

// Each row gives a word, a sentence that means it and an ordinary sentence.
it.each([
  ['押注', '每晚可押注', '抵押注销后即可过户'],
  ['加v', '看房加V138', '增加VIP室，加VRV空调和VI墙'],
  ['高仿', '高仿手表专卖', '大堂摆放高仿真绿植'],
  ['过账', '租金不过账', '通过账单核对水电费，超过账期要付滞纳金'],
  ['切单', '可以切单', '一切单据齐全'],
  ['私单', '业主愿意做私单', '隐私单间，适合律师谈案子'],
  ['首付贷', '可办首付贷', '首付贷款三成即可'],
  ['返点', '成交有返点', '往返点位就在楼下'],
  ['回扣', '物业收回扣', '押金退回扣除水电费'],
  ['牌九', '楼上可以玩牌九', '门牌九号，品牌九折优惠'],
  ['微聊', '详情微聊', '租金可以稍微聊聊'],
  ['微信', '加微信贷款更快', '楼里有两家小微信贷公司'],
  ['买卖发票', '买卖发票找我', '过户时带上房屋买卖发票'],
  ['写字楼网', '写字楼网上也有这套', '写字楼网络已通，网签三天'],
  ['二手房网', '二手房网更便宜', '二手房网签后过户'],
  ['代开发票', '可代开发票', '个人业主到税务局代开发票'],
  ['反政府', '反政府言论', '经营不得违反政府规定'],
  ['反动', '反动标语', '施工不能违反动火规定'],
  ['毒品', '贩卖毒品', '物业提供消毒品'],
  ['雷管', '出售雷管', '有防雷管理制度'],
  ['子弹', '出售子弹', '椅子弹性好'],
  ['枪支', '出售枪支', '充电枪支持快充'],
  ['鸭店', '楼上是鸭店', '原来是烤鸭店'],
  ['独裁', '独裁者', '有单独裁剪车间'],
  ['性交易', '提供性交易', '一次性交易，没有后续费用'],
  ['刷单', '招人刷单', '楼板承重好，印刷单位优先'],
  ['创领', '创领新时代', '适合文创领域的公司'],
  ['盖世', '盖世豪宅', '业务覆盖世界各地'],
  ['服务第一', '我们服务第一', '物业服务第一时间响应'],
  ['人气第一', '整层出租人气第一', '每天上午人气最旺'],
  ['可任意改造', '内部可任意改造', '承重墙不可任意改造'],
  ['最好', '全区位置最好', '最好提前一天预约'],
  ['最大', '全城最大的展厅', '货梯最大载重三吨'],
  ['唯一', '全城唯一', '唯一不足是车位偏少'],
  ['国家级', '国家级地段', '客户是国家级高新技术企业'],
])('finds %s where it is meant, and not in ordinary sentences', (word, meant, ordinary) => {
  expect(findBannedWords(meant.toLowerCase())).toContain(word);
  expect(findBannedWords(ordinary.toLowerCase())).toEqual([]);
  expect(findBannedWords(`${ordinary}，${meant}`.toLowerCase())).toContain(word);
});
