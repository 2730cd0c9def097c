// Some entries are regular expressions that say what must not follow: "招财务经理" is harmless, "招财务必来看" isn't.
const listed = (lines: readonly string[]) =>
  lines
    .join('、')
    .split('、')
    .map((entry) => new RegExp(entry, 'g'));

/** Ordinary words whose end only seems to begin a forbidden one: "抵押注销" has no "押注". */
export const leading = listed([
  // Houses and contracts
  '抵押、税务局代开、税局代开、房屋买卖、房产买卖、商铺买卖、二手房买卖、通过、经过、超过、退回、折扣、抵扣、代扣、违反、相反、隐私',
  '门牌、招牌、品牌、铭牌、车牌、防盗、防雷、避雷、充电枪、加油枪、易燃易爆、(?:^|[^取])消毒、粉刷、往返',

  // Who moves in, and what is nearby
  '烤鸭、烧鸭、卤鸭、板鸭、酱鸭、啤酒鸭、盐水鸭、奶茶、印刷、理财、承包、隔绝、养老、古老',

  '稍微、轻微、积极、甚至、(?:弹|一次|长期|经常|阶段|标志)性(?=交)',
]);

/** Ordinary words whose beginning only seems to end a forbidden one: "写字楼网络" has no "写字楼网". */
export const following = listed([
  // Houses and contracts
  '扣除、网络、网线(?![上下])、网签、网速、网架、网格、vip、vr、voc、vi墙、vi形象、雷雨、雷击、弹簧、弹性(?![能价])',
  '仿真绿植、仿真植物、仿真花、仿真草、考究、考虑、考察',

  // Who moves in, and what is nearby
  '凤凰、炮台、粉丝、财务(?!必)、财富管理、领域、世界、第一汽车集团、第一人民医院、第一医院、第一中学',

  '第一时间、第一线(?![上下])、第一次(?!日)、第一排(?!名)、第一批(?!发)',
]);

/** What contains a forbidden word and is harmless all the same. */
export const exceptions = listed([
  // Houses and contracts
  '质押注销、首付贷款、反洗钱、开银行账户、开立银行账户、空白合同模板、空白合同范本、保证出租人、保证出租方、为保证出租率',
  '一切单[据证独位项]、单独裁、租客无理由退租、方无理由退租、每月最后一天、租期最后一天、业主承诺拆迁补偿、承诺落户园区、关系房东',
  '不可任意改造、不能随意改建、不可随意改建、不得随意改建、不能随便改造、不可随便改造、不得随便改造、内部规划合理、内部规划方正',
  '防偷窥、防偷拍、吹气枪、易制毒、wifi登录密码、二维码门禁、二维码开门、二维码通行、业主身份已核实',

  // Who moves in, and what is nearby
  '信息港大厦、信息港园区、小微信贷、小微信用贷、安居客户(?!端)、开发短信、[^摩浴拿疗]等全套服务、第一股东、购买官方',
  '国家级高新、国家级经济、国家级经开区、国家级开发区、国家级孵化器、国家级专精特新、外围球场、开心水果、孩子弹、[长回]春药[店房]',

  // Advice and figures that claim nothing
  '最好提前、最好先、最好预约、最好约、最好在、最好能、最好是、最好带、最好不要、最好别、最好避开、最佳看房时间、唯一的?不足、唯一的?缺点',
  '唯一需要、业主最低(?:价|租金|总价)(?=[0-9]|可谈)、最大载重、最大承重、最大荷载、最大容纳、最大可、最大限度、最大化',
  '(?:^[^]?|[^全][^])最大(?:面积|的一间)',
]);
