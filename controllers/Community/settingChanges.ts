import type {NotificationSettings} from '@/model/controllers/user/notificationSettings';

type Settings = Partial<NotificationSettings>;

/** Kinds of business count as a set: their order says nothing. */
function isSame(one: unknown, other: unknown) {
  if (!Array.isArray(one) || !Array.isArray(other)) return one === other;
  return one.length === other.length && one.every(each => other.includes(each));
}

/** What has to be sent: what differs from the settings as loaded, or from what was sent since. */
export const settingChanges = (values: Settings, loaded: Settings, sent: Settings) =>
  Object.fromEntries(
    Object.entries(values).filter(([key, value]) => {
      const name = key as keyof Settings;
      return !isSame(value, loaded[name]) || (name in sent && !isSame(value, sent[name]));
    }),
  ) as Settings;
