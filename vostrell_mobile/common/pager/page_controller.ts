import { useState, useSyncExternalStore } from 'react';

type Scroll = (page: number, animated: boolean) => void;

/** Knows where a pager stands, in pages and parts of pages, and moves it. */
export class PageController {
  private readonly listeners = new Set<() => void>();
  private scroll?: Scroll;

  constructor(public position: number) {}

  get page(): number {
    return Math.round(this.position);
  }

  animateToPage = (page: number) => this.scroll?.(page, true);
  jumpToPage = (page: number) => this.scroll?.(page, false);

  /** The pager hands over how it scrolls, and says where it is. */
  attach(scroll: Scroll): () => void {
    this.scroll = scroll;
    return () => (this.scroll = undefined);
  }
  moved(position: number) {
    if (position === this.position) return;
    this.position = position;
    this.listeners.forEach(listener => listener());
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

export const usePageController = (initialPage = 0) => useState(() => new PageController(initialPage))[0];

/** Follows every movement of the pager. */
export const usePagePosition = (controller: PageController) =>
  useSyncExternalStore(controller.subscribe, () => controller.position);

/** The page that fills most of the pager. */
export const usePage = (controller: PageController) =>
  useSyncExternalStore(controller.subscribe, () => controller.page);
