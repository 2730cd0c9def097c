/*
 * Lets the broker walk through the tree of units and lists the people of the unit on screen. The
 * whole tree is fetched once and sorted, and moving about only changes `chosen`, from which the
 * path, the unit, its child rows and the list's parameters are derived at each render. Breadcrumb
 * and child rows both move by the same `choose`. The loaded pages of people are shared through the
 * key `PERSONS` and dropped when the screen unmounts.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';

import { Refused } from '../../core/http/failures';
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import { loadPerson } from '../../core/session/person';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import type { OrgNode } from '../../domain/persons/organisation';
import { forgetPages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { listStatusOf } from '../../widgets/page/status/statuses';
import { StatusView } from '../../widgets/page/status/StatusView';
import { AddressBookList, PERSONS } from './AddressBookList';
import { OrgBreadcrumb } from './OrgBreadcrumb';
import { pathTo, sorted } from './orgTree';

/** The broker's colleagues, unit by unit, starting with his own. */
export function PersonPage() {
  const { data, error, isFetching, refetch } = useQuery({ queryKey: ['addressBook'], queryFn: openBook });
  // The `longNumber` of the tapped unit, undefined until the first tap. Since it isn't the node
  // itself, the unit is looked up afresh in whatever tree the query holds.
  const [chosen, setChosen] = useState<string>();
  // Loaded pages are kept while the address book is open.
  useEffect(() => () => forgetPages(PERSONS), []);

  // Covers the first load and its failure. Once there is a tree, a later failed fetch doesn't
  // bring this view back, as the query keeps its data.
  if (!data) {
    return (
      <Page title="通讯录">
        <StatusView loading={isFetching} status={error ? listStatusOf(error) : ''} onRetry={refetch} />
      </Page>
    );
  }
  const { tree, start } = data;
  // From the root to the unit on screen: for a team in a region this is company, region, team. The
  // breadcrumb draws it as it is.
  const way = pathTo(tree, chosen ?? start);
  // The path is empty if the number isn't in the tree, and the root then stands in, so `unit` is
  // always defined.
  const unit = way.at(-1) ?? tree;
  const choose = ({ longNumber }: OrgNode) => setChosen(longNumber);
  return (
    <Page title="通讯录">
      <Pressable
        role="button"
        onPress={() => push('PersonSearch', { orgLongNumber: tree.longNumber })}
        style={styles.search}
      >
        <IconFont name="chaxun" size={15} color={colors.faint} />
        <Text style={styles.hint}>搜索：工号/姓名/手机号/部门/岗位</Text>
      </Pressable>
      <OrgBreadcrumb navList={way} onChange={choose} />
      <AddressBookList
        isKept
        params={{ orgLongNumber: unit.longNumber, querySubOrgPerson: false }}
        header={
          !!unit.children?.length &&
          unit.children.map((child) => <OrgRow key={child.id} unit={child} onPress={() => choose(child)} />)
        }
      />
    </Page>
  );
}

/** The units that the broker may see, and the one to show first. */
async function openBook() {
  // Neither request needs the other's result, so they run side by side. If one fails, the whole
  // query fails and the page offers to retry.
  const [answer, person] = await Promise.all([
    get('/security/dailyOffice/addressBook/getOrgTreeByDataAuth'),
    loadPerson(),
  ]);
  // Without a root number there is nothing to look up or to list by. Throwing turns such an answer
  // into the query's error, which the page shows as a status.
  if (!answer?.longNumber) throw new Refused('C0000', '', answer);
  const tree = sorted(answer);
  // Takes the first of his own units that lies in the tree, the nearer one first. If his unit is
  // outside it but his city company is inside, the page starts at the city company; if both are
  // outside, at the root.
  const known = [person.orgLongNumber, person.cityCompanyLongNumber].find((own) => pathTo(tree, own).length);
  return { tree, start: known ?? tree.longNumber };
}

const OrgRow = ({ unit, onPress }: { unit: OrgNode; onPress: () => void }) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.unit, pressed && styles.pressed]}
  >
    <Text style={styles.unitName}>{unit.name}</Text>
    <IconFont name="jiantou" size={13} color={colors.faint} />
  </Pressable>
);

const styles = StyleSheet.create({
  search: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    marginTop: 10,
    marginHorizontal: space.medium,
    paddingHorizontal: space.medium,
    borderRadius: 18,
    backgroundColor: colors.field,
  },
  hint: { fontSize: text.normal, color: colors.faint },
  unit: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  pressed: { opacity: 0.6 },
  unitName: { fontSize: text.medium, color: colors.text },
});
