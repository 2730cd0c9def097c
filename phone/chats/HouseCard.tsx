/*
 * Draws a house inside a chat as a card that can be tapped. Two helpers turn the card's fields,
 * some of which may be empty, into a title and a line of facts. The tap raises an event with the
 * id and the lease type only, so the listener has to find the rest itself.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { colors, radius, space, text } from '../../app/core/theme/theme';
import type { CardKind, ChatCard } from '../../app/domain/chats/chats';
import { raise } from '../events';
import { sized } from './sized';

/**
 * Being a Record over `CardKind`, this stops compiling if a kind is added without its label.
 */
const kinds: Record<CardKind, string> = {
  RENT: '出租',
  SALE: '出售',
  SHARE: '共享办公',
  NETWORK: '网点',
  BUILDING: '楼盘',
};

/**
 * Uses `||` so that empty strings are passed over too. With garden A and building B the title is
 * "A·B", and with B alone it is "B", without a stray dot.
 */
const titleOf = ({ pcTitle, businessCenterName, gardenName, buildingName }: ChatCard) =>
  pcTitle || businessCenterName || [gardenName, buildingName].filter(Boolean).join('·');

/**
 * Empty parts drop out before joining. An area of 120, product P and district D give "120平米 | P |
 * D". A card with `pcTitle` leaves the product out and gives "120平米 | D".
 */
const factsOf = ({ coveredArea, pcTitle, productName, businessAreaName }: ChatCard) =>
  [coveredArea && `${coveredArea}平米`, !pcTitle && productName, businessAreaName]
    .filter(Boolean)
    .join(' | ');

export const HouseCard = ({ house }: { house: ChatCard }) => (
  <Pressable
    role="button"
    onPress={() => raise('TapIMRoomCard', { roomId: house.extranetId, leaseTypeEnum: house.leaseTypeEnum })}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    {house.imgUrl ? (
      <Image source={{ uri: sized(house.imgUrl, '210x160') }} style={styles.picture} />
    ) : (
      <View style={[styles.picture, styles.none]}>
        <IconFont name="jianzhu" size={26} color={colors.faint} />
      </View>
    )}
    <View style={styles.facts}>
      <Text numberOfLines={2} style={styles.title}>
        {titleOf(house)}
      </Text>
      <Text numberOfLines={1} style={styles.line}>
        {factsOf(house)}
      </Text>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.price}>
          {house.priceDesc}
        </Text>
        <Text style={styles.kind}>{kinds[house.leaseTypeEnum]}</Text>
      </View>
    </View>
  </Pressable>
);

/**
 * `maxWidth` lets the card become narrower than 272 where the chat has less room. `price` may
 * shrink, so a long one is cut off before it pushes the kind out.
 */
const styles = StyleSheet.create({
  card: {
    width: 272,
    maxWidth: '100%',
    flexDirection: 'row',
    gap: 10,
    padding: 10,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.7 },
  picture: { width: 84, height: 72, borderRadius: radius.small, backgroundColor: colors.field },
  none: { alignItems: 'center', justifyContent: 'center' },
  facts: { flex: 1, justifyContent: 'space-between', gap: 2 },
  title: { fontSize: text.normal, fontWeight: '600', lineHeight: 18, color: colors.text },
  line: { fontSize: text.small, color: colors.muted },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.tiny },
  price: { flexShrink: 1, fontSize: text.normal, fontWeight: '600', color: colors.price },
  kind: { fontSize: 10, color: colors.faint },
});
