import {DEEP_LINKING_SUPPORTED} from '@/constants/DEEP_LINKING_SUPPORTED';
import {isRecord} from '@/core/isRecord';
import {getActionHandler} from './getActionHandler';
import type {IncomingLink, LinkHandler} from './LinkHandler';

/** The data of a link from the attribution service. Don't trust it: anybody can create such a link. */
export type AppsFlyerProps = Record<string, unknown>;

export type Decision = IncomingLink & LinkHandler;

const notSupported: LinkHandler = {supported: DEEP_LINKING_SUPPORTED._NOT_SUPPORTED, process: () => false};

const withoutIds = (link: string) => link.replace(/[0-9a-f]{24}/g, '{id}').replace(/[0-9a-f-]{36}/g, '{token}');

/** Turns "https://quillnest.example/app/workspace/0123…?tab=files" into "/app/workspace/{id}". */
const patternOf = (link: string) =>
  withoutIds(link)
    .replace(/^.*\/\/[^/]+/s, '')
    .split('?')[0];

/** Removes ids and tokens from a link, because anybody who reads them in a log could open the link. */
export const linkForLogs = (link: string) => withoutIds(link).split(/[?=]/)[0];

const textFrom = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

export function generateDecision(linkUrl: string, isSameDomain: boolean, props: AppsFlyerProps): Decision {
  const transformedUrl = patternOf(linkUrl);
  return {
    ...((isSameDomain && getActionHandler(transformedUrl)) || notSupported),
    link: linkUrl,
    transformedUrl,
    DLSubValue: textFrom(props.deep_link_sub1),
    source: textFrom(props.media_source),
    campaign: textFrom(props.campaign),
    afSub1: textFrom(props.af_sub1),
    metaData: isRecord(props.metaData) ? props.metaData : undefined,
  };
}
