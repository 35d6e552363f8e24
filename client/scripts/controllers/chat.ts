import type { App } from "../app";

export class ChatController {
  readonly unread: number = 0;
  readonly isChatOpen: boolean = false;

  constructor(_app: App) {}

  start(): void {}
  stop(): void {}
  show(): void {}
  hide(): void {}
  triggerKeyBoard(_height: number): void {}
  unTriggerKeyBoard(): void {}
}
