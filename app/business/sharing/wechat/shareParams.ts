import { sizedImage } from '../../../core/http/pictureAddress';
import type { WechatCard, WechatPage } from '../../../core/native/other-apps/wechat';
import { context } from '../../../core/session/context';
import { settings } from '../../../core/settings';
import type { Sharing } from '../../../domain/sharing';
import { profileOf } from '../../shared-facts/profile';

/** Fields of every card for the mini-program. If WeChat can't open that, it opens the public site. */
export const cardHead = () => ({
  userName: settings.miniProgram,
  webpageUrl: settings.publicSite,
  // WeChat's libraries for iPhones and other phones spell it differently.
  miniprogramType: context.miniprogramType,
  miniProgramType: context.miniprogramType,
});

const housePicture = settings.environments.production.webHost + '/mobile/davur/webView/house.jpg';

function headOf(sharing: Sharing) {
  const { wechat, pictures } = profileOf(sharing);
  const thumbImageUrl = sizedImage(pictures[0]?.imgUrl, '210x160') || housePicture;
  return { title: wechat.title, thumbImageUrl };
}

/** Connects customers who open the link with this broker. */
const brokerQuery = ({ personInfo }: Sharing) =>
  `brokerId=${encodeURIComponent(personInfo.shortId ?? '')}&isSaveBroker=true`;

const idOf = ({ shareData }: Sharing) => encodeURIComponent(shareData.extranetId ?? '');

/** The card for a friend. It opens the mini-program. */
export const getShareFrendParams = (sharing: Sharing): WechatCard => ({
  ...cardHead(),
  ...headOf(sharing),
  path: `${profileOf(sharing).wechat.page}?id=${idOf(sharing)}&${brokerQuery(sharing)}`,
});

/** The link for the broker's moments. It opens the public site. */
export function getSharePyqParams(sharing: Sharing): WechatPage {
  const city = (sharing.shareData.cityCode || 'shenzhen').toLowerCase();
  const page = `${city}/${profileOf(sharing).wechat.site}/${idOf(sharing)}`;
  return { ...headOf(sharing), webpageUrl: `${settings.publicSite}${page}?${brokerQuery(sharing)}` };
}
