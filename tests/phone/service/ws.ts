type Listener = (text: string) => void;

/** One end of a connection, as the stand-in service knows it. */
export class WebSocket {
  private readonly listeners = new Map<string, Listener>();
  constructor(
    readonly send: Listener,
    private readonly onClose: () => void,
  ) {}
  on(event: string, listener: Listener) {
    this.listeners.set(event, listener);
  }
  emit(event: string, text = '') {
    this.listeners.get(event)?.(text);
  }
  close() {
    this.emit('close');
    this.onClose();
  }
  terminate = () => this.close();
}

interface Options {
  verifyClient(info: { readonly req: { readonly url: string } }): boolean;
}
type Accept = (client: WebSocket, request: { readonly url: string }) => void;

/** Replaces the package "ws": whoever connects is in the same engine. */
export class WebSocketServer {
  static accept: (url: string, client: WebSocket) => boolean = () => false;
  clients = [];
  constructor(private readonly options: Options) {}
  on(_: string, accept: Accept) {
    WebSocketServer.accept = (url, client) => {
      const isKnown = this.options.verifyClient({ req: { url } });
      if (isKnown) accept(client, { url });
      return isKnown;
    };
  }
  close() {}
}
