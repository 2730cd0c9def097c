import { useRef, useState } from 'react';

import { SearchBox } from './SearchBox';

type Props = {
  placeholder: string;
  /** Called when the search key is pressed, and with "" once he has emptied the box, if a search is in force. */
  onSearch: (words: string) => void;
};

/** The box above a list that shows everything until he presses the search key. */
export function SubmittedSearch({ placeholder, onSearch }: Props) {
  const [text, setText] = useState('');
  const inForce = useRef('');
  function search(words: string) {
    inForce.current = words;
    onSearch(words);
  }
  return (
    <SearchBox
      autoFocus={false}
      placeholder={placeholder}
      maxLength={50}
      value={text}
      onChangeText={(next) => {
        setText(next);
        if (!next && inForce.current) search('');
      }}
      onSubmitEditing={() => search(text.trim())}
    />
  );
}
