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
