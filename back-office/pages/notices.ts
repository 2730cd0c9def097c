import { webPage } from './layout.ts';

/** A notice. The app sends its text, and hears "Y" when the broker likes it or "N" when he no longer does. */
export const noticePage = webPage(
  '通知详情',
  `<main>
    <section>
      <h2 id="title">正在加载…</h2>
      <p id="origin" class="quiet"></p>
      <div id="text"></div>
    </section>
    <button id="like" hidden></button>
  </main>`,
  `
  hear(({ id, title, typedesc, publishTimeDesc, content, hasLike, likeNum }) => {
    if (!id) return;
    find('title').textContent = title;
    find('origin').textContent = [typedesc, publishTimeDesc].filter(Boolean).join('　');
    find('text').replaceChildren(...(content ?? []).map((text) => {
      const paragraph = document.createElement('p');
      paragraph.textContent = text;
      return paragraph;
    }));
    const like = find('like');
    let isLiked = hasLike === 'Y';
    let count = Number(likeNum) || 0;
    const draw = () => {
      like.hidden = false;
      like.textContent = (isLiked ? '已赞 ' : '点赞 ') + count;
    };
    like.onclick = () => {
      isLiked = !isLiked;
      count += isLiked ? 1 : -1;
      draw();
      tell(isLiked ? 'Y' : 'N');
    };
    draw();
  });
`,
);
