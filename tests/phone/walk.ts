import { launch } from './device';
import { goBack } from './device/modules';
import { refused } from './device/screen';
import { crashes, pass, reports } from './device/time';
import { type Control, controls, texts, titleOfScreen, touch, typeInto } from './person';

/** Lead out of the app, or back to where the walk comes from. */
const AVOIDED = /^(Back|Close|Cancel|Work)$|log out|delete account|switch workplace/i;
const LEAVES = /^(Discard|Bỏ|Agree|Đồng ý|OK)$/;
const LEAVES_PAGE = /^(Back|Close|Cancel|No|Quay lại|Đóng|Hủy|Không)$/;
const SPOILT = /Invalid Date|NaN|undefined|\[object/;
const DEPTH = 7;
/** Some controls lead to more than one walk can try. */
const TRIES = 12;

const tries = new Map<string, number>();
const screens = new Set<string>();
const problems = new Set<string>();
let steps = 0;

/** Whatever went wrong since the last step. */
function note(path: string) {
  const spoilt = texts().filter(text => SPOILT.test(text));
  for (const problem of [...crashes.splice(0), ...reports.splice(0), ...refused, ...spoilt])
    if (!problems.has(problem)) {
      problems.add(problem);
      print(`✗ ${path}\n${problem}`);
    }
  refused.clear();
}

/** What is in the way is answered: nothing that was entered on the walk has to be kept. */
async function leave() {
  const all = controls();
  const answer =
    all.find(({ name }) => LEAVES.test(name)) ??
    all.find(({ role, name }) => role === 'tab' && name === 'Work') ??
    (PLATFORM === 'ios' ? all.find(({ name }) => LEAVES_PAGE.test(name)) : undefined);
  if (answer) await touch(answer);
  else goBack();
  await pass(700);
}

/** Whether it has led back to the screen, and not to one further down. */
async function backTo(screen: string, below: readonly string[]) {
  for (let count = 0; count < 5; count++) {
    const now = titleOfScreen();
    if (now === screen || below.includes(now)) return now === screen;
    await leave();
  }
  return false;
}

async function use(control: Control, path: string) {
  steps += 1;
  if (control.role === 'textbox')
    await typeInto(control, /phone|number|amount/i.test(control.name) ? '12' : 'Thử');
  else await touch(control);
  await pass(1500);
  const names = controls().map(({ name }) => name);
  print(`· ${path} ⇒ ${[...texts(), ...names].join(' | ')}`.replaceAll('\n', ' '));
  const hasCrashed = crashes.length > 0;
  note(path);
  return !hasCrashed;
}

/** Tries every control of the screen, and of those behind it. Returns whether nothing is left to try. */
async function visit(path: string, below: readonly string[], limit: number): Promise<boolean> {
  const here = titleOfScreen();
  screens.add(here);
  let isDone = true;
  for (const { role, name } of controls()) {
    const key = `${here} ${role} ${name.replace(/\d+/g, '#')}`;
    const tried = tries.get(key) ?? 0;
    const control = controls().find(one => one.role === role && one.name === name);
    if (!control || tried > TRIES || steps >= limit || AVOIDED.test(name)) continue;
    tries.set(key, TRIES + 1);
    const there = `${path} › ${name}`;
    if (!(await use(control, there))) return false;
    const now = titleOfScreen();
    if (now === here) continue;
    if (below.includes(now)) return false;
    if (below.length < DEPTH && !(await visit(there, [...below, here], limit))) {
      tries.set(key, tried + 1);
      isDone = false;
    }
    if (!(await backTo(here, below))) return false;
  }
  return isDone;
}

/** Uses whatever there is, starting at home, until nothing new is left or so many steps are made. */
export async function walk(limit: number) {
  for (let before = -1; before < steps && steps < limit; ) {
    before = steps;
    await visit('home', [], limit);
    await launch();
    await pass(3000);
  }
  print(`${steps} steps, ${screens.size} screens`);
  if (problems.size) throw new Error(`${problems.size} problems`);
}
