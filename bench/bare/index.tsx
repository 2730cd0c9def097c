/*
 * Draws four plain pages that the benchmarks compare with the app, one at a time. `Bare` keeps the
 * name of the current page in its state and hands the setter to the window as `show`, through
 * which a benchmark switches pages from outside. Start takes its content from the address, while
 * the detail takes it from `window.detail`, and both send requests before their content is
 * complete.
 */
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { FlatList, Image, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';

import type { Copy } from '../copy';

// The bare page: the same toolkit doing no more than a list, a form and a detail need.
const houses = Array.from({ length: 5000 }, (_, index) => index + 1);
/**
 * The form benchmark waits for the label of number 24, so a change here has to be made there too.
 */
const fields = Array.from({ length: 24 }, (_, index) => index + 1);

/**
 * `FlatList` builds rows in batches around the visible part, not all 5,000 at once.
 */
const List = () => (
  <FlatList
    data={houses}
    keyExtractor={String}
    renderItem={({ item }) => (
      <View style={styles.house}>
        <Image source={require('../../app/assets/img/house/placeholder.png')} style={styles.picture} />
        <View>
          <Text>{`${item}号大厦`}</Text>
          <Text>南山区 · 科技园 · 120㎡</Text>
          <Text>{`${8999 + item}元/月`}</Text>
        </View>
      </View>
    )}
  />
);

/**
 * A `ScrollView` builds all its fields together, so the last label appears with the first.
 */
const Form = () => (
  <ScrollView>
    {fields.map((number) => (
      <Field key={number} label={`第${number}项`} />
    ))}
  </ScrollView>
);

/**
 * Each field holds its own text, so a key press renders one field again and not the whole form.
 * Benchmarks find the input by its `aria-label`.
 */
function Field({ label }: { label: string }) {
  const [text, setText] = useState('');
  return (
    <View style={styles.field}>
      <Text>{label}</Text>
      <TextInput aria-label={label} value={text} onChangeText={setText} style={styles.input} />
    </View>
  );
}

/** Sends the same requests as the app's detail: the record first, then the rest. */
function Detail() {
  // `window.detail` has to be set before this page is shown, or reading its parts throws.
  const { requests, texts, pictures } = window.detail!;
  const [shown, setShown] = useState<string[]>([]);
  useEffect(() => {
    const ask = ({ url, headers }: (typeof requests)[number]) =>
      fetch(url, { headers }).then((answer) => answer.json());
    const load = async () => {
      await ask(requests[0]);
      // Up to this heading, the texts belong to the record. The heading has to be among the texts
      // for the cut to be right.
      setShown(texts.slice(0, texts.indexOf('跟进信息')));
      // The other requests run side by side, and the full texts wait for the slowest of them.
      await Promise.all(requests.slice(1).map(ask));
      setShown(texts);
    };
    void load();
  }, [requests, texts]);
  return <Shown texts={shown} pictures={shown.length ? pictures : []} />;
}

/**
 * Texts can repeat, so the index is the key. The first part of the detail's texts keeps its keys
 * when the rest is added.
 */
const Shown = ({ texts, pictures }: Copy) => (
  <ScrollView>
    {pictures.map(({ uri, ...size }, index) => (
      <Image key={index} source={{ uri }} style={size} />
    ))}
    {texts.map((text, index) => (
      <Text key={index}>{text}</Text>
    ))}
  </ScrollView>
);

/** The texts and pictures of the app's first page, and the request that the app sends before it. */
const first: (Copy & { question: string }) | null = JSON.parse(
  decodeURIComponent(location.hash.slice(1)) || 'null',
);

/**
 * Without content in the address it opens at once. Otherwise it stays empty until the request is
 * answered, as `first` is read once and never changes.
 */
function Start() {
  const [isOpen, setIsOpen] = useState(!first);
  useEffect(() => {
    if (first) void fetch(first.question).then(() => setIsOpen(true));
  }, []);
  if (!isOpen) return null;
  return first ? <Shown {...first} /> : <Text>空白页</Text>;
}

const pages = { start: Start, list: List, form: Form, detail: Detail };

function Bare() {
  const [page, setPage] = useState<keyof typeof pages>('start');
  useEffect(() => {
    // Takes the place of the `show` that the benchmarks install before the page's scripts run.
    Object.assign(window, { show: setPage });
  }, []);
  // Changing the page unmounts the old one, so each opening starts from fresh state.
  const Page = pages[page];
  return <Page />;
}

registerRootComponent(Bare);

const styles = StyleSheet.create({
  house: { flexDirection: 'row', gap: 12, padding: 15 },
  picture: { width: 96, height: 72 },
  field: { height: 50, flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, height: 50, textAlign: 'right' },
});
