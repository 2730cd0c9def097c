import { Text, View } from 'react-native';

import { BrokerPhoto } from '../pieces/BrokerPhoto';
import { FittedText } from '../pieces/FittedText';
import { MiniProgramCode } from '../pieces/MiniProgramCode';
import { points, posterStyles } from '../pieces/posterStyles';
import type { PosterContent } from '../PosterContent';

type Props = {
  content: PosterContent;
  /** The colour of the text that asks to scan the code */
  color?: string;
};

/** The room that the narrowest design leaves between photo and code. */
const NAME_WIDTH = 150;

/** The broker's name and hotline, and the code that opens the mini-program. */
export const BrokerStrip = ({ content, color = '#376DEA' }: Props) => (
  <View style={styles.strip}>
    <View style={styles.left}>
      <View style={styles.broker}>
        <BrokerPhoto url={content.userImg} size={points(48)} />
        <View style={styles.who}>
          <FittedText
            text={content.userName}
            fontSize={18}
            width={NAME_WIDTH}
            height={38}
            style={styles.name}
          />
          {!!content.onlineNumber && <Text style={styles.number}>{content.onlineNumber}</Text>}
        </View>
      </View>
      {content.ewmImg !== '' && (
        <Text numberOfLines={1} style={[styles.caption, { color }]}>
          长按识别图中二维码-查看{content.subject}详情
        </Text>
      )}
    </View>
    <MiniProgramCode url={content.ewmImg} size={points(66)} />
  </View>
);

const styles = posterStyles({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  left: { flex: 1, gap: 9 },
  broker: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  who: { flex: 1, gap: 3 },
  name: { fontWeight: 'bold', color: '#333' },
  number: { fontSize: 14, fontWeight: '500', color: '#666' },
  caption: { fontSize: 11, fontWeight: '500' },
});
