/*
 * Builds the two legal pages once, when the module loads. Both go through the same function, which
 * turns chapters into sections and closes with a line saying that the content is only a
 * demonstration.
 */
import { webPage } from './layout.ts';

/**
 * The first text is the heading, and however many follow become paragraphs.
 */
type Chapter = [title: string, ...paragraphs: string[]];

/**
 * Texts go into the HTML as they stand, so a literal angle bracket or ampersand in them has to be
 * written as an entity.
 */
const document = (title: string, chapters: Chapter[]) =>
  webPage(
    title,
    `<main>${chapters
      .map(
        ([heading, ...texts]) =>
          `<section><h2>${heading}</h2>${texts.map((text) => `<p>${text}</p>`).join('')}</section>`,
      )
      .join('')}<p class="quiet">本页为演示内容，不构成任何协议。</p></main>`,
  );

export const userAgreement = document('用户协议', [
  [
    '一、服务内容',
    'Velmora经纪为商业地产经纪人提供房源、客户、带看与营销工具。',
    '您登录后即可按所在职位的权限使用相应功能。',
  ],
  ['二、账号与安全', '账号仅限本人使用，请妥善保管密码。', '如发现账号异常，请立即修改密码并联系客服。'],
  [
    '三、使用规范',
    '您录入的房源与客户信息应当真实、准确，并已取得相关人员同意。',
    '请勿将平台信息用于与经纪业务无关的用途。',
  ],
  ['四、协议变更', '协议更新后会在应用内提示，您可以随时在“设置”中查看最新内容。'],
]);

export const privacyPolicy = document('隐私政策', [
  [
    '一、我们收集的信息',
    '手机号与设备标识：用于登录和保障账号安全。',
    '位置信息：仅在您使用地图找房或预约带看时使用。',
  ],
  ['二、我们如何使用信息', '仅用于实现您正在使用的功能，并在必要的期限内保存。'],
  ['三、信息的共享', '未经您的同意，我们不会向第三方提供您的个人信息。'],
  ['四、您的权利', '您可以查询、更正或删除您的信息，也可以随时关闭相机、相册与定位权限。'],
]);
