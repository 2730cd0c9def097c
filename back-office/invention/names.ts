import type { Dice } from './dice.ts';

const families = [
  '林',
  '苏',
  '顾',
  '程',
  '许',
  '沈',
  '陆',
  '何',
  '江',
  '叶',
  '周',
  '方',
  '宋',
  '温',
  '秦',
  '谢',
  '唐',
];
const given = [
  '知行',
  '明澈',
  '望舒',
  '青禾',
  '砚秋',
  '星遥',
  '以宁',
  '令仪',
  '南乔',
  '予安',
  '既白',
  '景行',
  '云深',
];

/** The same index always gives the same name. There are 221 different ones. */
export const inventedName = (index: number) =>
  families[index % families.length] + given[index % given.length];

const otherFamilies = [...'王李张刘陈杨黄赵吴徐孙胡朱高郭罗梁郑韩冯董萧曹袁邓傅曾彭吕蒋蔡贾丁魏薛阎余潘杜戴'];
const otherGiven = (
  '伟 芳 敏 静 磊 洋 勇 艳 杰 娟 涛 超 霞 平 刚 辉 玲 健 丽 斌 ' +
  '建国 志强 海燕 晓东 文博 佳怡 振华 丽萍 国栋 雪梅 俊杰 春兰 家豪 秀英 立新 婷婷 永康 美玲 德明 思远 ' +
  '小军 桂花 嘉欣 浩然 少华 玉珍 卫东 梦洁 子轩 惠芬 锦鹏 晓燕 伟业 淑贞 泽宇 红梅 景天 若兰 启明 佩珊'
).split(' ');

/** Customers have ordinary names, too, and none that a colleague has. */
export const customersName = (index: number) =>
  families[index % families.length] + otherGiven[(index * 29) % otherGiven.length];

/** Everybody else: owners, agents, people of other offices. No broker and no customer has such a name. */
export const strangersName = ({ pick }: Dice) => pick(otherFamilies) + pick(otherGiven);

const brands = [...'澄砚启鹭横栖听观知岚沐景晟'].flatMap((one) =>
  [...'海山屿谷川禾野石舟泉'].map((other) => one + other),
);
const trades = '实业 投资 贸易 科技 文化 机电 咨询 物流 设计 电子'.split(' ');

/** A company, as people call it. */
export const inventedCompany = ({ pick }: Dice) => pick(brands) + pick(trades);
