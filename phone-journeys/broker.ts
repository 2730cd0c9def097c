import { eyesOn, wordsOf } from './eyes.ts';
import { fingersOn } from './fingers.ts';
import type { Handset } from './handset/Handset.ts';
import { canScroll, isInput } from './handset/View.ts';
import type { PracticeOffice } from './office.ts';
import { middleOf, type Sight } from './sights.ts';
import { easilyMissed } from './thumbs.ts';

/** A whole text, or what it matches. */
type Words = string | RegExp;

/** How long he waits at most until nothing moves any more, in ms. Some pages never come to rest. */
const PATIENCE = 20_000;
/** How long he looks for something. Others may be using the machine, too. */
const LOOK = 30_000;
/** How soon a thumb that is on its way meets what has just been drawn, in ms. */
const GLANCE = 20;
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** What a page says in place of what it is for. The name of a missing parameter follows. */
const useless =
  /^(缺少打开页面所需的信息|很不幸，您探索了一个未知领域|当前网络异常|加载已中断|您没有权限|权限不足)/;

const says = (words: Words, { view }: Pick<Sight, 'view'>) =>
  wordsOf(view).some((one) => (words instanceof RegExp ? words.test(one) : one.trim() === words));

/** A broker with an Android phone or an iPhone in his hand. */
export class Broker {
  readonly handset: Handset;
  readonly office: PracticeOffice;
  readonly eyes: ReturnType<typeof eyesOn>;
  private readonly fingers: ReturnType<typeof fingersOn>;

  constructor(handset: Handset, office: PracticeOffice) {
    this.handset = handset;
    this.office = office;
    this.eyes = eyesOn(handset);
    this.fingers = fingersOn(handset);
  }

  async signsIn(phone = '13800000001', password = 'Velmora1', lands: Words = '客户管理') {
    await this.taps('同意');
    await this.signsInAgain(phone, password, lands);
  }

  /** After the end of a session. */
  async signsInAgain(phone = '13800000001', password = 'Velmora1', lands: Words = '客户管理') {
    await this.types('请输入手机号', phone);
    await this.types('请输入密码', password);
    await this.taps(/我已阅读并同意/);
    await this.taps('登录');
    await this.sees(lands);
  }

  /** Waits until all answers have come and nothing moves any more. */
  async waits() {
    for (const end = Date.now() + PATIENCE; Date.now() < end;) {
      await pause(10);
      if (this.handset.isQuiet()) return;
    }
  }

  /** Taps what says this, once it can be seen. Lists move until they show it. */
  async taps(words: Words) {
    if (!this.finds(words, () => true)) await this.sees(words);
    if (this.isOffered(words)) this.handset.sheet!.choose(String(words));
    else await this.fingers.press(await this.brings(words));
    await this.waits();
  }

  /** Whether an iPhone's own sheet has it. That opens only after the last window has gone. */
  private isOffered(words: Words) {
    return !!this.handset.sheet?.options.includes(String(words));
  }

  /** Touches the dimmed app at the left of a dialog. */
  async tapsBesideDialog() {
    const dimmed = this.eyes.front().findLast(({ view }) => view.props.testID === 'backdrop');
    if (!dimmed) throw new Error('No dialog is open.');
    const { visible } = dimmed;
    await this.fingers.press({ ...dimmed, visible: { ...visible, right: visible.left + 20 } });
    await this.waits();
  }

  /** Taps one thing, and then where he sees or has seen the `next`, just when a `sign` of something else comes or goes. */
  async tapsAhead(words: Words, next: Words, sign: Words) {
    const { handset } = this;
    const hasSign = (views = handset.views): boolean =>
      views.some((view) => says(sign, { view }) || hasSign(view.children));
    const first = await this.brings(words);
    const seen = this.finds(next);
    const before = hasSign();
    const changed = new Promise<() => void>((goOn) => {
      handset.onDraw = () => {
        if (hasSign() === before) return;
        handset.onDraw = () => {};
        goOn(handset.stopTime());
      };
    });
    await this.fingers.press(first);
    const goOn = await changed;
    await pause(GLANCE);
    await this.fingers.pressAtOnce(middleOf((this.finds(next) ?? seen)!.visible));
    goOn();
    await this.waits();
  }

  async tapsTwice(words: Words) {
    await this.fingers.pressTwice(await this.brings(words));
    await this.waits();
  }

  /** Taps a text box, and leaves the keyboard open. The text takes the place of what stood there. */
  async types(box: Words, text: string) {
    await this.taps(box);
    this.handset.keyboard.type(text);
    await this.waits();
  }

  /** Taps a text box, and goes on where its cursor stands. */
  async adds(box: Words, signs: string) {
    await this.taps(box);
    this.handset.keyboard.press(signs);
    await this.waits();
  }

  /**
   * An iPhone leaves a sign of its own where he has spoken. The keyboard may find better words once he leaves the box:
   * the `meant` ones.
   */
  async dictates(box: Words, text: string, meant?: string) {
    const heard = this.handset.system === 'ios' ? `${text}\ufffc` : text;
    await this.writes(box, [heard], heard);
    if (meant) this.handset.keyboard.correctLater(meant);
  }

  /**
   * Writes a Chinese word as keyboards do: first its letters stand in the box, then its characters, unless he leaves it
   * at the letters.
   */
  async writes(box: Words, letters: readonly string[], word?: string) {
    await this.taps(box);
    for (const begun of letters) {
      this.handset.keyboard.type(begun, true);
      await this.waits();
    }
    if (word) this.handset.keyboard.type(word);
    await this.waits();
  }

  /** Puts the focus in the first text box. */
  async opensKeyboard() {
    const box = this.eyes.front().find((sight) => isInput(sight.view) && this.eyes.isVisible(sight));
    if (!box) throw new Error('No text box can be seen.');
    await this.fingers.press(box);
    await this.waits();
  }

  /**
   * Android asks for the day, and then for the time. On an iPhone he turns the wheels for both, and confirms while they
   * still turn.
   */
  async picksTime(row: Words, date: Date) {
    this.handset.date = date;
    await this.taps(row);
    if (this.handset.system === 'android') return;
    await this.turnsWheels(date);
    await this.taps('确认');
    await this.seesNoMore('确认');
  }

  /** Turns an iPhone's wheels for the day and for the time, and lets go of them. */
  async turnsWheels(date: Date) {
    const wheels = this.findsWheels();
    const { left, right } = wheels.visible;
    for (const edge of [{ right: left + 100 }, { left: right - 100 }])
      await this.fingers.press({ ...wheels, visible: { ...wheels.visible, ...edge } });
    const onlyDay = new Date(date).setHours(0, 0);
    this.handset.dateWheels.turn(wheels.view, [new Date(onlyDay), date]);
  }

  readsWheels() {
    return this.handset.dateWheels.shownBy(this.findsWheels().view);
  }

  private findsWheels() {
    const wheels = this.eyes.front().find(({ view }) => view.name === 'RNDateTimePicker');
    if (!wheels) throw new Error('No wheels for dates can be seen.');
    return wheels;
  }

  async closesKeyboard() {
    this.handset.keyboard.blur();
    await this.waits();
  }

  async sees(words: Words) {
    for (const end = Date.now() + LOOK; !this.finds(words) && !this.isOffered(words); await pause(20))
      if (Date.now() > end)
        throw new Error(`He does not see ${words}, but:\n${this.eyes.texts().join('\n')}`);
  }

  async seesNoMore(words: Words) {
    for (const end = Date.now() + LOOK; this.finds(words); await pause(20))
      if (Date.now() > end) throw new Error(`He still sees ${words}.`);
  }

  /** Errors, warnings, and whatever makes a screen useless. */
  seesNoFaults() {
    const faults = this.handset.faults.splice(0);
    const texts = this.eyes.texts();
    const reason = texts.findIndex((text) => useless.test(text));
    if (reason >= 0) faults.push(`a page that shows nothing: ${texts.slice(reason, reason + 2).join(' ')}`);
    if (this.eyes.isBlank()) faults.push('a blank screen');
    if (this.eyes.front().some(({ view }) => this.handset.wheels.isStuck(view)))
      faults.push('a wheel above a list turns for ever');
    faults.push(...this.eyes.strays().map((text) => `“${text}” reaches over the edge`));
    faults.push(...this.eyes.startless().map((text) => `“${text}” shows only its end`));
    faults.push(...this.eyes.nameless().map((text) => `“${text}” names no font, and may lose its end`));
    faults.push(...this.eyes.deaf().map((text) => `no finger reaches the list, box or video of “${text}”`));
    faults.push(...easilyMissed(this.eyes.front()));
    if (faults.length) throw new Error([...new Set(faults)].join('\n'));
  }

  /** Moves a finger from what says this. */
  async swipes(words: Words, right: number, down = 0) {
    await this.fingers.swipe(await this.brings(words), right, down);
    await this.waits();
  }

  /** Swipes an iPhone's page away, at the height of what says this. */
  async swipesBack(words: Words) {
    await this.fingers.swipeBack(await this.brings(words));
    await this.waits();
  }

  /** Moves two fingers apart on what says this, or together. The first one may have slid to the right alone. */
  async pinches(words: Words, by: number, slid = 0) {
    await this.fingers.pinch(await this.brings(words), by, slid);
    await this.waits();
  }

  /** Swipes again from where the last swipe has begun, as soon as he has lifted the finger. */
  async swipesOn(right: number, down = 0) {
    await this.fingers.swipeOn(right, down);
    await this.waits();
  }

  /** Stops the list, which still rolls, with a finger beside what says this, and taps that at once. */
  async stopsAndTaps(words: Words) {
    await this.fingers.stopAndPress(await this.brings(words));
    await this.waits();
  }

  /** Holds what says this until it can be dragged, and moves it. */
  async drags(words: Words, right: number, down: number) {
    await this.fingers.swipe(await this.brings(words), right, down, true);
    await this.waits();
  }

  async scrolls(down: number, right = 0) {
    await this.fingers.drag(this.fingers.listThere(!!right), down, right);
    await this.waits();
  }

  async opens(route: string, params?: object) {
    this.handset.open(route, params);
    await this.waits();
  }

  /** Folds or unfolds his phone, or splits its screen. */
  async resizes(width: number, height: number) {
    this.handset.resize({ width, height });
    await this.waits();
  }

  async pressesBackKey() {
    this.handset.pressBackKey();
    await this.waits();
  }

  /** The last one is the nearest. */
  finds(words: Words, fits = this.eyes.isVisible) {
    return this.eyes.front().findLast((sight) => says(words, sight) && fits(sight));
  }

  /** Moves the lists around it until it can be seen. */
  private async brings(words: Words) {
    const isThere = () => true;
    for (let tries = 0; tries < 4; tries++) {
      if (!this.finds(words, isThere)) await this.sees(words);
      const seen = this.finds(words, this.eyes.isReachable) ?? this.finds(words);
      if (seen) return seen;
      const sight = this.finds(words, isThere)!;
      const list = this.eyes.front().find(({ view }) => view === sight.path.findLast(canScroll));
      if (!list) break;
      const [from, to] = [middleOf(list.visible), middleOf(sight.box)];
      const isAcross = this.eyes.isAcross(list.view);
      await this.fingers.drag(list.view, isAcross ? 0 : to.y - from.y, isAcross ? to.x - from.x : 0);
      await this.waits();
    }
    throw new Error(`${words} lies outside of the window, and no list brings it in.`);
  }
}
