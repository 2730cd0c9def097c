/*
 * Puts the page of a product together: pictures, facts, follow-ups, outlet, shared areas, building
 * and map, with a footer for writing a follow-up and calling. The route gives the id, useRecord
 * loads the record, and DetailPage hands the loaded product to the functions for media, footer and
 * content. Sections within NextFrame are grouped apart from the title and the facts, which come
 * first.
 */
import { StyleSheet, View } from 'react-native';

import { ContactButton } from '../../business/houses/contact/ContactButton';
import { outletContacts } from '../../business/houses/contact/contactSource';
import { FollowPreview } from '../../business/houses/follow-ups/FollowPreview';
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { useRights } from '../../core/session/permissions';
import { radius } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import { BarButton } from '../../widgets/details/BarButton';
import { DetailSection } from '../../widgets/details/DetailSection';
import { NextFrame } from '../../widgets/details/NextFrame';
import { DetailPage } from '../../widgets/details/page/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { OutletBuilding } from '../blocks/OutletBuilding';
import { SharedAreas } from '../blocks/SharedAreas';
import { ProductFacts } from './ProductFacts';
import { summaryOf } from './productFacts';
import { ProductMap } from './ProductMap';
import { ProductMedia } from './ProductMedia';
import { ProductOutlet } from './ProductOutlet';
import { ProductTitle } from './ProductTitle';
import { useProductActions } from './useProductActions';

/** A product of a shared office: seats, a private office or a customised space. */
export function ShareRoomDetail({ route }: ScreenProps<'ShareRoomDetail'>) {
  // The id comes from the route, so the query and the follow-up button don't depend on the loaded
  // record.
  const { shareRoomId, pageType } = route.params;
  const query = useRecord(APIS.queryShareRoomById, { id: shareRoomId });
  // The server may leave out the id, which calls, follow-ups and shares need.
  const record = query.record && { ...query.record, shareRoomId };
  // Gets the completed record, which is still missing during the first load, so the id is passed
  // separately.
  const actions = useProductActions(shareRoomId, record);
  // Only the contact button depends on a right; writing a follow-up is open to whoever sees the
  // page.
  const { holds } = useRights();
  // Lets other parts of the app have this page reload through the event, without knowing the page.
  useAppEvent('roomKivDetailRefresh', query.refreshAll);

  // The completed record replaces the one in the query. Otherwise the functions below would
  // receive a product that may lack its id, and the pictures, contacts and map would pass that on.
  return (
    <DetailPage
      query={{ ...query, record }}
      title={joined([record?.brandName, record?.name], ' ')}
      subtitle={record ? summaryOf(record) : ''}
      actions={actions}
      media={(product) => <ProductMedia product={product} />}
      footer={(product) => (
        <View style={styles.footer}>
          <BarButton
            label="写跟进"
            color="#59BFEE"
            onPress={() => push('ShareFollow', { shareRoomId, entrance: 'add' })}
          />
          {holds('KIV_SHARE_ROOM_CALL') && (
            <ContactButton source={outletContacts(product)} label="咨询房源" />
          )}
        </View>
      )}
    >
      {(product) => (
        <>
          <DetailSection tab="房源">
            <ProductTitle product={product} />
          </DetailSection>
          <ProductFacts product={product} pageType={pageType} />
          <NextFrame>
            <FollowPreview followed={{ shareRoomId }} />
            <ProductOutlet product={product} />
            <SharedAreas areas={product.websiteShareAreaModelList} countsNone none="暂无图片" />
            <OutletBuilding
              place={product}
              title="大厦信息"
              tab="大厦"
              empty="--"
              entrance="共享办公房源详情"
            />
            <ProductMap product={product} pageType={pageType} />
          </NextFrame>
        </>
      )}
    </DetailPage>
  );
}

/**
 * The hidden overflow clips the buttons to the rounded corners of the bar.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', margin: 10, overflow: 'hidden', borderRadius: radius.small },
});
