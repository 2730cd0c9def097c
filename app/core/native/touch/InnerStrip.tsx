/** For what scrolls sideways on a page that can itself be swiped away. */
export { ScrollView as InnerStrip } from '../../theme/ScrollView';
