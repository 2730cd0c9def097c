import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';
import { Page } from '../Page';

type Props = PropsWithChildren<{
  route: { name: string; params?: object };
  /** The names of the parameters without which the screen can't open; undefined if it needs none. */
  needs?: readonly string[];
}>;

/** Shows a screen only if it got the parameters that it needs. An old notification may lack some. */
export function NeededParameters({ route: { name, params }, needs, children }: Props) {
  const navigation = useNavigation();
  const given = new Map<string, unknown>(Object.entries(params ?? {}));
  const missing = needs?.filter((need) => (given.get(need) ?? '') === '') ?? [];
  if (!missing.length && (params || !needs)) return children;

  return (
    <Page>
      <View style={styles.view}>
        <Image source={require('../../../assets/img/statusView/requestFailed.png')} style={styles.picture} />
        <Text style={styles.text}>缺少打开页面所需的信息，请返回后重新进入</Text>
        <Text style={styles.names}>{[name, ...missing].join(' · ')}</Text>
        <ThemedButton type="highlight" radius onPress={() => navigation.goBack()}>
          返回
        </ThemedButton>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.medium, padding: space.large },
  picture: { width: 120, height: 120 },
  text: { fontSize: text.normal, lineHeight: 20, textAlign: 'center', color: colors.text },
  names: { marginBottom: space.small, fontSize: text.small, textAlign: 'center', color: colors.faint },
});
