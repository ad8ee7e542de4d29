import {Outbox} from './Outbox';
import {sendRequest} from './sendRequest';
import {type ServiceName, serviceUrl} from './serviceUrl';

interface Parcel {
  headers?: Record<string, string>;
  body: unknown;
}

export const serviceOutbox = (
  service: ServiceName,
  pack: (entries: object[]) => Parcel = entries => ({body: {entries}}),
) =>
  new Outbox(service, async (entries, isLast) => {
    const {headers, body} = pack(entries);
    const {status} = await sendRequest(serviceUrl(service), {headers, body: JSON.stringify(body), isLast});
    // Rejected entries are dropped, because they would be rejected again. After a server error or too many requests,
    // the entries are sent again later.
    return status < 500 && status !== 429;
  });
