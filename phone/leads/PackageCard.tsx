/*
 * Draws one bought package: a head with its region, name, count and complaint button, then its
 * leads. Opening the package and complaining leave as events through `raise`, while a call first
 * goes to the office and then to the dialler. `most` decides between two forms of the card: with
 * it the leads are cut short and the title leads to the whole package, without it all leads are
 * shown and the title can't be pressed.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../app/core/theme/IconFont';
import { colors, radius, space, text } from '../../app/core/theme/theme';
import type { LeadPackageRecord, PackageLeadRow } from '../../app/domain/leads/packageLeads';
import { app } from '../app';
import { raise } from '../events';
import { PackageLead } from './PackageLead';
import { reloadPackages } from './usePackages';

/**
 * Asks the office for a number that leads to the customer, which then counts the lead as called. Returns a function that
 * dials it.
 */
async function call({ id }: PackageLeadRow) {
  const contact = await app.post('/security/clue/clue/saveClueContactRecord', { clueManagementId: id });
  // Comes after the answer, because packages loaded earlier could still show the lead as it was
  // before the call. If the request fails, neither the reload nor the dialling happens.
  reloadPackages();
  return () => void app.dial(contact?.virtualNumber);
}

type Props = {
  package: LeadPackageRecord;
  /** How many of the latest leads to show. A link leads to the others. */
  most?: number;
};

/**
 * `package` is a reserved word in strict mode, so the property gets another name here.
 */
export function PackageCard({ package: bought, most }: Props) {
  const { orderPackageRelationId, name, regionName, customersQuantity } = bought;
  // Without a list the card shows the notice that leads are on their way. `slice(0, undefined)`
  // keeps every lead, so a card without `most` is complete. With `most` at 3, five leads give
  // three rows and a link to all 5, while exactly three give no link.
  const leads = bought.clueManagementModelList ?? [];
  // A count of 0 from the server is kept; only a missing one falls back to the leads at hand.
  // Three leads without a count, out of 10, read `已推送3/10`.
  const pushed = bought.pushClueMount ?? leads.length;
  // The id of the lead whose call is being prepared, or an empty string. It makes only that lead's
  // button busy.
  const [called, setCalled] = useState('');
  const work = app.useWork();
  const open = () => raise('TapClueDetailButton', orderPackageRelationId);

  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.region}>{regionName}</Text>
        <Pressable role="button" disabled={!most} onPress={open} style={styles.title}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {!!most && <IconFont name="jiantou" size={10} color={colors.text} />}
        </Pressable>
        <Text style={styles.amount}>{`已推送${pushed}/${customersQuantity ?? '-'}`}</Text>
        <Pressable role="button" hitSlop={8} onPress={() => raise('TapClueComplain', bought)}>
          <Text style={styles.complain}>投诉</Text>
        </Pressable>
      </View>
      {leads.slice(0, most).map((lead) => (
        <PackageLead
          key={lead.id}
          lead={lead}
          isCalling={called === lead.id}
          onCall={() =>
            work(() => {
              setCalled(lead.id);
              // `finally` clears the mark after a failure too, or the button would stay disabled.
              // It also passes the dialling function on to `work`.
              return call(lead).finally(() => setCalled(''));
            }, lead.id)
          }
        />
      ))}
      {!leads.length && <Text style={styles.more}>线索即将推送，请留意消息提醒</Text>}
      {!!most && leads.length > most && (
        <Pressable role="button" onPress={open}>
          <Text style={[styles.more, styles.link]}>{`查看全部${leads.length}条线索`}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.medium,
    marginBottom: 12,
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  head: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
  },
  region: {
    paddingHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: text.medium, fontWeight: '600', color: colors.text },
  amount: { fontSize: text.small, color: colors.muted },
  complain: { fontSize: 13, color: colors.active },
  more: {
    height: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    textAlign: 'center',
    fontSize: 13,
    lineHeight: 44,
    color: colors.muted,
  },
  link: { color: colors.active },
});
