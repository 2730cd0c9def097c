import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { system } from '../../../core/native/metrics';
import type { ImageProps } from '../../../core/theme/Image';
import { colors } from '../../../core/theme/theme';
import { Pager } from '../Pager';
import { ViewerBar } from '../ViewerBar';
import { ZoomPicture } from './ZoomPicture';

type Props = Pick<ImageProps, 'cachePolicy'> & {
  urls: readonly string[];
  index: number;
  onIndexChange: (index: number) => void;
  /** Shown instead of the page number. */
  title?: string;
  /** Buttons for the picture in front, to the right of the title. */
  right?: ReactNode;
  /** Captions or a button below the picture. */
  footer?: ReactNode;
  /** Drawn over each picture, and moves with its page. */
  drawMarks?: (page: number) => ReactNode;
  /** No turning while something else lies over the pictures. */
  isLocked?: boolean;
  /** Turns the picture in front upside down. */
  isUpsideDown?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  children?: ReactNode;
};

/** A full-screen viewer: pictures on black, to page through and to zoom. */
export function ZoomViewer({ urls, index, onIndexChange, isUpsideDown = false, ...props }: Props) {
  const pageNumber = urls.length > 1 ? `${index + 1}/${urls.length}` : '';
  const { title = pageNumber, right, footer, drawMarks, isLocked, children, ...picture } = props;
  const [zoomed, setZoomed] = useState<number>();
  // It is whole again when he comes back to it.
  if (zoomed !== undefined && zoomed !== index) setZoomed(undefined);

  function turn(step: 1 | -1) {
    if (index + step in urls) onIndexChange(index + step);
  }

  return (
    <View style={styles.screen}>
      <Pager
        count={urls.length}
        index={index}
        onIndexChange={onIndexChange}
        isLocked={isLocked || zoomed === index}
        isAlone
        style={styles.pages}
        draw={(page) => (
          <>
            <ZoomPicture
              {...picture}
              url={urls[page]}
              name={`图片${page + 1}`}
              isUpsideDown={isUpsideDown && page === index}
              isZoomed={zoomed === page}
              onZoom={(isZoomed) => setZoomed(isZoomed ? page : undefined)}
              onPullOver={turn}
            />
            {drawMarks?.(page)}
          </>
        )}
      />
      <ViewerBar title={title} right={right} />
      {!!footer && <View style={styles.footer}>{footer}</View>}
      {children}
    </View>
  );
}

/** Keeps white texts readable where an enlarged picture lies behind them. */
export const captionShadow = {
  textShadowColor: '#000',
  textShadowOffset: { width: 1, height: 1 },
  textShadowRadius: 1,
};

/** A line or a button under a picture. */
export const Caption = ({ children }: { children?: ReactNode }) => (
  <Text style={styles.caption}>{children}</Text>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  pages: { flex: 1 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: system.isIphoneX ? 60 : 50,
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'box-none',
  },
  caption: { ...captionShadow, fontSize: 16, color: colors.surface },
});
