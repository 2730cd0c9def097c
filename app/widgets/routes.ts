import type { EnumItem } from '../domain/enumItems';
import type { SearchChoice } from './pickers/searchTypes';

/** Pickers answer on `event`; `openPicker` gives each a name of its own. */
type Asked = { event: string };
type Query = Record<string, unknown>;

/** What a keyword search asks for; `type` says what it finds. */
type Search = Asked & { url: string; params?: Query; type: string };

export type WidgetRoutes = {
  SelectPicker: Asked & {
    title: string;
    /** A ready list. Without one the entries come from `url`. */
    data?: readonly EnumItem[];
    url?: string;
    params?: Query;
    /** Comes back in the answer. With "website" the server lists outlets. */
    type?: string;
    selected?: EnumItem['id'] | null;
    currentIndex?: number;
    /** Says under the list whom to ask when nothing fits. */
    hasRemark?: boolean;
  };
  CheckboxPicker: Asked & {
    title: string;
    url: string;
    params?: Query;
    type?: string;
    selected?: readonly EnumItem['id'][];
  };
  CheckBoxSearchGarden: Search & { selected?: SearchChoice[] | null };
  RadioSearchGarden: Search & {
    title: string;
    /** A bare id is nothing to show. */
    selected?: SearchChoice | string | null;
    /** Placeholder of the text box. */
    typeText?: string;
    /** The typed text goes out under this name. */
    keywordType?: 'keyword' | 'name';
    /** Offers to add a rental company for the house `roomId`. */
    saveRentalCompany?: boolean;
    roomId?: string;
  };
  /** Every shared widget in all its states. */
  Gallery: undefined;
  FilterGallery: undefined;
};

export const widgetScreens = {
  Gallery: () => require('./Gallery').Gallery,
  FilterGallery: () => require('./filters/FilterGallery').FilterGallery,
  SelectPicker: () => require('./pickers/SelectPicker').SelectPicker,
  CheckboxPicker: () => require('./pickers/CheckboxPicker').CheckboxPicker,
  CheckBoxSearchGarden: () => require('./pickers/CheckBoxSearchGarden').CheckBoxSearchGarden,
  RadioSearchGarden: () => require('./pickers/RadioSearchGarden').RadioSearchGarden,
};
