import type { Asked } from '../core/navigation/openPicker';
import type { Screens } from '../core/navigation/Screens';
import type { EnumItem, PickerSelection } from '../domain/enumItems';
import type { ChoicePath, FieldsOfAny } from '../domain/replies/replies';
import type { MediaLists, PictureRecord, SoundRecord, VideoRecord } from './media/mediaRecords';
import type { SearchChoice, SearchPath } from './pickers/search/searchTypes';
import type { KeywordSearchParams } from './search/UserSearch';

type Query = FieldsOfAny<ChoicePath>;

/** What a keyword search asks for; `type` says what it finds. */
type Search = { url: SearchPath; params?: FieldsOfAny<SearchPath>; type: string };

export type WidgetRoutes = {
  /** Answers the selection, and the chosen entry as the list had it. */
  SelectPicker: Asked<PickerSelection & { item: EnumItem }> & {
    title: string;
    /** A ready list. Without one the entries come from `url`. */
    data?: readonly EnumItem[];
    url?: ChoicePath;
    params?: Query;
    /** Comes back in the answer. With "website" the server lists outlets. */
    type?: string;
    selected?: EnumItem['id'] | null;
    currentIndex?: number;
    /** Says under the list whom to ask when nothing fits. */
    hasRemark?: boolean;
  };
  CheckboxPicker: Asked<{ items: EnumItem[]; type?: string }> & {
    title: string;
    url: ChoicePath;
    params?: Query;
    type?: string;
    selected?: readonly EnumItem['id'][];
  };
  CheckBoxSearchGarden: Asked<{ item: readonly SearchChoice[]; type: string }> &
    Search & { selected?: readonly SearchChoice[] | null };
  RadioSearchGarden: Asked<SearchChoice> &
    Search & {
      title: string;
      /** A text is a mere id, for which no name can be shown. */
      selected?: SearchChoice | string | null;
      /** Placeholder of the text box. */
      typeText?: string;
      /** The field that sends the typed text, or several. */
      keywordType?: 'name' | readonly ('keyword' | 'keyWord')[];
      /** Offers to add a rental company for the house `roomId`. */
      saveRentalCompany?: boolean;
      roomId?: string;
      /** Names the form for which the company is added. */
      record?: string;
    };
  /** Full-screen viewers. `curentIndex` is what is shown first. */
  PhotoLookModal: { fileData: readonly PictureRecord[]; curentIndex: number; isRotate?: boolean };
  LookPhotoModal: {
    imageData: readonly string[];
    curentIndex: number;
    /** The pictures must not stay in the phone's picture cache. */
    isPrivate?: boolean;
    /** A long press offers to save the picture. */
    hasSaveImg?: boolean;
    /** The captions, and what stands above them. */
    appointImageType?: readonly (string | null | undefined)[];
    unitName?: readonly (string | null | undefined)[];
  };
  VideoLookModal: { fileData: readonly VideoRecord[]; curentIndex: number };
  AudioLookModal: { fileData: readonly SoundRecord[]; curentIndex: number };
  previewFileModal: {
    /** The lists in the order in which they are paged through. */
    imageData: MediaLists;
    tabs: readonly { id: string; name: string }[];
    activeTabName: string;
    curentIndex: number;
    hasSaveImg?: boolean;
  };
  PdfWebView: { url: string };
  UserSearch: KeywordSearchParams;
};

export const screens: Screens<WidgetRoutes> = {
  load: {
    SelectPicker: () => require('./pickers/SelectPicker').SelectPicker,
    CheckboxPicker: () => require('./pickers/CheckboxPicker').CheckboxPicker,
    CheckBoxSearchGarden: () => require('./pickers/search/CheckBoxSearchGarden').CheckBoxSearchGarden,
    RadioSearchGarden: () => require('./pickers/search/RadioSearchGarden').RadioSearchGarden,
    PhotoLookModal: () => require('./media/photos/PhotoLookModal').PhotoLookModal,
    LookPhotoModal: () => require('./media/photos/LookPhotoModal').LookPhotoModal,
    VideoLookModal: () => require('./media/player/VideoLookModal').VideoLookModal,
    AudioLookModal: () => require('./media/player/AudioLookModal').AudioLookModal,
    previewFileModal: () => require('./media/preview/PreviewFileModal').PreviewFileModal,
    PdfWebView: () => require('./media/PdfWebView').PdfWebView,
    UserSearch: () => require('./search/UserSearch').UserSearch,
  },
  swipeBack: ['PdfWebView', 'UserSearch'],
  needs: {
    SelectPicker: { event: true, title: false },
    CheckboxPicker: { event: true, url: true, title: false },
    CheckBoxSearchGarden: { event: true, url: true, type: false },
    RadioSearchGarden: { event: true, url: true, title: false, type: false },
    PhotoLookModal: { fileData: true, curentIndex: false },
    LookPhotoModal: { imageData: true, curentIndex: false },
    VideoLookModal: { fileData: true, curentIndex: false },
    AudioLookModal: { fileData: true, curentIndex: false },
    previewFileModal: { imageData: true, tabs: true, activeTabName: false, curentIndex: false },
    PdfWebView: { url: true },
    UserSearch: { key: true, desc: true, onChange: true, onPress: true, renderListItem: true },
  },
};
