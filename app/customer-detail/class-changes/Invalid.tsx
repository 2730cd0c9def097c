/*
 * Asks for a reason and at most five album pictures, then rejects the order with them. The order
 * id from the route serves both as the form's record and as the `orderId` of the request.
 * `ReasonForm` holds the input and gets the rest as callbacks: `send` posts, `tellOthers` reports
 * a changed customer, and `goOn` leads to the customer list.
 */
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { post } from '../../core/http/request';
import { navigate } from '../../core/navigation/navigation';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import type { FormRow } from '../../widgets/forms/FormRow';
import { type Reason, ReasonForm } from '../../widgets/forms/reasons/ReasonForm';

/**
 * `field` ties this row to `images` in the form's values. `send` passes on only the `imgUrl` of
 * each one, so a rejection without pictures carries an empty array.
 */
const pictures: FormRow<Reason> = {
  key: 'images',
  kind: 'images',
  field: 'images',
  url: APIS.image,
  maximum: 5,
  from: ['album'],
  picks: { album: { reason: 'App需要打开相册，用于上传图片', quality: 0.6, maxMegabytes: undefined } },
};

/** Rejects a customer, who then leaves the broker's lists. */
export const Invalid = ({ route: { params } }: ScreenProps<'Invalid'>) => (
  <ReasonForm
    record={params.orderId}
    title="驳回原因"
    saveText="确定"
    placeholder="请填写驳回内容"
    extraRows={[pictures]}
    question={{ title: '确认驳回？', content: '此客户将从客户列表移除', okText: '确认' }}
    send={({ reason, images }, signal) =>
      post(
        APIS.rejectOrder,
        { orderId: params.orderId, remark: reason, imgUrl: images.map(({ imgUrl }) => imgUrl) },
        signal,
      )
    }
    tellOthers={recordChanged.customer}
    goOn={() => navigate('CustomerList')}
  />
);
