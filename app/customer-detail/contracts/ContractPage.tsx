/*
 * Loads one contract by its id and lays it out as premises, terms with attachments, and the
 * brokers' shares. The texts come from `contractFacts`, so that this code decides only on layout
 * and on what to leave out. A tap on an attachment opens the viewer with the whole set of files,
 * starting at the one that was tapped.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { ContractRecord } from '../../domain/contracts/dealContracts';
import { DetailSection } from '../../widgets/details/DetailSection';
import { FactTable } from '../../widgets/details/FactTable';
import { useRecord } from '../../widgets/details/useRecord';
import { Picture } from '../../widgets/media/Picture';
import { StatusView } from '../../widgets/page/status/StatusView';
import { premisesFacts, shareText, termFacts, wholePicture, yuan } from './contractFacts';

export function ContractPage({ id }: { id: string }) {
  const { record: contract, ...query } = useRecord('/security/contract/contract/getContractDetail', { id });
  // Covers loading, failure and an empty answer alike. Below this point the contract is known to
  // exist, though its single fields may still be missing.
  if (!contract) {
    return (
      <StatusView loading={query.isLoading} status={query.status || 'no-data-found'} onRetry={query.retry} />
    );
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <DetailSection title="成交楼盘">
        <FactTable facts={premisesFacts(contract)} />
      </DetailSection>
      <DetailSection title="合同信息">
        <FactTable facts={termFacts(contract)} />
        <Attachments files={contract.accessory ?? []} />
      </DetailSection>
      <DetailSection title="业绩">
        <Shares contract={contract} />
      </DetailSection>
      <Text style={styles.footer}>上数时间:{contract.contractCreateTimeDesc}</Text>
    </ScrollView>
  );
}

function Attachments({ files }: { files: NonNullable<ContractRecord['accessory']> }) {
  // The viewer gets pictures and captions as two lists in the same order, and `curentIndex` points
  // into both. Filtering or sorting one of them alone would put captions under the wrong pictures.
  const open = (curentIndex: number) =>
    push('LookPhotoModal', {
      imageData: files.map(({ imgUrl }) => wholePicture(imgUrl)),
      curentIndex,
      appointImageType: files.map(({ propertyDesc }) => propertyDesc),
      isPrivate: true,
      hasSaveImg: true,
    });
  // The comparison yields `false` for an empty list, which renders nothing. A bare `files.length`
  // would yield 0, and React Native can't render a number outside a `Text`.
  return (
    files.length > 0 && (
      <View style={styles.files}>
        {files.map(({ imgUrl, propertyDesc }, index) => (
          <Pressable key={index} role="button" onPress={() => open(index)}>
            {/* The phone's picture cache outlives his session. */}
            <Picture url={imgUrl} cachePolicy="memory" style={styles.picture} />
            <Text numberOfLines={1} style={styles.caption}>
              {propertyDesc}
            </Text>
          </Pressable>
        ))}
      </View>
    )
  );
}

/**
 * `yuan` returns an empty text for a missing amount, which `||` turns into `--`.
 */
const Shares = ({ contract }: { contract: ContractRecord }) => (
  <View style={styles.shares}>
    <Text style={styles.total}>
      可分配业绩：
      <Text style={styles.amount}>{yuan(contract.totalPerformance) || '--'}</Text>
    </Text>
    {contract.dealDetailPerformanceList?.map((share, index) => {
      // Empty for some roles in old contracts. The broker is then still listed with name and role,
      // just without the line of details.
      const details = shareText(share, contract);
      return (
        <View key={index} style={styles.share}>
          <Text style={styles.broker}>
            {share.agentName}
            <Text style={styles.role}>{`  ${share.participationRoleEnumDesc ?? ''}`}</Text>
          </Text>
          {!!details && <Text style={styles.details}>{details}</Text>}
        </View>
      );
    })}
  </View>
);

/**
 * Caption and picture have the same width of 105, so a long description is cut at the edge of its
 * own picture and doesn't widen the column.
 */
const styles = StyleSheet.create({
  files: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.medium,
    paddingTop: space.medium,
    paddingHorizontal: space.medium,
  },
  picture: { width: 105, height: 70, borderRadius: radius.small },
  caption: {
    width: 105,
    marginTop: space.tiny,
    textAlign: 'center',
    fontSize: text.small,
    color: colors.muted,
  },
  shares: { gap: 12, paddingHorizontal: space.medium },
  total: { fontSize: text.normal, color: colors.text },
  amount: { fontWeight: 'bold', color: colors.active },
  share: { gap: space.tiny },
  broker: { fontSize: text.normal, fontWeight: 'bold', color: colors.text },
  role: { fontWeight: 'normal', color: colors.muted },
  details: { fontSize: text.small, lineHeight: 18, color: colors.faint },
  footer: { padding: space.medium, textAlign: 'center', fontSize: text.small, color: colors.faint },
});
