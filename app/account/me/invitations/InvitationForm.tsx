import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { post } from '../../../core/http/request';
import { openPicker } from '../../../core/navigation/openPicker';
import { push } from '../../../core/navigation/navigation';
import { IconFont } from '../../../core/theme/IconFont';
import { colors, space, text } from '../../../core/theme/theme';
import { globalToast, toastFailure } from '../../../core/toast';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { Page } from '../../../widgets/page/Page';
import { FormSection } from '../FormSection';
import { RadioOption } from '../RadioOption';
import { paths, type TeamRecord } from './teams';
import { useInvitation } from './useInvitation';

/** Prepares an invitation to join a team of the platform. Its card is shown next. */
export function InvitationForm() {
  const invitation = useInvitation();
  const { teamId, teamName, parentOrgName, personName, promotion, levels, memberLevelId, choose } =
    invitation;
  const [isSaving, setIsSaving] = useState(false);

  async function save() {
    if (invitation.fault) return globalToast.show(invitation.fault);
    setIsSaving(true);
    try {
      const code = await post<object | null>(paths.create, invitation.request);
      const memberLevelName = levels.data?.find(({ id }) => id === memberLevelId)?.title;
      if (code) push('InviteCode', { ...code, memberLevelName, userName: invitation.userName });
      else globalToast.show('邀请码生成失败，请稍后再试');
    } catch (error) {
      toastFailure(error);
    }
    setIsSaving(false);
  }

  return (
    <Page
      title="邀请注册"
      background={colors.page}
      footer={
        <ThemedButton
          type="highlight"
          width="auto"
          loading={invitation.isLoading || isSaving}
          style={styles.save}
          onPress={save}
        >
          确认
        </ThemedButton>
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <FormSection title="选择加入团队">
          <Pressable
            role="button"
            accessibilityLabel="团队"
            onPress={() => openPicker<TeamRecord>('SelectTeam', { teamId }, invitation.pick)}
            style={styles.row}
          >
            <Text style={styles.label}>团队</Text>
            <Text style={[styles.value, !teamName && styles.placeholder]}>
              {teamName ? teamName + (parentOrgName ? ` (${parentOrgName})` : '') : '请选择'}
            </Text>
            <IconFont name="jiantou" size={12} color={colors.faint} />
          </Pressable>
          <View style={[styles.row, styles.withoutArrow]}>
            <Text style={styles.label}>片区经理</Text>
            <Text style={styles.value}>{personName}</Text>
          </View>
        </FormSection>

        {invitation.isPromotion && (
          <FormSection title="我要升级片区经理，并创建团队">
            <RadioOption label="是" isChosen={promotion === true} onPress={() => choose({ promotion: true })}>
              <Text style={styles.note}>（受邀人缴费后，将自动加入您创建的团队）</Text>
            </RadioOption>
            <RadioOption
              label="否"
              isChosen={promotion === false}
              onPress={() => choose({ promotion: false })}
            >
              <Text style={styles.note}>（受邀人将加入上面选择的团队）</Text>
            </RadioOption>
          </FormSection>
        )}

        <FormSection title="选择合作级别">
          <View role="radiogroup" style={styles.levels}>
            {levels.data?.map(({ id, title }) => (
              <RadioOption
                key={id}
                label={title}
                isChosen={id === memberLevelId}
                onPress={() => choose({ memberLevelId: id })}
                style={styles.level}
              />
            ))}
          </View>
          {levels.isLoading && <ActivityIndicator color={colors.faint} />}
          {levels.isError && !levels.isFetching && (
            <ThemedButton type="text" onPress={invitation.retry}>
              加载失败，点击重试
            </ThemedButton>
          )}
        </FormSection>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.medium, padding: space.medium },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.small },
  withoutArrow: { paddingRight: 12 + space.small },
  label: { fontSize: text.medium, color: colors.text },
  value: { flex: 1, textAlign: 'right', fontSize: text.medium, color: colors.text },
  placeholder: { color: colors.faint },
  note: { flex: 1, fontSize: text.small, color: colors.muted },
  levels: { flexDirection: 'row', flexWrap: 'wrap' },
  level: { width: '33.3%' },
  save: { alignSelf: 'stretch', margin: space.medium, borderRadius: 22 },
});
