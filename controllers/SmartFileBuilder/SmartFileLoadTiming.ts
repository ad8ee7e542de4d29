/*
 * Keeps one running measurement per file key and logs how it ends. A start sets a timer that logs
 * an error if the load is still running after SLOW_LOAD_MS; finishing or stopping clears it and
 * removes the entry.
 */
import {isWebViewLoaded} from '@/bridge/WebViewController';
import {DatadogLogger} from '@/core/DatadogLogger';

interface Load {
  status: 'started' | 'finished' | 'stopped';
  startedAt: number;
  timer: ReturnType<typeof setTimeout>;
}

/** After this time, loading the file counts as slow, and the close button appears. */
export const SLOW_LOAD_MS = 9000;

const loads = new Map<string, Load>();

const webview_loaded = () => String(isWebViewLoaded());
/**
 * In seconds with one decimal, as text: 12,340 ms gives "12.3".
 */
const secondsSince = (start: number) => ((Date.now() - start) / 1000).toFixed(1);

function terminate(load: Load | undefined, status: 'finished' | 'stopped', params: object) {
  // An unknown key or a load that has already ended logs nothing, so each load is terminated once.
  if (load?.status !== 'started') return;
  clearTimeout(load.timer);
  load.status = status;
  const facts = {status, time: secondsSince(load.startedAt), webview_loaded: webview_loaded(), ...params};
  DatadogLogger.log('terminate_load_smart_file_time', 'Info', facts);
}

/** Measures how long the web page takes to load a smart file. A new file has another key until it has its id. */
export const SmartFileLoadTiming = {
  declareLoadingSmartFileStarted(key: string, params: object) {
    DatadogLogger.log('loading_smartfile_started', 'Info', {webview_loaded: webview_loaded(), ...params});
    // A second start with the same key replaces the first, whose timer would otherwise still
    // report a timeout.
    clearTimeout(loads.get(key)?.timer);
    const tellTimeout = () =>
      DatadogLogger.log('loading flow timeout', 'Error', {...params, webview_loaded: webview_loaded()});
    loads.set(key, {status: 'started', startedAt: Date.now(), timer: setTimeout(tellTimeout, SLOW_LOAD_MS)});
  },

  declareLoadingSmartFileDone(key: string, params: object) {
    const load = loads.get(key);
    if (!load) return;
    terminate(load, 'finished', params);
    const facts = {time: secondsSince(load.startedAt), webview_loaded: webview_loaded(), ...params};
    DatadogLogger.log('success_load_smart_file_time', 'Info', facts);
    loads.delete(key);
  },

  stopLoadingSmartFileTimeout(key: string, params: object) {
    terminate(loads.get(key), 'stopped', params);
    loads.delete(key);
  },

  updateLoadingSmartFileId(newKey: string, oldKey: string) {
    const load = loads.get(oldKey);
    // Both keys now hold the same object. Once the load ends under the new key, a stop under the
    // old one finds it ended and logs nothing.
    if (load) loads.set(newKey, load);
  },
};
