/*
 * Turns what the sandbox has recorded into values a test can compare: calls are filtered by method
 * and path, reduced to their bodies, and events further to "type: action" lines, in the order
 * received.
 */
import { OpenChanges } from '../sandbox/policy_changes/open_changes';
import type { Sandbox } from '../sandbox/server';

/** The calls whose path contains the text, or fits the pattern. */
export const callsTo = (service: Sandbox, method: string, path: string | RegExp) =>
  service.calls.filter(call => call.method === method && call.path.match(path));

export const bodies = (...call: Parameters<typeof callsTo>) => callsTo(...call).map(({ body }) => body);

export const businessEvents = (service: Sandbox) =>
  bodies(service, 'POST', /events$/).map(event => `${event.ctmEventType}: ${event.actionCaptured}`);

export const openChanges = (service: Sandbox) => service.state.of(OpenChanges).open.size;
