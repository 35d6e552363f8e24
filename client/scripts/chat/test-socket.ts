import { vi } from "vitest";
import type { ChatNews, ChatRequest } from "./frames";

/** A socket whose server does what a test says. */
export class TestSocket extends EventTarget {
  static readonly OPEN = 1;
  /** All that were made, the latest first. */
  static all: TestSocket[] = [];

  readonly address: string;
  readyState = 0;
  readonly sent: ChatRequest[] = [];

  constructor(address: string) {
    super();
    this.address = address;
    TestSocket.all.unshift(this);
  }

  static replaceReal(): void {
    TestSocket.all = [];
    vi.stubGlobal("WebSocket", TestSocket);
  }

  static get latest(): TestSocket {
    const [latest] = TestSocket.all;
    if (!latest) throw new Error("There has been no attempt to connect");
    return latest;
  }

  send(frame: string): void {
    this.sent.push(JSON.parse(frame));
  }

  close(): void {
    this.readyState = 3;
  }

  opens(): void {
    this.readyState = TestSocket.OPEN;
    this.dispatchEvent(new Event("open"));
  }

  breaks(): void {
    this.readyState = 3;
    this.dispatchEvent(new Event("close"));
  }

  brings(news: ChatNews | string): void {
    const data = typeof news === "string" ? news : JSON.stringify(news);
    this.dispatchEvent(new MessageEvent("message", { data }));
  }
}
