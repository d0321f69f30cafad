/*
 * Covers the security of an account: its score, its password and the devices signed in to it. A
 * forgotten password takes three calls: forgot-password uses up a proof from company.proven and
 * stores a random code, the GET page shows a form for that code, and the POST page trades the code
 * for the new password. A signed-in member uses set-password instead, with either the old password
 * or a fresh proof. The codes are kept in passwordPages, the passwords under the member's email.
 */
import { randomUUID } from 'node:crypto';
import type { Member } from '../company';
import { createSharedPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { pagedList } from '../pages';
import { passwordOf, passwordsOf } from '../passwords';
import { HttpError, page, Refusal } from '../reply';
import type { ForeignRoutes, MemberCall, OpenRoutes, Routes } from '../route';
import { endSession, listSessions } from '../sessions';
import { shopOf } from '../shop';
import { profileOf } from '../staff';

/** This browser or phone, the others on which the person is signed in, and the phones that the workplace knows. */
function devicesOf(call: MemberCall) {
  const { company, member, session: current } = call;
  // The current session stays in whatever its type; of the others just the web sessions do, since
  // phones are added from the profile below.
  const sessions = listSessions(company, member)
    .filter(({ key, session }) => key === current || session.type === 'web')
    .map(({ key, session }) => {
      // The two flags are opposites, so the device in use is never offered for deletion.
      const is_current = Number(key === current);
      return { ...session, is_current, is_deletable: 1 - is_current };
    });
  // The dates follow from the position: the first phone was last used three days ago, the second
  // four.
  const phones = profileOf(company, shopOf(call), member).phones.map((phone, at) => ({
    ...phone,
    type: 'mobile',
    last_login: serverTime()
      .subtract(at + 3, 'day')
      .format(DAY_TIME),
    is_current: 0,
    is_deletable: 1,
  }));
  return [...sessions, ...phones];
}

/** Opened once, and only with the code that its link carries. */
const passwordPages = createSharedPart(() => new Map<string, Member>());

/**
 * Showing the form checks the code but doesn't use it up, so the page can be loaded again. The
 * hidden field carries the code on to the POST.
 */
export const foreignRoutes: ForeignRoutes = {
  'GET /api/new-password': ({ company, query, say }) =>
    passwordPages(company).has(query.code ?? '')
      ? page(`<form method="post" enctype="multipart/form-data"><input type="hidden" name="code" value="${query.code}">
<label>${say('Mật khẩu mới')} <input type="password" name="password" required></label> <button>${say('Lưu')}</button></form>`)
      : page(`<p>${say('Liên kết này không còn hiệu lực.')}`),
  'POST /api/new-password': ({ company, body, say }) => {
    const member = passwordPages(company).get(String(body.code));
    if (!member) return page(`<p>${say('Liên kết này không còn hiệu lực.')}`);
    // After this a second post with the same code finds no member and gets the page for a dead
    // link.
    passwordPages(company).delete(String(body.code));
    passwordsOf(company).set(member.email, String(body.password));
    return page(`<p>${say('Mật khẩu của bạn đã được đổi.')}`);
  },
};

export const openRoutes: OpenRoutes = {
  'POST auth/forgot-password': call => {
    const { company, body, origin } = call;
    const member = company.members.find(({ user_id }) => user_id === body.user_id);
    // The delete returns true just when there was a proof, so it checks and uses it up in one
    // step. The member is tested first, so a call for an unknown user doesn't touch the proofs.
    if (!member || !company.proven.delete(body.user_id)) throw new Refusal(400, 'Vui lòng yêu cầu mã mới.');
    const code = randomUUID();
    passwordPages(company).set(code, member);
    return { reset_password_link: `${origin}/api/new-password?code=${code}` };
  },
};

export const routes: Routes = {
  'GET auth/security-center': ({ company, member, say }) => {
    const has = { email: member.email, phone: member.phone, password: passwordOf(company, member.email) };
    const items = Object.entries(has).flatMap(([item, value]) => (value ? [item] : []));
    // Email, phone and password count 30 each on top of 10. All three give 100, two give 70, and
    // as the high level starts at 80, it takes all three.
    const score = 10 + 30 * items.length;
    return {
      score,
      security_level: say(score > 79 ? 'Cao' : 'Trung bình'),
      item_to_optimize: has.password ? '' : say('Mật khẩu đăng nhập'),
      items,
    };
  },

  'POST auth/set-password': call => {
    const { company, member, body } = call;
    // Checked before the proof, so a password that is too short doesn't cost the member the proof.
    if (String(body.password).length < 8) throw new Refusal(400, 'Mật khẩu phải chứa ít nhất 8 ký tự.');
    // The type 'new' is for somebody who can't give an old password: a proof takes its place and
    // is used up here.
    const isOwner =
      body.type === 'new'
        ? company.proven.delete(member.id)
        : body.old_password === passwordOf(company, member.email);
    if (!isOwner) throw new Refusal(400, 'Mật khẩu cũ không đúng.');
    passwordsOf(company).set(member.email, String(body.password));
  },

  'GET employee/get-employee-login-device': call => {
    const devices = devicesOf(call);
    if (call.query.type !== 'security_center') return pagedList(devices, call.query);
    // The security center shows a preview: with four devices it gets three and load_more, with
    // exactly three no more. Sessions come before phones in the list and so are shown first.
    return { device: devices.slice(0, 3), load_more: devices.length > 3 };
  },
  'POST employee/delete-web-timekeeper': ({ company, member, body }) => {
    if (!endSession(company, member, body.id)) throw new HttpError(404);
  },
  'GET test/remove-verify': ({ query }) => query,
};
