/*
 * Fills the place of the pictures when a house has none. maySurvey decides from the house case
 * whether the upload button is offered, and the button runs openSurvey through useWork, so the
 * server is asked about the role before the form opens.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../../core/theme/theme';
import { useWork } from '../../core/useWork';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { openSurvey } from './footer/footerActs';
import { maySurvey } from './footer/footerRules';
import { useHouseCase } from './useHouseCase';

/** Shown if a house has no pictures, with a button for brokers who may take some. */
export function NoPictures({ house }: { house: RoomRecord }) {
  // The footer takes its case from the same hook, so both judge the broker by the same facts.
  const { houseCase } = useHouseCase(house);
  const work = useWork();
  return (
    <View style={styles.box}>
      <Text style={styles.text}>暂无图片</Text>
      {maySurvey(houseCase) && (
        <ThemedButton
          type="view"
          style={styles.button}
          onPress={() => work((here) => openSurvey(houseCase, 'add', here))}
        >
          <Text style={styles.label}>上传实勘</Text>
        </ThemedButton>
      )}
    </View>
  );
}

/**
 * The height of 278 is also the one that HouseMedia gives to NextFrame for the strip. They should
 * stay equal, or the page below would shift.
 */
const styles = StyleSheet.create({
  box: { height: 278, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ECEFF5' },
  text: { fontSize: text.medium, color: colors.faint },
  button: {
    position: 'absolute',
    bottom: 50,
    width: 100,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.muted,
    borderRadius: 4,
  },
  label: { fontSize: text.normal, color: colors.text },
});
