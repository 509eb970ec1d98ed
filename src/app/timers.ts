type Timer = ReturnType<typeof setTimeout>;

/** The waits and clocks of one screen. All end with it, and none begins once it has closed. */
export class Timers {
  private running = new Set<Timer>();
  private isOver = false;

  after(ms: number, work: () => void): Timer | undefined {
    if (this.isOver) return undefined;
    const timer = setTimeout(() => {
      this.running.delete(timer);
      work();
    }, ms);
    this.running.add(timer);
    return timer;
  }
  every(ms: number, work: () => void): Timer | undefined {
    if (this.isOver) return undefined;
    const timer = setInterval(work, ms);
    this.running.add(timer);
    return timer;
  }
  stop(timer?: Timer): void {
    if (!timer) return;
    clearTimeout(timer);
    this.running.delete(timer);
  }
  stopAll(): void {
    this.isOver = true;
    for (const timer of this.running) clearTimeout(timer);
    this.running.clear();
  }
}
