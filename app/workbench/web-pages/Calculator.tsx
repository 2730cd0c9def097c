import { context } from '../../core/session/context';
import { WebPage } from '../../widgets/web/WebPage';

/** Works out the monthly payments of a mortgage, on a page of the sister platform. */
export function Calculator() {
  return (
    <WebPage
      title="房贷计算器"
      host={context.trizH5Domain}
      path="/online/fangdaijisuanqi.html?city=SHENZHEN&source=app"
    />
  );
}
