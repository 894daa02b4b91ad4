import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { EnvConfig } from '../env_config';

interface Call {
  /** Method and address, such as "GET customers/1/policies", without the part that all calls share. */
  name: string;
  headers: IncomingHttpHeaders;
  body: any;
}
/** A text is sent as a page, anything else as JSON. Without a status the connection drops. */
type Answer = readonly [status?: number, body?: unknown];

const sharedPaths = /^\/(customer-relationship-management\/kelvora|finance-management|billing-collections)\/(v1\/)?/;

/** For tests: the insurer's service on this machine, which answers as told and keeps the calls that it got. */
export function testService() {
  const service = {
    calls: [] as Call[],
    answer: (_call: Call): Answer | Promise<Answer> => [204],
  };
  let server: Server;

  beforeAll(async () => {
    server = createServer(async (request, response) => {
      let text = '';
      for await (const piece of request) text += piece;
      const name = `${request.method} ${request.url!.replace(sharedPaths, '')}`;
      const call = { name, headers: request.headers, body: text === '' ? undefined : JSON.parse(text) };
      service.calls.push(call);
      const [status, body] = await service.answer(call);
      if (status === undefined) return request.socket.destroy();
      const isPage = typeof body === 'string';
      response.writeHead(status, { 'Content-Type': isPage ? 'text/html' : 'application/json' });
      response.end(isPage ? body : JSON.stringify(body));
    });
    await new Promise<void>(listening => server.listen(0, '127.0.0.1', listening));
    const gateway = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
    EnvConfig.yaml = { APIGEE: gateway, APIGEE_PCI: gateway, clientId: 'client' };
  });
  beforeEach(() => {
    service.calls = [];
    service.answer = () => [204];
  });
  afterAll(() => {
    server.closeAllConnections();
    server.close();
  });
  return service;
}
