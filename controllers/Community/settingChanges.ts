import type {NotificationSettings} from '@/model/controllers/user/notificationSettings';

type Settings = Partial<NotificationSettings>;

/** Kinds of business count as a set: their order says nothing. */
function isSame(one: unknown, other: unknown) {
  if (!Array.isArray(one) || !Array.isArray(other)) return one === other;
  return one.length === other.length && one.every(each => other.includes(each));
}

/** What has to be sent: what differs from the settings that the server has. */
export const settingChanges = (values: Settings, held: Settings) =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => !isSame(value, held[name as keyof Settings])),
  ) as Settings;
