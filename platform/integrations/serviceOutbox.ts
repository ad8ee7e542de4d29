import {Outbox} from './Outbox';
import {sendRequest} from './sendRequest';
import {type ServiceName, serviceUrl} from './serviceUrl';

interface Parcel {
  headers?: Record<string, string>;
  body: unknown;
}

/** Tells an outside service what has come together. */
export const serviceOutbox = (
  service: ServiceName,
  pack: (entries: object[]) => Parcel = entries => ({body: {entries}}),
) =>
  new Outbox(service, async (entries, isLast) => {
    const {headers, body} = pack(entries);
    const {status} = await sendRequest(serviceUrl(service), {headers, body: JSON.stringify(body), isLast});
    // Who refuses these entries would refuse them again; who is out of order gets them later.
    return status < 500 && status !== 429;
  });
