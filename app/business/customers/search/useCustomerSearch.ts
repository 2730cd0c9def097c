import { useEffect, useState } from 'react';

import { useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { debounce } from '../../../core/time/timers';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { CustomerListQuery } from '../../../domain/customers/customerQueries';
import { searchedPhone } from '../../../domain/persons/phoneNumbers';
import { usePages } from '../../../widgets/lists/usePages';

/**
 * Searches all customers by name, number or wanted place while the broker types.
 * With `fields`, which filter the search, it lists customers even before he types.
 */
export function useCustomerSearch(fields?: CustomerListQuery) {
  const isRelating = !!fields;
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const customers = usePages({
    path: APIS.pageOrderKiv,
    fields: { ...fields, keyword, pageSize: 20 },
    enabled: isRelating || !!keyword,
  });
  useAppEvent('customerListRefresh', customers.reload);

  function search(words: string) {
    setKeyword(words);
    if (!words || isRelating) return;
    sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'VIEW_CUSTOMER', 'SEARCH', { 搜索内容: words });
  }
  const [searchSoon] = useState(() => debounce(500, search));
  useEffect(() => searchSoon.cancel, [searchSoon]);
  function searchNow(words: string) {
    searchSoon.cancel();
    search(words);
  }

  // A copied number is searched in the form in which customers' numbers are stored.
  const typed = searchedPhone(text);
  return {
    customers,
    /** The rows are still the results of an earlier text. */
    isWaiting: !!typed && typed !== keyword,
    isIdle: !isRelating && !keyword,
    box: {
      placeholder: '请输入客户姓名，手机号或意向区域',
      maxLength: 50,
      value: text,
      onChangeText(next: string) {
        setText(next);
        // While the broker replaces the text, the old results stay on the screen.
        const words = searchedPhone(next);
        if (words || isRelating) searchSoon(words);
      },
      onClear: () => searchNow(''),
      onSubmitEditing: () => (typed || isRelating) && searchNow(typed),
    },
  };
}
