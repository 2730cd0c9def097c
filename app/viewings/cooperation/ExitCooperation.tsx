/*
 * Loads, edits and saves how a commission is split between the owner and his cooperators.
 * LoadedForm calls loadShares, and its result becomes the start of SharesForm. There, edits pass
 * through change into the record form, and useSave gets the checks together with the send step
 * that posts the whole group. An update reads its group from the server; any other type starts
 * from a blank one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space } from '../../core/theme/theme';
import { MOST_COOPERATORS } from '../../domain/viewings/cooperation';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import type { FormRow } from '../../widgets/forms/FormRow';
import type { Part } from '../../widgets/forms/saving/clashText';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { CooperatorCard } from './CooperatorCard';
import { type Cooperator, nobody, rationsIn, shareChecks, type Shares, sharesOf } from './shares';

type Params = ScreenProps<'ExitCooperation'>['route']['params'];

/** Shares the commission on a customer with one or two other brokers. */
export function ExitCooperation({ route: { params } }: ScreenProps<'ExitCooperation'>) {
  const { title = '' } = params;
  return (
    <LoadedForm title={title} load={(signal) => loadShares(params, signal)}>
      {(shares) => <SharesForm params={params} start={shares} />}
    </LoadedForm>
  );
}

async function loadShares({ type, orderPersonId, cooperationGroupId }: Params, signal: AbortSignal) {
  const path = '/security/order/order/queryCooperationDetail';
  // Only an update has a group to read. Otherwise sharesOf gets null and makes a start with one
  // blank cooperator, without a request.
  return sharesOf(orderPersonId, type === 'update' ? await get(path, { cooperationGroupId }, signal) : null);
}

const ownerRows = (name: string): FormRow<Shares>[] => [
  { label: '归属人', kind: 'fact', text: () => name },
  { label: '分佣比例', kind: 'digits', field: 'oriration', maxLength: 2, unit: '%' },
];

/**
 * The cooperators are cards and not among the rows given to useSave, so this part supplies their
 * label, their field and their wording: a share of 40 reads as the name followed by 40%.
 */
const cooperatorsPart: Part<Shares> = {
  label: '合作人',
  fields: ['cooperatorList'],
  said: ({ cooperatorList }) =>
    cooperatorList.map(({ cooperatorName, ration }) => `${cooperatorName}${ration}%`),
};

function SharesForm({ params, start }: { params: Params; start: Shares }) {
  const { type, title = '', orderId, orderPersonName, cooperationGroupId = '' } = params;
  const isKnown = type === 'update';
  // Without a group id the order's id identifies the record. Only a known group gets a load, since
  // a new one has nothing on the server to read.
  const shares = useRecordForm({
    record: cooperationGroupId || orderId,
    start,
    load: isKnown ? (signal) => loadShares(params, signal) : undefined,
    // They have to make 100 percent.
    together: [['oriration', 'cooperatorList']],
  });
  const { form, stored, isInDoubt, change } = shares;
  const { submit, ...page } = useSave(shares, {
    checks: shareChecks,
    rows: ownerRows(orderPersonName),
    otherParts: [cooperatorsPart],
    async send(complete, { signal }) {
      // Takes cooperatorOrg out of each cooperator, as it only serves the display. disabled stays
      // in and is sent.
      const cooperatorList = complete.cooperatorList.map(({ cooperatorOrg, ...cooperator }) => cooperator);
      // The stripped list has to come after complete, whose own cooperatorList would otherwise
      // overwrite it.
      const body = { orderId, cooperationGroupId, orderPersonName, ...complete, cooperatorList };
      // A falsy answer counts as a failure even though the request itself didn't throw. Throwing
      // here keeps send from ending as if the group had been stored.
      if (!(await post('/security/order/order/addCooperationGroup', body, signal)))
        throw new Explained('保存失败');
    },
    about: () => params.customerName,
    doneText: '保存成功',
    tellOthers: recordChanged.customer,
    closes: true,
  });

  const { cooperatorList } = form;
  // Joins the shares to compare them, so 60 and 40 give "60,40". Names needn't be compared: a
  // stored cooperator can't be swapped or removed, and an added one makes the list longer, so
  // "60,40" becomes "60,40," even before his share is typed. While isInDoubt is set, the form
  // doesn't count as unchanged and can be sent again.
  const isSame = isKnown && !isInDoubt && rationsIn(form).join() === rationsIn(stored).join();
  // Finds the cooperator by position, since new ones have the same empty id until someone is
  // picked. The changed entry is a copy, so the shared object nobody stays blank.
  const changeOne = (changed: number, part: Partial<Cooperator>) =>
    change({
      cooperatorList: cooperatorList.map((one, index) => (index === changed ? { ...one, ...part } : one)),
    });

  // A card gets onRemove only if another cooperator remains and it isn't a stored one, so removing
  // can't empty the list. The cards use their position as key because ids can be blank or chosen
  // twice while editing. The button that adds a card goes away once MOST_COOPERATORS is reached.
  return (
    <FormPage title={title} {...page} buttons={[{ text: '保存', disabled: isSame, onPress: submit }]}>
      <Text role="heading" style={styles.title}>
        归属人
      </Text>
      <FormSection field="cooperatorList">
        <FormRows rows={ownerRows(orderPersonName)} form={form} onChange={change} />
      </FormSection>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          合作人
        </Text>
        {cooperatorList.length < MOST_COOPERATORS && (
          <ThemedButton
            type="vacuity"
            width={110}
            height={32}
            onPress={() => change({ cooperatorList: [...cooperatorList, nobody] })}
          >
            +添加合作人
          </ThemedButton>
        )}
      </View>
      {cooperatorList.map((cooperator, index) => (
        <CooperatorCard
          key={index}
          cooperator={cooperator}
          onChange={(part) => changeOne(index, part)}
          onRemove={
            cooperatorList.length > 1 && !cooperator.disabled
              ? () => change({ cooperatorList: cooperatorList.filter((_, at) => at !== index) })
              : undefined
          }
        />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: space.small,
  },
  title: {
    paddingHorizontal: space.small,
    fontSize: 19,
    fontWeight: 'bold',
    lineHeight: 40,
    color: colors.text,
  },
});
