/*
 * Holds two sample forms and the rules by which a filled-in form gets approved. A filled form
 * lists its approvers step by step and collects decisions. The current step is not stored but
 * worked out from these by `stepOf`, on which showing, deciding and notifying all depend.
 * `decideForm` returns a changed copy and the new state of the task, which the caller must store
 * before `tellAboutForm` can address the right people.
 */
import { personOf } from '../company/members';
import { notify } from '../company/notifications';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { showUpload } from '../company/uploads';
import { Refusal } from '../reply';
import type { MemberCall } from '../route';
import { signIns } from '../signIns';
import type { StoredTask } from './start';

/**
 * Serves both as a question of a form and as its answer, which is the same field with `content` or
 * `fileList` added.
 */
interface Field {
  readonly id: string;
  readonly key: string;
  readonly name: string;
  readonly require?: number;
  /**
   * The choices of a list or, for a table, its columns, where `isNum` marks the one that holds
   * numbers.
   */
  readonly options?: readonly { readonly title: string; readonly isNum?: number }[];
  readonly grade?: number;
  readonly content?: string;
  readonly fileList?: readonly number[];
}

interface Form {
  readonly id: number;
  readonly bundle_id: number;
  readonly title: string;
  /** The form's own page. */
  readonly html_content?: string;
  readonly arrCardOption: readonly Field[];
}

const option = (id: number, title: string) => ({ id, title });

/**
 * Has no page of its own, so `html_content` is undefined when it is shown.
 */
const purchase: Form = {
  id: 771,
  bundle_id: 701,
  title: 'Đề nghị mua hàng',
  arrCardOption: [
    { id: 'f1', key: 'single_text', name: 'Tên hàng', require: 1 },
    { id: 'f2', key: 'paragraph_text', name: 'Lý do mua' },
    { id: 'f3', key: 'number', name: 'Số tiền dự kiến', require: 1 },
    {
      id: 'f4',
      key: 'dropdown',
      name: 'Kho nhận',
      options: [option(1, 'Kho lạnh tầng hầm'), option(2, 'Kho khô')],
    },
    {
      id: 'f5',
      key: 'multi_select',
      name: 'Dùng cho',
      options: [option(1, 'Bếp'), option(2, 'Quầy bar'), option(3, 'Phòng khách')],
    },
    { id: 'f6', key: 'date', name: 'Cần trước ngày', require: 1 },
    {
      id: 'f7',
      key: 'table',
      name: 'Chi tiết',
      require: 1,
      options: [option(1, 'Mặt hàng'), { ...option(2, 'Số lượng'), isNum: 1 }, option(3, 'Ghi chú')],
    },
    { id: 'f8', key: 'attachment', name: 'Báo giá', require: 1 },
    { id: 'f9', key: 'mail', name: 'E-mail nhà cung cấp' },
  ],
};

/**
 * Each `[[…]]` in the page holds the `id` of a field below, so the two must be changed together.
 */
const handover: Form = {
  id: 772,
  bundle_id: 701,
  title: 'Biên bản bàn giao mặt bằng',
  html_content: `<h2 style="text-align:center">BIÊN BẢN BÀN GIAO</h2>
<p>Địa điểm: <strong>[[g1]]</strong>, ngày [[g2]].</p>
<p>Hiện trạng:</p><p>[[g3]]</p>
<figure class="table">[[g4]]</figure>
<p>Ảnh kèm theo: [[g5]]</p>
<table><tr><td>Người lập</td><td>Quản lý chi nhánh</td><td>Giám đốc</td></tr>
<tr><td>[[CHU_KY_NGUOI_TAO]]</td><td>[[ky1]]</td><td>[[ky2]]</td></tr></table>`,
  arrCardOption: [
    { id: 'g1', key: 'single_text', name: 'Địa điểm', require: 1 },
    { id: 'g2', key: 'date', name: 'Ngày bàn giao' },
    { id: 'g3', key: 'paragraph_text', name: 'Hiện trạng' },
    {
      id: 'g4',
      key: 'table',
      name: 'Thiết bị',
      options: [option(1, 'Thiết bị'), { ...option(2, 'Số lượng'), isNum: 1 }],
    },
    { id: 'g5', key: 'attachment', name: 'Ảnh hiện trạng' },
    { id: 'CHU_KY_NGUOI_TAO', key: 'signature', name: 'Người lập' },
    { id: 'ky1', key: 'signature', name: 'Quản lý chi nhánh', grade: 1 },
    { id: 'ky2', key: 'signature', name: 'Giám đốc', grade: 2 },
  ],
};

export const forms = [purchase, handover];

interface Decision {
  /**
   * Index into `steps`, counted from 0.
   */
  readonly step: number;
  readonly user_id: number;
  /**
   * 1 approves. Any other value ends the approval and becomes the `is_done` of the task.
   */
  readonly status: number;
  readonly confirmed_at: string;
}

/** A form that was filled in. It is approved once everybody has done so, step by step. */
export interface FilledForm {
  readonly id: number;
  readonly answers: readonly Field[];
  /**
   * The outer list is worked through in order. The people within one step may decide in any order.
   */
  readonly steps: readonly (readonly number[])[];
  /**
   * Only ever added to, by copying. Who is asked next follows from it.
   */
  readonly decisions: readonly Decision[];
}

/**
 * The last six digits are added to 5000, so 0901000013 gives user 5013 and 0901000002 gives 5002.
 */
export const userOf = (phone: string) => 5000 + Number(phone.slice(-6));
const leader = userOf(signIns.leadsBranch);
const manager = userOf(signIns.manager);

/** The purchase needs two people at once, the handover one after the other. */
export const fill = (id: number, answers: readonly Field[]): FilledForm => ({
  id,
  answers,
  steps: id === purchase.id ? [[leader, manager]] : [[leader], [manager]],
  decisions: [],
});

/**
 * `map` passes the index as `at`, so the three texts go to the first three fields, g1 to g3, and
 * must stay in that order.
 */
const answer = (content: string, at: number) => ({ ...(handover.arrCardOption[at] as Field), content });
/**
 * The remaining fields, from the table on, are taken over without an answer.
 */
export const handedOver = fill(handover.id, [
  ...['12 Bạch Đằng, Đà Nẵng', '2026-12-30', 'Tường đã sơn.\nCòn thiếu hai ổ cắm ở quầy.'].map(answer),
  ...handover.arrCardOption.slice(3),
]);

/**
 * Counts who has decided, whatever they decided. A step that doesn't exist is not done.
 */
const isDone = ({ steps, decisions }: FilledForm, step: number) =>
  steps[step]?.every(user => decisions.some(one => one.step === step && one.user_id === user)) ?? false;
/**
 * The first step that still lacks a decision, or -1 once there is none.
 */
const stepOf = (form: FilledForm) => form.steps.findIndex((_, step) => !isDone(form, step));

function isAsked({ member }: MemberCall, form: FilledForm) {
  // With -1 there is no such step, so nobody is asked any more.
  const step = stepOf(form);
  // Where two people share a step, the first to decide is no longer asked while the other still
  // is.
  const hasDecided = form.decisions.some(one => one.step === step && one.user_id === member.user_id);
  return Boolean(form.steps[step]?.includes(member.user_id)) && !hasDecided;
}

/** Everybody but the branch's leader has a picture of their signature. */
export function personWithSignature({ company, origin }: MemberCall, user_id: number) {
  // The leader gets no `signature_image`, so callers must cope with its absence.
  const person = personOf(company.members, user_id);
  if (user_id === leader) return person;
  return { ...person, signature_image: `${origin}/api/signatures/${user_id}` };
}

/**
 * Whatever its length, the name is stretched or squeezed to 220 units. Starting at 8 it ends at
 * 228, within the 240 of the picture.
 */
export const drawSignature = (name: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 90"><text x="8" y="58" font-family="cursive" font-size="26" font-style="italic" textLength="220" lengthAdjust="spacingAndGlyphs" fill="#1b3a8c">${name}</text><path d="M10 72q110-18 220 0" fill="none" stroke="#1b3a8c" stroke-width="2"/></svg>`;

/** What a task says more if it is a form. */
export function showForm(call: MemberCall, form: FilledForm, is_done: number) {
  // An unknown id shows the title of the purchase form.
  const { title, html_content } = forms.find(({ id }) => id === form.id) ?? purchase;
  // Gives pairs of user and decision, from which `Object.fromEntries` makes a record by user for
  // each step.
  const decisionsOf = (step: number) =>
    form.decisions
      .filter(one => one.step === step)
      .map(({ user_id, status, confirmed_at }) => [user_id, { status, confirmed_at }]);
  // `is_approvable` also needs an open task, since a refusal can leave others of the step
  // undecided. `current_step` is raised to 0 when `stepOf` gives -1, so a fully approved form
  // reports its first step.
  return {
    is_form: 1,
    form_info: {
      title,
      html_content,
      forms: form.answers.map(({ fileList, ...field }) => ({
        ...field,
        files: fileList?.map(id => showUpload(call, id)),
      })),
    },
    approval_info: { is_approvable: !is_done && isAsked(call, form) ? 1 : 0 },
    approval_process: {
      process: form.steps.map(users => ({ approvers: users.map(user => personWithSignature(call, user)) })),
    },
    approval_process_history: {
      current_step: Math.max(0, stepOf(form)),
      confirm_info_by_steps: Object.fromEntries(
        form.steps.map((_, step) => [step, Object.fromEntries(decisionsOf(step))]),
      ),
    },
  };
}

/** What somebody's decision makes of a form, and of its task. */
export function decideForm(call: MemberCall, form: FilledForm, status: number) {
  // Comes before anything is built, so a person outside the current step, or one who has already
  // decided, changes nothing.
  if (!isAsked(call, form)) throw new Refusal(1, 'Biểu mẫu này không chờ bạn duyệt.');
  // The step is taken from the form as it was. After adding the decision it may already be the
  // next one.
  const decision = { step: stepOf(form), user_id: call.member.user_id, status };
  const confirmed_at = serverTime().format(DAY_TIME);
  const decided = { ...form, decisions: [...form.decisions, { ...decision, confirmed_at }] };
  // One refusal is enough and doesn't wait for the others.
  if (status !== 1) return { form: decided, is_done: status };
  // Looks at the form with the new decision. When the leader approves the handover, step 1 is
  // still open and the result is 0. When the manager follows, `stepOf` gives -1 and the result is
  // 1.
  return { form: decided, is_done: stepOf(decided) < 0 ? 1 : 0 };
}

/** Tells those whose turn it is or, after the last decision, whoever has filled in the form. */
export function tellAboutForm(
  call: MemberCall,
  task: Pick<StoredTask, 'id' | 'creator_id' | 'is_done' | 'form'>,
) {
  const { id, creator_id, is_done, form } = task;
  // Used only if `is_done` isn't 0.
  const decided = is_done === 1 ? 'đã duyệt biểu mẫu của bạn' : 'đã từ chối biểu mẫu của bạn';
  // An open task goes to everybody in its current step, a finished one to its creator. An open
  // task without a form has no receivers.
  notify(call.company, call.member, is_done ? [creator_id] : (form?.steps[stepOf(form)] ?? []), {
    source: 'task',
    title: `${call.member.name} ${is_done ? decided : 'chờ bạn duyệt một biểu mẫu'}`,
    data: { activity: 'TASK_DETAIL', data: { id } },
  });
}
