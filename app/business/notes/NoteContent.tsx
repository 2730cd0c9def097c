import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { type NotedHouse, noteGroups } from '../../domain/notes/noteSections';
import type { NoteTexts } from '../../domain/notes/roomNotes';
import { FoldToggle } from '../../widgets/buttons/FoldToggle';
import { NoteTabButton } from './NoteTabButton';

/** How many sections of a tab are shown before the broker opens the rest. */
const FOLDED = 2;

type Props = {
  note: NoteTexts;
  house: NotedHouse;
  /** Folds the note up again when the tab changes. */
  foldsWithTab?: boolean;
  /** Shows all sections in a box that scrolls. Otherwise the note can be folded. */
  scrolls?: boolean;
  /** Shown on the right above the title. */
  corner?: ReactNode;
  /** Shown on the right below the sections. */
  end?: ReactNode;
};

/** The texts of a note. One tab has what customers may read, the other what only brokers may. */
export function NoteContent({ note, house, foldsWithTab, scrolls, corner, end }: Props) {
  const { headline, highlights, internal } = noteGroups(house);
  const [tab, setTab] = useState(highlights.title);
  const [isOpen, setIsOpen] = useState(false);

  function turnTo(title: string) {
    setTab(title);
    if (foldsWithTab) setIsOpen(false);
  }

  const { sections } = tab === internal.title ? internal : highlights;
  const shown = sections.slice(0, isOpen || scrolls ? undefined : FOLDED).map(({ field, caption }) => (
    <View key={field} style={styles.section}>
      <Text style={styles.caption}>{caption}</Text>
      <Text style={styles.text}>{note[field]}</Text>
    </View>
  ));

  return (
    <View>
      <View style={styles.head}>
        <View style={styles.line}>
          <Text style={styles.heading}>{headline.title}</Text>
          {corner}
        </View>
        <Text style={styles.title}>{note.noteTitle}</Text>
      </View>
      <View role="tablist" style={styles.tabs}>
        {[highlights, internal].map(({ title }) => (
          <NoteTabButton key={title} label={title} isActive={title === tab} onPress={() => turnTo(title)} />
        ))}
      </View>
      {scrolls ? (
        <ScrollView
          key={tab}
          nestedScrollEnabled
          scrollsToTop={false}
          style={styles.window}
          contentContainerStyle={styles.sections}
        >
          {shown}
        </ScrollView>
      ) : (
        <>
          <View style={styles.sections}>{shown}</View>
          <View>
            <FoldToggle visible={isOpen} onChangeAllow={setIsOpen} />
            <View style={styles.end}>{end}</View>
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 6, paddingHorizontal: space.medium, paddingTop: space.small },
  line: { minHeight: 24, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  title: { fontSize: text.medium, lineHeight: 22, color: colors.text },
  tabs: { flexDirection: 'row', padding: space.medium, paddingBottom: 10 },
  window: { height: 205 },
  sections: { gap: 10, paddingHorizontal: space.medium, paddingBottom: space.small },
  section: { gap: 2 },
  caption: { fontSize: text.normal, lineHeight: 20, color: colors.faint },
  text: { fontSize: text.normal, lineHeight: 20, color: colors.text },
  end: { position: 'absolute', right: space.medium, top: 0, bottom: 0, justifyContent: 'center' },
});
