import type { OrderFollowType } from '../../../app/domain/customers/customers.ts';

/** With what the broker has sent along. */
type Sentence = [text: string, sent?: 'photo' | 'plan' | 'paper' | 'video'];

/**
 * What brokers write, by how far they have got with a customer. It holds for offices, shops and factories, to let and
 * for sale, and says nothing that his record says. `#` is the building that he has seen last. There are eleven of each,
 * a prime number: neighbours in a list, and the notes on one customer, take turns.
 */
export const notes = {
  asked: [
    ['电话里把需求核对了一遍，开始找房。'],
    ['电话无人接听，稍后再打。'],
    ['客户在开会，约好晚些再聊。'],
    ['加了微信，先发了名片和公司介绍。'],
    ['客户还要和合伙人商量，过两天再联系。'],
    ['问了停车和用电的要求，按这个条件筛。'],
    ['客户在出差，回来再细谈。'],
    ['客户问周边行情，讲了最近的几单成交。'],
    ['客户同时在问别的中介，要跟紧一点。'],
    ['客户想知道手续要办多久，已经说明。'],
    ['客户说可以先发几套看看。'],
  ],
  offered: [
    ['发了几套房源资料，等客户看完。'],
    ['客户问物业费怎么算，向物业确认后回复了。'],
    ['客户想看平面图，向业主要来转发了。', 'plan'],
    ['客户有感兴趣的，等他定时间看房。'],
    ['把周边配套和停车情况整理好发过去了。'],
    ['客户把资料转给了合伙人，等回复。'],
    ['问资料看得怎么样，客户说这两天回复。'],
    ['客户问隔壁是做什么的，已经打听清楚。'],
    ['补发了两套房源给客户比较。'],
    ['和业主确认过，提前一天说就能看房。'],
    ['发了现场视频，客户说采光不错。', 'video'],
  ],
  seen: [
    ['客户对#印象不错，回去商量。'],
    ['现场照片整理好，发给客户了。', 'photo'],
    ['客户觉得#可以，想再比较一下。'],
    ['带看后客户没有表态，过两天再问。'],
    ['把现场视频发给客户，他要转给同事看。', 'video'],
    ['客户问#能不能周末装修，已经问过物业。'],
    ['客户还想多看几套，继续找。'],
    ['把去#的路线发给客户，他想自己再转转。'],
    ['客户拿平面图去排布局了，等消息。', 'plan'],
    ['客户说目前看过的，#最合适。'],
    ['业主来问带看情况，回复说客户还在考虑。'],
  ],
  agreeing: [
    ['客户出了价，已经转告业主。'],
    ['业主愿意见面谈，正在约时间。'],
    ['合同样本发给客户看了。', 'paper'],
    ['客户内部在走审批，等结果。'],
    ['付款方式基本谈妥，还差交房时间。'],
    ['业主让了一点，客户还想再谈。'],
    ['客户请律师看合同，提了几处修改。'],
    ['陪客户和业主通了电话，双方都有诚意。'],
    ['客户问定金怎么付，已经说明流程。'],
    ['业主把资料发来了，转给客户核对。'],
    ['交房标准和业主逐条对过，发给客户确认。'],
  ],
} satisfies Record<string, Sentence[]>;

/** Why customers were given up. */
export const reasons: Partial<Record<OrderFollowType, string[]>> = {
  PUT_OFF: [
    '客户出国，回来再找。',
    '公司在调整，过几个月再说。',
    '想要的位置暂时没有合适的，等新房源。',
    '合伙人意见不一致，先放一放。',
    '业务还没定，面积定不下来。',
    '现在的地方先用着，半年后再看。',
    '资金要等下个季度。',
  ],
  NO_NEED: [
    '公司决定不搬了。',
    '项目取消了。',
    '只是了解一下行情。',
    '改和朋友的公司合用一处。',
    '总部不批新的场地。',
  ],
  OTHER_RENTED: [
    '同行先带看，已经签了。',
    '朋友介绍的地方，已经定了。',
    '客户直接找业主签的。',
    '别家中介先谈下来了。',
  ],
};

/** How viewings went, for those of one room and for those of more. */
export const remarks = {
  one: ['', '客户比较满意，回去商量。', '客户量了尺寸，要先排一下布局。', '客户想换个时间再看一次采光。'],
  more: [
    '',
    '客户对第一套比较满意。',
    '客户觉得第一套采光好，第二套格局更合适，想和同事商量以后再定，同时希望我们再找一两套附近的作比较。',
    '都看了，客户要回去比较。',
  ],
};
