import { useQuery } from '@tanstack/react-query';
import { StyleSheet, Text, View } from 'react-native';

import { emit } from '../../core/events';
import { Explained } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space } from '../../core/theme/theme';
import { MOST_COOPERATORS } from '../../domain/viewings/cooperation';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useKeptForm } from '../../widgets/forms/drafts/useKeptForm';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { FormSection } from '../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSubmit } from '../../widgets/forms/useSubmit';
import { CooperatorCard } from './CooperatorCard';
import { type Cooperator, nobody, rationsIn, shareChecks, type Shares, sharesOf } from './shares';

type Params = ScreenProps<'ExitCooperation'>['route']['params'];

/** Shares the commission on a customer with one or two other brokers. */
export function ExitCooperation({ route: { params } }: ScreenProps<'ExitCooperation'>) {
  const { type, title = '', orderPersonId, cooperationGroupId } = params;
  const stored = useQuery({
    queryKey: ['cooperation', type, cooperationGroupId],
    queryFn: async ({ signal }) =>
      type === 'update'
        ? get('/security/order/order/queryCooperationDetail', { cooperationGroupId }, signal)
        : null,
  });
  return (
    <LoadedForm title={title} query={stored}>
      {(group) => <SharesForm params={params} start={sharesOf(orderPersonId, group)} />}
    </LoadedForm>
  );
}

const ownerRows = (name: string): FormRow<Shares>[] => [
  { label: '归属人', kind: 'fact', text: () => name },
  { label: '分佣比例', kind: 'digits', field: 'oriration', maxLength: 2, unit: '%' },
];

function SharesForm({ params, start }: { params: Params; start: Shares }) {
  const { type, title = '', orderId, orderPersonName, cooperationGroupId = '' } = params;
  const { form, change } = useKeptForm(start);
  const { submit, ...busy } = useSubmit({
    form,
    checks: shareChecks,
    async send(shares, signal) {
      const body = { orderId, cooperationGroupId, orderPersonName, ...shares };
      if (!(await post('/security/order/order/addCooperationGroup', body, signal)))
        throw new Explained('保存失败');
    },
    doneText: '保存成功',
    tellOthers: () => emit('updateCooperationList'),
    closes: true,
  });

  const { cooperatorList } = form;
  const isSame = type === 'update' && rationsIn(form).join() === rationsIn(start).join();
  const changeOne = (changed: number, part: Partial<Cooperator>) =>
    change({
      cooperatorList: cooperatorList.map((one, index) => (index === changed ? { ...one, ...part } : one)),
    });

  return (
    <FormPage title={title} {...busy} buttons={[{ text: '保存', disabled: isSame, onPress: submit }]}>
      <Text role="heading" style={styles.title}>
        归属人
      </Text>
      <FormSection>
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
