/*
 * Lets the broker pick a team from a list that loads in pages and can be narrowed by a keyword.
 * Typed text passes through a debounce into `keyword`, which is a field of the query, so a new
 * keyword asks for a new list. A tap marks the row first and then gives the team to the picker's
 * answer, whose check holds it for half a second.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { colors, space, text } from '../../../core/theme/theme';
import { debounce, pause } from '../../../core/time/timers';
import type { TeamRecord } from '../../../domain/replies/brokers/account';
import { RadioOption } from '../../../widgets/forms/inputs/RadioOption';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePages } from '../../../widgets/lists/usePages';
import { Page } from '../../../widgets/page/Page';
import { usePickerAnswer } from '../../../widgets/pickers/usePickerAnswer';
import { SearchBox } from '../../../widgets/search/SearchBox';

export function SelectTeam({ route }: ScreenProps<'SelectTeam'>) {
  const { teamId, event } = route.params;
  const [keyword, setKeyword] = useState('');
  // Created once and kept in state. A new debounced function on each render would have its own
  // timer, and earlier typing could no longer be held back.
  const [searchSoon] = useState(() => debounce(250, setKeyword));
  // Drops a search that is still waiting when the page closes.
  useEffect(() => searchSoon.cancel, [searchSoon]);
  const teams = usePages({ path: '/security/my/invitationRegister/queryTeamList', fields: { keyword } });

  // Until a tap, the chosen row is the one with the `teamId` of the route. With 'a' given and 'b'
  // tapped, the mark moves to 'b' at once.
  const [picked, setPicked] = useState<TeamRecord>();
  // Leaves time to see the picked team before the list closes.
  const answer = usePickerAnswer(event, {
    isUnchanged: (team) => team.teamId === teamId,
    check: () => pause(500),
  });
  // The first tap counts. `picked` is not cleared here, so further taps during the pause cannot
  // send a second answer.
  function pick(team: TeamRecord) {
    if (picked) return;
    setPicked(team);
    void answer(team);
  }

  return (
    <Page title="选择团队">
      <View style={styles.search}>
        <SearchBox
          autoFocus={false}
          maxLength={15}
          placeholder="请输入团队/战区名称"
          onChangeText={(typed) => {
            // Emptying the box keeps the last results.
            if (typed.trim()) searchSoon(typed.trim());
          }}
        />
      </View>
      <Text style={styles.caption}>团队名称</Text>
      <PagedList
        query={teams}
        countText={null}
        endText=""
        rowKey="teamId"
        separator
        {...dragHidesKeyboard}
        renderRow={(team) => (
          <RadioOption
            label={team.teamName}
            isChosen={team.teamId === (picked?.teamId ?? teamId)}
            onPress={() => pick(team)}
            style={styles.row}
          >
            <Text numberOfLines={1} style={styles.parent}>
              {team.parentOrgName}
            </Text>
          </RadioOption>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { padding: space.medium, paddingBottom: space.small },
  caption: { padding: space.medium, paddingBottom: space.small, fontSize: text.small, color: colors.faint },
  row: { height: 52, paddingHorizontal: space.medium },
  parent: { flex: 1, textAlign: 'right', fontSize: text.normal, color: colors.muted },
});
