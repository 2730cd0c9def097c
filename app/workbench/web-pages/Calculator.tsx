import { context } from '../../core/session/context';
import { WebPage } from '../../widgets/web/WebPage';

/** What a mortgage costs each month, worked out by the sister platform. */
export function Calculator() {
  return (
    <WebPage
      title="房贷计算器"
      host={context.trizH5Domain}
      path="/online/fangdaijisuanqi.html?city=SHENZHEN&source=app"
    />
  );
}
