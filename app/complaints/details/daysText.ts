/** Seconds as a text. Single seconds show only in the last minute. */
export function daysText(left: number) {
  const seconds = Math.floor(left);
  if (seconds <= 0) return '--';
  const days = Math.floor(seconds / 86_400);
  const hours = Math.floor(seconds / 3600) % 24;
  const minutes = Math.floor(seconds / 60) % 60;
  return `${days ? `${days}天` : ''}${hours}小时${minutes}分钟${seconds < 60 ? `${seconds}秒` : ''}`;
}
