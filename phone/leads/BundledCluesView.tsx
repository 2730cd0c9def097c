import { PackageList } from './PackageList';

/** The packages that the broker has bought, each with its latest leads. */
export const BundledCluesView = () => <PackageList most={3} />;
