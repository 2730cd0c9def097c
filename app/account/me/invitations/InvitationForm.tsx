/*
 * Lets a broker prepare an invitation: he picks a team or founds one, picks a level and asks for a
 * code. `useInvitation` holds his choice and supplies what is shown and sent, and the picker and
 * the radio options only report back to it. `useSave` runs the checks, sends the request and
 * passes the code to `onDone`, which opens the next screen or tells why it doesn't.
 */
import { useRoute } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { post } from '../../../core/http/request';
import { isInFront } from '../../../core/navigation/frontScreen';
import { push } from '../../../core/navigation/navigation';
import { openPicker } from '../../../core/navigation/openPicker';
import { colors, space, text } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { firstFault } from '../../../widgets/forms/checks';
import type { FormRow } from '../../../widgets/forms/FormRow';
import { FormRows } from '../../../widgets/forms/FormRows';
import { RadioOption } from '../../../widgets/forms/inputs/RadioOption';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { checks, useInvitation } from './useInvitation';

/**
 * Just the two texts that the rows show. The ids stay in `invitation`.
 */
type Team = { teamName?: string; personName?: string };

/** Prepares an invitation to a team of the platform. Its card is shown next. */
export function InvitationForm() {
  // Identifies this one opened screen, not the kind of screen, so a second form opened later isn't
  // taken for it when the code arrives.
  const { key } = useRoute();
  const invitation = useInvitation();
  const { teamId, teamName, parentOrgName, personName, promotion, levels, memberLevelId, choose } =
    invitation;

  // `submit` goes to the button, and everything else that `useSave` returns goes to the page.
  const { submit, ...page } = useSave(invitation.choice, {
    checks: [[null, () => firstFault(checks, invitation)]],
    // The first argument is left unused, because the body is the request that `useInvitation` has
    // prepared.
    send: (_, { signal }) => post('/security/my/invitationRegister/createQrCode', invitation.request, signal),
    // Another code does no harm.
    again: 'repeats',
    storesNothing: true,
    // The request can succeed without bringing a code, so that is tested before anything else.
    onDone(code) {
      if (!code) return globalToast.show('邀请码生成失败，请稍后再试');
      // He has gone on to something else meanwhile, or to another team.
      if (!isInFront(key) || invitation.choice.holdsMore())
        return globalToast.show('邀请码已生成，请在“邀请注册”中再次点击“确认”查看');
      // The form keeps only the id of the level, so its title is looked up for the next screen. It
      // is undefined if the list doesn't hold the id.
      const memberLevelName = levels.data?.find(({ id }) => id === memberLevelId)?.title;
      // The two names come after the spread and so win over fields of the same name in the code.
      push('InviteCode', { ...code, memberLevelName, userName: invitation.userName });
    },
  });

  const teamRows: FormRow<Team>[] = [
    {
      label: '团队',
      kind: 'pick',
      nameField: 'teamName',
      // While he founds a team, none of the list is chosen.
      open: () => openPicker('SelectTeam', { teamId: promotion ? undefined : teamId }, invitation.pick),
    },
    { label: '片区经理', kind: 'fact', text: (team) => team.personName },
  ];

  // The area is added in brackets only if it is known: "远帆一组" and "西区战区" give "远帆一组 (西区战区)", and
  // without a team name no lone brackets appear. `promotion` is compared with true and false
  // strictly, because it can also be undefined, and then neither answer may look chosen. For the
  // levels, an empty list, loading and failure each have their own display. The retry button
  // disappears while a new attempt runs, so it can't be tapped twice for the same failure.
  return (
    <FormPage
      title="邀请注册"
      {...page}
      buttons={[{ text: '确认', loading: invitation.isLoading, onPress: submit }]}
    >
      <FormSection title="选择加入团队">
        <FormRows
          rows={teamRows}
          form={{
            teamName: teamName && teamName + (parentOrgName ? ` (${parentOrgName})` : ''),
            personName,
          }}
        />
      </FormSection>

      {invitation.isPromotion && (
        <FormSection title="我要升级片区经理，并创建团队">
          <RadioOption label="是" isChosen={promotion === true} onPress={() => choose({ promotion: true })}>
            <Text style={styles.note}>（受邀人缴费后，将自动加入您创建的团队）</Text>
          </RadioOption>
          <RadioOption label="否" isChosen={promotion === false} onPress={() => choose({ promotion: false })}>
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
        {levels.isSuccess && !levels.data?.length && <Text style={styles.none}>暂无可选级别</Text>}
        {levels.isLoading && <ActivityIndicator color={colors.faint} />}
        {levels.isError && !levels.isFetching && (
          <ThemedButton type="text" style={styles.retry} onPress={invitation.retry}>
            加载失败，点击重试
          </ThemedButton>
        )}
      </FormSection>
    </FormPage>
  );
}

/**
 * Three levels of 33.3% make 99.9% and fit in one row. As this is a minimum, a longer title widens
 * its option and the row wraps earlier.
 */
const styles = StyleSheet.create({
  note: { flex: 1, fontSize: text.small, color: colors.muted },
  none: { paddingVertical: space.medium, textAlign: 'center', fontSize: text.normal, color: colors.muted },
  retry: { paddingVertical: space.medium },
  levels: { flexDirection: 'row', flexWrap: 'wrap' },
  // Three in a row if they fit.
  level: { minWidth: '33.3%', paddingRight: 8 },
});
