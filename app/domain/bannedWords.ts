// Words that also stand inside harmless ones are written longer: "传销" would refuse "宣传销售".
const kinds = [
  // Claims that advertising law forbids
  '最佳、最好、最优、最大、最高级、最低价、最便宜、最豪华、最具升值潜力、史上最低、全网最低、全城最低、顶级、唯一、首选',
  '国家级、世界级、宇宙级、全国第一、世界第一、全市第一、排名第一、销量第一、第一品牌、独一无二、绝无仅有、史无前例',
  '前所未有、空前绝后、无与伦比、极品、王牌、绝版、仅此一套、绝对保值、百分百、稳赚、包赚、躺赚、保证升值、升值无忧',
  '零风险、无风险、保本收益、高回报率、一夜暴富、买到就是赚到、永久免租、随时涨价、立即涨价、万人疯抢、错过不再',
  '国家免检、领导推荐、政府指定、内部特供、内部价、跳楼价、风水宝地、旺财、招财、辟邪、龙脉',

  // Ways round the platform
  '其他平台、别的平台、同行网站、别家中介、其他中介、私下交易、私下成交、绕过平台、跳过平台、不走平台、免中介费',

  // Contacts and personal numbers
  '微信、薇信、wechat、vx、加v、qq、扣扣号、手机号、电话号码、联系电话、来电咨询、请致电、邮箱地址、二维码、扫码添加',
  '私聊、加好友、身份证号、银行卡号、支付密码、验证码',

  // Sex
  '色情片、色情服务、情色片、黄色网站、成人视频、成人电影、裸聊、裸照、卖淫、嫖娼、招嫖、援交、一夜情、约炮、陪睡',
  '求包养、特殊服务、春药、迷奸、强奸、淫秽、淫荡、偷拍',

  // Weapons
  '枪支、手枪、步枪、猎枪、气枪、仿真枪、弹药、子弹、炸药、炸弹、雷管、手榴弹、管制刀具、弓弩、电击棍、催泪弹',

  // Drugs
  '毒品、海洛因、冰毒、可卡因、摇头丸、鸦片、吗啡、大麻烟、迷幻药、麻古、k粉、吸毒、贩毒、制毒、迷魂药、罂粟',

  // Forged papers and dirty money
  '办假证、假证件、假房产证、假身份证、假营业执照、假文凭、假发票、代开发票、虚开发票、伪造公章、私刻公章、假币、假钞',
  '洗钱、信用卡套现、高利贷、裸贷、地下钱庄、传销组织、走私货、刷单',

  // Gambling
  '赌博、赌场、赌球、赌马、赌钱、网赌、博彩、六合彩、私彩、百家乐、老虎机、外围投注',

  // Politics and violence
  '颠覆国家、分裂国家、颠覆政权、推翻政府、反政府、反动分子、暴动、暴乱、叛国、邪教、恐怖袭击、恐怖组织、恐怖分子',
  '非法集会、非法游行、聚众闹事、煽动、种族歧视、民族歧视、法西斯、纳粹、杀人、绑架、自杀、买凶',
];

/** What no text for customers may hold, anywhere in it. */
export const words: readonly string[] = kinds.join('、').toLowerCase().split('、');

/**
 * The forbidden words in a text, in the order of the list. Latin ones are found in lower case only: hand in
 * the text that way to find them all.
 */
export const findBannedWords = (text: string) => words.filter((word) => text.includes(word));
