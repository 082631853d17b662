import { useEffect, useState } from 'react';

import { SEARCH_INPUT_DELAY } from '../constants';

/**
 * A search field, to spread on a `SearchBar`, and the question that the platform is asked: the text
 * without the blanks around it, 500 ms after its last change. An emptied field asks too.
 */
export function useSearch() {
  const [text, setText] = useState('');
  const [question, setQuestion] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setQuestion(text.trim()), SEARCH_INPUT_DELAY);
    return () => clearTimeout(timer);
  }, [text]);
  return {
    question,
    /** The question at hand is not yet that of the text. */
    isWaiting: question !== text.trim(),
    field: { value: text, onChangeText: setText, onClear: () => setText('') },
  };
}
