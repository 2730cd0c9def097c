/*
 * Offers every sample twice, once for sharing and once for copying its text, by building one set
 * of buttons per action from the same record.
 */
import { openCopy } from '../../business/sharing/openCopy';
import { openShare } from '../../business/sharing/openShare';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';
import { samples } from './sampleShared';

/**
 * Keeps the sample names as button names and swaps each value for a function that opens it. `void`
 * drops the promise, so the button doesn't wait for it.
 */
const opening = (open: (shared: (typeof samples)[string]) => Promise<void>) =>
  Object.fromEntries(Object.entries(samples).map(([name, shared]) => [name, () => void open(shared)]));

/** The ways to share, with content that is hard to draw. */
export const SharingSamples = ({ title }: SamplesProps) => (
  <Samples title={title}>
    <Sample name="分享">
      <Openers of={opening(openShare)} />
    </Sample>
    <Sample name="复制文案">
      <Openers of={opening(openCopy)} />
    </Sample>
  </Samples>
);
