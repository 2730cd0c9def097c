import type { FollowAccessory } from '../../app/domain/customers/customerOrder.ts';
import type { Person } from '../account/persons.ts';
import { atWork } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';
import { picture } from '../pictures/address.ts';
import { practiceVideo } from '../pictures/recordings.ts';

/** A prime number of them, more than any customer has follow-ups: see `openFollowUps`. */
const notes = [
  '客户下周来深圳，约好到了再联系看房。',
  '已发三套房源资料，客户对第二套感兴趣，想了解物业费和空调费。',
  '客户觉得价格偏高，希望业主能让到预算以内，已和业主沟通。',
  '电话无人接听，晚上再联系。',
  '客户需要注册公司，确认了房源可以办理租赁备案。',
  '公司计划扩招，面积可能要再大一些，月底给答复。',
  '客户带合伙人复看，比较在意停车位和电梯等候时间，觉得周边餐饮配套不错，准备回去内部讨论后再定，同时希望我们再推荐两套同商圈、带家具、可以短租过渡的房源作比较。',
  '客户还在对比其他商圈，加了微信，保持联系。',
  '已确认装修要求，客户希望有两间独立办公室和一间会议室。',
  '约好周四下午看房，客户会带行政同事一起来。',
  '客户现在的租约还有两个月到期，希望提前一周进场布置。',
  '把业主的报价转给客户了，他要和财务核对押金。',
  '客户问能否开专票，已请业主确认。',
  '发了定位和停车指引，客户说自己开车过去。',
  '客户想先看平面图，已向业主要，收到后转发。',
  '回访客户，上次看的两套都嫌楼层低，想要二十层以上。',
  '客户出差，周五回来后再约时间。',
];

const image = (name: string): FollowAccessory => ({
  accessoryEnum: 'IMAGE',
  accessoryUrl: picture('room', name),
});
const video: FollowAccessory = { accessoryEnum: 'VIDEO', accessoryUrl: practiceVideo, videoCoverUrl: '' };

const attachments = (name: string): FollowAccessory[][] => [
  [],
  [],
  [],
  [image(`${name}-1`), image(`${name}-2`)],
  [video],
  [image(`${name}-1`), video],
];

/** Invents what brokers have written since the customer's first call, newest first. */
export function openFollowUps(
  orderId: string,
  callTime: number,
  { name, positionName }: Person,
  count: number,
) {
  const step = (Date.now() - callTime) / (count + 1);
  const order = diceOf(orderId)('order of notes');
  const [first, stride] = [order.between(0, notes.length - 1), order.between(1, notes.length - 1)];
  return Array.from({ length: count }, (_, ago) => {
    const id = `${orderId}-${count - ago}`;
    const dice = diceOf(id);
    const isService = dice('writer').chance(0.15);
    return {
      // Their number being prime, he meets each before one comes again.
      followInfo: notes[(first + ago * stride) % notes.length],
      createTime: atWork(Date.now() - step * (ago + 1)),
      createOperatorName: isService ? '客服小维' : name,
      createOperatorPositionLinkName: isService ? '客服专员' : positionName,
      accessoryList: dice('attachments').pick(attachments(id)),
    };
  });
}

export type FollowUp = ReturnType<typeof openFollowUps>[number];

export function writeFollowUp(
  order: { followUps: FollowUp[] },
  writer: Person,
  followInfo: string,
  accessoryList: FollowAccessory[] = [],
) {
  const followUp = {
    followInfo,
    createTime: Date.now(),
    createOperatorName: writer.name,
    createOperatorPositionLinkName: writer.positionName,
    accessoryList,
  };
  order.followUps = [followUp, ...order.followUps];
}
