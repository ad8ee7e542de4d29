import {forAnyone} from '../http/endpoints';
import {withOrigin} from '../http/ownOrigin';
import {devices} from '../records/devices';
import {type Notification, onNotify} from '../records/notifications';
import {preferencesOf} from '../records/preferences';
import type {Records} from '../storage/Records';

/** Proxies close a connection that is silent for about a minute. */
const HEARTBEAT_MS = 25_000;

/** The switch in the member's settings for each type; the first match counts. Other types have no switch. */
const GROUPS: [group: string, types: RegExp][] = [
  ['new_inquiries', /inquiry|^public_flow/],
  ['payments', /payment/],
  ['files', /^flow_/],
  ['community_connections', /^network_/],
  ['opportunities', /opportunity/],
];

function isSwitchedOn(records: Records, {user_id, type}: Notification) {
  const [group = ''] = GROUPS.find(([, types]) => types.test(type)) ?? [];
  return preferencesOf(records, user_id).push_notification_groups[group] !== false;
}

/** In the app, `_id` and `id` become the same field, so a meeting's own id is sent as `session_id`. */
function messageOf({_id, type, company_id, mobile_data: {id: session_id, ...facts}}: Notification) {
  const notification_type = type === 'public_flow_submitted' ? 'new_inquiry' : type;
  return {...facts, session_id, _id, type, notification_type, company_id};
}

/** Calls `send` with each push message for a device, until the result is called. */
function onPushMessage(records: Records, token: string, send: (message: object) => void) {
  return onNotify(records, notifications => {
    // Read each time, because the member may have logged out or switched the device off.
    const device = records.get(devices, token);
    if (!device || device.is_disable_push_notifications) return;
    // The app shows one banner at a time, so a second message would replace the first one at once.
    const first = notifications.find(one => one.user_id === device.user_id && isSwitchedOn(records, one));
    if (first) send(messageOf(first));
  });
}

export const pushMessageEndpoints = forAnyone({
  /** For browsers, which have no push service. As with phones, the secret token alone identifies the device. */
  'GET m/device/messages': ({records, input, request}) => {
    const token = input.text('device_token');
    // The response to a HEAD request has no body, so its stream would never be cancelled.
    if (request.method === 'HEAD') return {};
    const encoder = new TextEncoder();
    let stop = () => {};
    const events = new ReadableStream({
      start(controller) {
        const write = (text: string) => controller.enqueue(encoder.encode(`${text}\n\n`));
        const unsubscribe = onPushMessage(records, token, message =>
          write(`data: ${withOrigin(JSON.stringify(message), request)}`),
        );
        const heartbeat = setInterval(write, HEARTBEAT_MS, ':').unref();
        stop = () => {
          clearInterval(heartbeat);
          unsubscribe();
        };
        write(':');
      },
      cancel: () => stop(),
    });
    return new Response(events, {
      headers: {'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store, no-transform'},
    });
  },
});
