/*
 * Builds web pages that calculate in the browser. Each calculator brings its fields, the names of
 * its results and a piece of script as text, which is placed inside the page's own script. On
 * loading and after each input, all fields are read as numbers, with empty or negative ones as 0,
 * and the results are written to the places of the same name. A result that is missing or not
 * finite shows as two dashes.
 */
import { webPage } from './layout.ts';

/**
 * The id is also the name under which the script finds the number in `form`.
 */
type Field = { id: string; label: string; value: number };

const FORM = `<style>
  label { display: flex; align-items: center; justify-content: space-between; padding: 8px 0; }
  input { width: 130px; height: 36px; padding: 0 10px; border: 1px solid #e9ecf3; border-radius: 4px; font: inherit; text-align: right; appearance: textfield; }
  input::-webkit-inner-spin-button { display: none; }
</style>`;

/**
 * A page that calculates its results whenever a field changes. `work` is the body of a function that reads
 * \`form\` and returns texts by the names of the results.
 */
const calculator = (title: string, fields: Field[], results: string[], work: string) =>
  webPage(
    title,
    `${FORM}<main>
    <section>${fields
      .map(
        ({ id, label, value }) =>
          `<label>${label}<input id="${id}" type="number" inputmode="decimal" min="0" value="${value}"></label>`,
      )
      .join('')}</section>
    <section>${results
      .map((name) => `<div class="row"><span>${name}</span><b data-result="${name}"></b></div>`)
      .join('')}</section>
    <p class="quiet">计算结果仅供参考。</p>
  </main>`,
    `
  const show = () => {
    const form = Object.fromEntries([...document.querySelectorAll('input')].map(({ id, value }) => [id, Math.max(Number(value), 0)]));
    const results = ((form) => { ${work} })(form);
    for (const place of document.querySelectorAll('[data-result]')) {
      const result = results[place.dataset.result];
      place.textContent = Number.isFinite(result) ? result.toLocaleString('zh-CN', { maximumFractionDigits: 2 }) : '--';
    }
  };
  addEventListener('input', show);
  show();
`,
  );

/**
 * Equal monthly payments. The defaults give a loan of 1,000,000 over 120 months at 0.0035 a month,
 * so about 10,220 each month and about 226,000 of interest. A rate of 0 would divide 0 by 0 in
 * that formula, so the loan is then simply split over the months. With 0 years no result is
 * finite, and dashes appear.
 */
export const mortgagePage = calculator(
  '房贷计算器',
  [
    { id: 'loan', label: '贷款总额（万元）', value: 100 },
    { id: 'years', label: '贷款年限（年）', value: 10 },
    { id: 'rate', label: '年利率（%）', value: 4.2 },
  ],
  ['每月还款（元）', '支付利息（元）', '还款总额（元）'],
  `
    const loan = form.loan * 10000, months = form.years * 12, rate = form.rate / 1200;
    const monthly = rate ? (loan * rate) / (1 - (1 + rate) ** -months) : loan / months;
    return { '每月还款（元）': monthly, '支付利息（元）': monthly * months - loan, '还款总额（元）': monthly * months };
  `,
);

/**
 * The defaults give a price of 5,000,000 and a gain of 1,200,000, so 150,000, 63,600 and 240,000,
 * together 453,600. A sale at a loss counts as a gain of 0 and leaves only the first amount. The
 * keys returned must match the names of the results exactly.
 */
export const taxPage = calculator(
  '深圳税费计算',
  [
    { id: 'price', label: '成交价（万元）', value: 500 },
    { id: 'bought', label: '购入价（万元）', value: 380 },
  ],
  ['契税（元）', '增值税及附加（元）', '个人所得税（元）', '税费合计（元）'],
  `
    const price = form.price * 10000, gain = Math.max(price - form.bought * 10000, 0);
    const deed = price * 0.03, added = gain * 0.053, income = gain * 0.2;
    return { '契税（元）': deed, '增值税及附加（元）': added, '个人所得税（元）': income, '税费合计（元）': deed + added + income };
  `,
);
