import { randomUUID } from 'node:crypto';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { origin } from '@sandbox/kit/origin';
import { seeded } from '@sandbox/kit/seeded';
import type { Member } from '@sandbox/members/Member';

interface Notification {
  id: string;
  userId: string;
  title: string;
  body: string;
  bodyRich?: string;
  imageUrl?: string;
  link?: string;
  category: string;
  createdAt: string;
}

export type NotificationRow = Pick<Notification, 'body' | 'category'> & Partial<Omit<Notification, 'userId'>>;

const notifications = seeded<Notification[]>(() => []);

/** When each member last looked at their notifications, by uuid. */
export const viewedDates = seeded(() => new Map<string, string>());

/** Stores it and gives the record, which is also what a push carries. No push leaves the sandbox. */
export function notify({ uuid }: Member, row: NotificationRow) {
  const notification = { id: randomUUID(), title: 'Quorvel', createdAt: daysAgo(0), ...row, userId: uuid };
  notifications.unshift(notification);
  return notification;
}

/** Newest first. */
export function notificationsOf({ uuid }: Member) {
  const viewedAt = Date.parse(viewedDates.get(uuid) ?? '');
  return notifications
    .filter(({ userId }) => userId === uuid)
    .sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt))
    .map((one) => ({ ...one, isViewed: Date.parse(one.createdAt) <= viewedAt }));
}

/** Both bodies of a text in which `*` stands around what is bold. */
export const worded = (text: string) => ({
  body: text.replaceAll('*', ''),
  bodyRich: text.replace(/\*(.+?)\*/g, '<b>$1</b>'),
});

/** "Marc Dubois vous parraine.", with his picture and the link to his profile. */
export const aboutMember = ({ firstName, lastName, picture, vanity }: Member, category: string, deed: string) => ({
  category,
  ...worded(`*${firstName} ${lastName}* ${deed}`),
  imageUrl: picture,
  link: `${origin()}/fr/m/${vanity}`,
});
