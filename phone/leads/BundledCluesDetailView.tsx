import { PackageList } from './PackageList';

/** One package with all its leads; `detailData` is its id. */
export const BundledCluesDetailView = ({ detailData }: { detailData: string }) => (
  <PackageList id={detailData} />
);
