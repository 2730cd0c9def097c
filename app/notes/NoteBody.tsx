/*
 * Joins the texts of a note with the sections that its house calls for, and draws them as titled
 * groups in one scroll view. The house decides which groups and sections exist, and the note
 * decides which of them have something to show. Nothing is loaded or kept here, so both have to be
 * there before the first render.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../core/theme/ScrollView';
import { colors, space, text } from '../core/theme/theme';
import { type NotedHouse, noteGroups } from '../domain/notes/noteSections';
import type { NoteTexts } from '../domain/notes/roomNotes';

type Props = {
  note: NoteTexts;
  house: NotedHouse;
  /** Shown above the texts. */
  author?: ReactNode;
};

/** A whole note. Empty sections are left out. */
export function NoteBody({ note, house, author }: Props) {
  // An absent text and an empty one both drop their section, while blanks keep it. A group that
  // loses all its sections stays in this list and is skipped below by `length > 0`, which gives
  // false. A bare 0 would be drawn as text outside a Text element, which React Native refuses.
  const written = Object.values(noteGroups(house)).map(({ title, sections }) => ({
    title,
    sections: sections.filter(({ field }) => note[field]),
  }));
  return (
    <ScrollView contentContainerStyle={styles.body}>
      {author}
      {written.map(
        ({ title, sections }) =>
          sections.length > 0 && (
            <View key={title} style={styles.group}>
              <Text role="heading" style={styles.heading}>
                {title}
              </Text>
              {sections.map(({ field, label, caption }) => (
                <View key={field}>
                  {label !== title && <Text style={styles.caption}>{caption}</Text>}
                  <Text style={styles.text}>{note[field]}</Text>
                </View>
              ))}
            </View>
          ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.large, paddingVertical: space.medium },
  group: { gap: 10, paddingHorizontal: space.medium },
  heading: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  caption: { fontSize: text.normal, lineHeight: 22, color: colors.faint },
  text: { fontSize: text.medium, lineHeight: 22, color: colors.text },
});
