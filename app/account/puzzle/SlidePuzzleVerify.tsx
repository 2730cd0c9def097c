/*
 * Draws a picture with a hole and a bar whose handle moves the missing piece. One animated value,
 * `offset`, places the piece and the handle and sets the width of the track, so the three stay
 * together. The status runs from READY through MOVING to VERIFY_PASS or VERIFY_FAIL; a failure
 * slides everything back and ends in READY, while a pass is final until the component is mounted
 * anew.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, Image, StyleSheet, Text, View } from 'react-native';

import { isWeb } from '../../core/native/platform';
import { IconFont } from '../../core/theme/IconFont';
import { text } from '../../core/theme/theme';

export const PUZZLE_WIDTH = 300;
const PUZZLE_HEIGHT = 150;
const PIECE_WIDTH = 50;
const BAR_HEIGHT = 40;
/** Distance of the hole in the pictures. */
export const pieceOffsetX = 178;
/**
 * Counts to both sides: with the hole at 178, a drag of 173 to 183 passes and one of 172 or 184
 * fails.
 */
export const allowableOffsetError = 5;

/**
 * The keys are also the possible values of `slideStatus`, so a new status needs its colours here.
 */
const looks = {
  READY: { fill: 'white', border: '#e4e7eb', track: '#e4e7eb' },
  MOVING: { fill: '#1991fa', border: '#1991fa', track: '#d1e9fe' },
  VERIFY_PASS: { fill: '#52ccba', border: '#52ccba', track: '#d2f4ef' },
  VERIFY_FAIL: { fill: '#f57a7a', border: '#f57a7a', track: '#fce1e1' },
};

type Props = { onVerifyPassed?: () => void; onVerifyFailed?: () => void };

/** A test for humans: drag the missing piece into the picture. */
export function SlidePuzzleVerify({ onVerifyPassed, onVerifyFailed }: Props) {
  const [slideStatus, setSlideStatus] = useState<keyof typeof looks>('READY');
  // An animated value follows the finger without drawing the component again.
  const [offset] = useState(() => new Animated.Value(0));
  // A ref, because the start of the drag is needed by later events but changes nothing on the
  // screen.
  const startX = useRef(0);
  // Stopping the animation on unmount ends it with `finished` false, so `slideBack` sets no status
  // afterwards.
  useEffect(() => () => offset.stopAnimation(), [offset]);

  // How far the finger has gone sideways since `start`: from 60 to 240 gives 180. It may be
  // negative or go beyond the bar.
  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - startX.current;
  // The handle can be taken only at rest. During the way back `offset` is not yet 0, and a drag
  // begun there would make the handle jump, as distances count from 0.
  const isTakeable = () => slideStatus === 'READY';

  function start({ nativeEvent }: GestureResponderEvent) {
    startX.current = nativeEvent.pageX;
    setSlideStatus('MOVING');
    // Keeps a dialog on Android from scrolling, which would take the handle away from the finger.
    return true;
  }

  // Also runs when the system takes the touch away, so a drag cannot stay in MOVING.
  function release(event: GestureResponderEvent) {
    // Judges the raw distance, not the clamped one. The passing range lies wholly within the 0 to
    // 250 that the handle can travel, so both give the same result.
    const hasPassed = Math.abs(distance(event) - pieceOffsetX) <= allowableOffsetError;
    setSlideStatus(hasPassed ? 'VERIFY_PASS' : 'VERIFY_FAIL');
    if (hasPassed) onVerifyPassed?.();
    else {
      onVerifyFailed?.();
      slideBack();
    }
  }

  // Waits half a second so that the failure can be seen, then takes another half to return; a new
  // try is possible after about one second. The native driver must stay off, because `offset` also
  // sets the track's `width`, which that driver cannot animate.
  const slideBack = () =>
    Animated.timing(offset, {
      toValue: 0,
      duration: 500,
      delay: 500,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setSlideStatus('READY'));

  const { fill, border, track } = looks[slideStatus];
  const shifted = { transform: [{ translateX: offset }] };
  return (
    <View style={styles.puzzle}>
      <View style={styles.picture}>
        <Image source={require('../../assets/img/account/puzzle.png')} style={styles.whole} />
        <Animated.Image
          source={require('../../assets/img/account/puzzlePiece.png')}
          style={[styles.piece, shifted]}
        />
      </View>
      <View style={styles.bar}>
        {slideStatus === 'READY' && <Text style={styles.tips}>向右拖动滑块填充拼图</Text>}
        <Animated.View
          style={[styles.track, { width: offset, borderColor: border, backgroundColor: track }]}
        />
        <Animated.View
          role="slider"
          accessibilityLabel="滑块"
          onStartShouldSetResponderCapture={isTakeable}
          onMoveShouldSetResponderCapture={isTakeable}
          onResponderTerminationRequest={() => false}
          onResponderGrant={start}
          onResponderMove={(event) => offset.setValue(clamped(distance(event)))}
          onResponderRelease={release}
          onResponderTerminate={release}
          style={[
            styles.handle,
            isWeb && styles.handleOnWeb,
            shifted,
            { borderColor: border, backgroundColor: fill },
          ]}
        >
          <IconFont name="jiantou" size={18} color="#333" />
        </Animated.View>
      </View>
    </View>
  );
}

/**
 * Keeps the handle inside the bar, whose last position is 300 - 50 = 250: -20 becomes 0 and 400
 * becomes 250.
 */
const clamped = (distance: number) => Math.min(Math.max(distance, 0), PUZZLE_WIDTH - PIECE_WIDTH);

const styles = StyleSheet.create({
  puzzle: { width: PUZZLE_WIDTH, gap: 10 },
  picture: {
    height: PUZZLE_HEIGHT,
    borderRadius: 4,
    backgroundColor: 'ghostwhite',
    boxShadow: '0 2px 8px rgba(27, 35, 51, 0.18)',
  },
  whole: { width: PUZZLE_WIDTH, height: PUZZLE_HEIGHT, borderRadius: 4 },
  piece: { position: 'absolute', left: 0, width: PIECE_WIDTH, height: PUZZLE_HEIGHT },
  bar: {
    height: BAR_HEIGHT,
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#CFD1D5',
    borderRadius: 2,
    backgroundColor: 'white',
  },
  tips: { marginLeft: '30%', fontSize: text.medium, color: '#333', userSelect: 'none' },
  track: { position: 'absolute', left: 0, height: '100%', borderWidth: 1, borderRightWidth: 0 },
  handle: {
    position: 'absolute',
    left: 0,
    width: PIECE_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
  },
  // Keeps the browser from scrolling the page.
  handleOnWeb: { touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object,
});
