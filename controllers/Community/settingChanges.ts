import type {NotificationSettings} from '@/model/controllers/user/notificationSettings';

type Settings = Partial<NotificationSettings>;

/** Lists are equal if they have the same entries in any order. */
function isSame(one: unknown, other: unknown) {
  if (!Array.isArray(one) || !Array.isArray(other)) return one === other;
  return one.length === other.length && one.every(each => other.includes(each));
}

export const settingChanges = (values: Settings, held: Settings) =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => !isSame(value, held[name as keyof Settings])),
  ) as Settings;
