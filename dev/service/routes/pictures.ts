/*
 * Keeps the avatars that people upload and serves each one back by the id of its person. An upload
 * replaces an earlier picture, and an id without a picture gets a 404.
 */
import { contentOf, type SentFile } from '../body';
import { createSharedPart } from '../company/part';
import { failure, Refusal } from '../reply';
import type { ForeignRoutes, Routes } from '../route';

/** By the id of their person. At first, nobody has one. */
const pictures = createSharedPart(() => new Map<string, SentFile>());

export const routes: Routes = {
  'POST employee/update-avatar': ({ company, body }) => {
    const { userId, avatar } = body;
    if (!(avatar instanceof Object)) throw new Refusal(1, 'Chưa có ảnh.');
    // The id becomes text because the lookup uses the id from the path.
    pictures(company).set(String(userId), avatar as SentFile);
  },
};

export const foreignRoutes: ForeignRoutes = {
  'GET /api/upload/user-avatar/:id/': ({ company, id }) => {
    const picture = pictures(company).get(id);
    if (!picture) return failure(404);
    return { status: 200, headers: { 'Content-Type': picture.type }, body: contentOf(picture) };
  },
};
