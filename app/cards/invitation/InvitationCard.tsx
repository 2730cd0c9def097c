/*
 * Draws an invitation as a single view that can be captured as a picture: background, inviter,
 * team, level, framed code and hint. The styles multiply their measures by unit, so a change of
 * proportions is made in the measures of a phone 375 wide. Without a userName the sentence starts
 * with 邀请你加入, and without a memberLevelName the whole row with its ornaments is left out. The
 * outer view carries the ref and isn't collapsable, because Android could otherwise drop the
 * native view that is to be captured.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FittedText } from '../../business/posters/pieces/FittedText';
import { MiniProgramCode } from '../../business/posters/pieces/MiniProgramCode';
import { PosterPicture } from '../../business/posters/PosterPicture';
import { screen } from '../../core/native/metrics';
import type { Routes } from '../../core/navigation/navigation';
import { colors } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';

/** The card keeps its proportions on every phone, and so does its picture. */
const unit = screen.width / 375;

/**
 * The parameters of the route may be undefined, hence NonNullable. The ref is a prop like the
 * others, and InviteCode passes it next to the spread parameters.
 */
type Props = NonNullable<Routes['InviteCode']> & { ref: Ref<React.ComponentRef<typeof View>> };

/** Shows who invites to which team, with the code that opens the invitation. */
export const InvitationCard = ({
  userName,
  parentOrgName,
  teamName,
  memberLevelName,
  teamInvitationCodeUrl,
  ref,
}: Props) => (
  <View ref={ref} collapsable={false} style={styles.card}>
    <PosterPicture
      source={require('../../assets/img/cards/invitation.png')}
      style={StyleSheet.absoluteFill}
    />
    <Text style={styles.inviter}>{(userName ?? '') + '邀请你加入'}</Text>
    <View style={styles.team}>
      <FittedText
        text={joined([parentOrgName, teamName], '·')}
        fontSize={27}
        width={296}
        height={50}
        style={styles.teamName}
      />
    </View>
    {!!memberLevelName && (
      <View style={styles.level}>
        <PosterPicture source={require('../../assets/img/cards/ornamentLeft.png')} style={styles.ornament} />
        <Text numberOfLines={1} style={styles.levelName}>
          {memberLevelName}
        </Text>
        <PosterPicture source={require('../../assets/img/cards/ornamentRight.png')} style={styles.ornament} />
      </View>
    )}
    <View style={styles.frame}>
      <PosterPicture
        source={require('../../assets/img/cards/codeFrame.png')}
        style={StyleSheet.absoluteFill}
      />
      <MiniProgramCode url={teamInvitationCodeUrl} size={200 * unit} margin={5 * unit} />
    </View>
    <Text style={styles.hint}>长按识别小程序码</Text>
  </View>
);

/**
 * Spread first in the four text styles. "as const" keeps textAlign a literal, as the style type
 * demands.
 */
const white = { color: colors.surface, textAlign: 'center' } as const;

/**
 * Computed once on loading, so a later change of the screen width has no effect. On a screen 390
 * wide, unit is 1.04 and the card 529.36 high. The team's radius is half its height, which makes
 * the ends round. A text of 296 and two paddings of 20 take 336, just within 90% of 375.
 */
const styles = StyleSheet.create({
  card: {
    width: screen.width,
    height: 509 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  inviter: { ...white, fontSize: 18 * unit, fontWeight: 'bold', letterSpacing: 1 },
  team: {
    height: 52 * unit,
    maxWidth: '90%',
    justifyContent: 'center',
    marginTop: 20 * unit,
    paddingHorizontal: 20 * unit,
    borderRadius: 26 * unit,
    backgroundColor: '#2866D2',
  },
  teamName: { ...white, fontWeight: 'bold' },
  level: { flexDirection: 'row', alignItems: 'center', marginTop: 13 * unit },
  ornament: { width: 80 * unit, height: 10 * unit },
  levelName: {
    ...white,
    minWidth: 90 * unit,
    paddingHorizontal: 6 * unit,
    fontSize: 22 * unit,
    fontWeight: 'bold',
  },
  frame: { width: 250 * unit, height: 240 * unit, alignItems: 'center', marginTop: 30 * unit },
  hint: { ...white, marginTop: 5 * unit, fontSize: 16 * unit },
});
