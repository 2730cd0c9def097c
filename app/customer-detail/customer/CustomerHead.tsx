/*
 * Draws the top of a customer's page: the name with a row of tags and, below it, the phone numbers
 * as rows that dial when tapped. `CustomerHead` works out once whether dialling is allowed and
 * which contacts to show, then hands each contact with that one answer to `PhoneRow`. The contacts
 * are regrouped by kind and those without a phone are dropped first, so an order with no usable
 * number gets no phone block at all.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { dialCustomer, useCanDial } from '../../business/customers/dialCustomer';
import { stateTag } from '../../business/customers/customerTexts';
import { CustomerTag } from '../../business/customers/CustomerTag';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import {
  type CustomerOrder,
  type OrderContact,
  orderContactKinds,
} from '../../domain/customers/customerOrder';
import { maskPhone } from '../../domain/persons/phoneMasks';

type Props = { order: CustomerOrder; showPhoneType: boolean };

export function CustomerHead({ order, showPhoneType }: Props) {
  // The hook has to stand before `showPhoneType`. The other way round, `&&` would skip the hook
  // while the prop is false, and React requires the same hooks on every render.
  const canDial = useCanDial(order) && showPhoneType;
  const state = stateTag(order);
  // A null list becomes an empty one here. Within one kind the contacts keep the order they came
  // in, and a contact whose kind isn't a key of `orderContactKinds` is left out.
  const contacts = byKind(order.showOrderContactModels);
  // The test `contacts.length > 0` gives a boolean. A bare `contacts.length` would put the number
  // 0 into the `View`, and React Native allows text only inside `Text`.
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        <Text role="heading" style={styles.name}>
          {order.customerName}
        </Text>
        <CustomerTag tone="blue">{order.customerTypeEnumDesc}</CustomerTag>
        <CustomerTag tone="orange">{order.cooperation && '合作客'}</CustomerTag>
        <CustomerTag tone={state.isOver ? 'grey' : 'green'}>{state.text}</CustomerTag>
        <CustomerTag tone="red">
          {order.orderRequirementTypeEnum && order.orderRequirementTypeEnumDesc}
        </CustomerTag>
      </View>
      {contacts.length > 0 && (
        <View style={styles.phones}>
          {contacts.map((contact, index) => (
            <PhoneRow key={index} contact={contact} canDial={canDial} />
          ))}
        </View>
      )}
    </View>
  );
}

/** In the order of `orderContactKinds`: the caller's number first, those added by brokers last. */
const byKind = (contacts: readonly OrderContact[] | null) =>
  Object.keys(orderContactKinds).flatMap(
    (kind) => contacts?.filter(({ orderContactEnum, phone }) => orderContactEnum === kind && phone) ?? [],
  );

function PhoneRow({ contact, canDial }: { contact: OrderContact; canDial: boolean }) {
  const { orderContactEnum, orderContactEnumDesc, phone, major } = contact;
  // Only the caller's number carries the description from the order. Contacts of other kinds share
  // the label 其他号码, whatever their own description says.
  const label = orderContactEnum === 'CALLER' ? orderContactEnumDesc : '其他号码';
  // The mask is for display only: `dialCustomer` gets the full `phone`. Without `canDial` the row
  // stays visible but loses its button role, its icon and its reaction to taps together.
  return (
    <Pressable
      role={canDial ? 'button' : undefined}
      disabled={!canDial}
      onPress={() => dialCustomer(phone, '客户详情')}
      style={({ pressed }) => [styles.phone, pressed && styles.pressed]}
    >
      <Text style={styles.label}>{label}：</Text>
      <Text style={styles.number}>{maskPhone(phone)}</Text>
      {major && <Text style={styles.major}>主</Text>}
      {canDial && <IconFont name="dianhua1" size={18} color={colors.active} style={styles.call} />}
    </Pressable>
  );
}

/**
 * The mark `major` is a circle, because its radius 9 is half of its width and line height of 18.
 * Change the three together. `marginLeft: 'auto'` in `call` pushes the icon to the right edge.
 */
const styles = StyleSheet.create({
  head: { gap: space.small, padding: space.medium },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: text.title, fontWeight: 'bold', color: colors.text },
  phones: { borderRadius: radius.medium, backgroundColor: colors.page },
  phone: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.6 },
  label: { fontSize: text.normal, color: colors.muted },
  number: { fontSize: text.medium, color: colors.text },
  major: {
    width: 18,
    marginLeft: 6,
    overflow: 'hidden',
    borderRadius: 9,
    textAlign: 'center',
    fontSize: 11,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  call: { marginLeft: 'auto' },
});
