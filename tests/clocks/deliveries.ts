/**
 * Watches how the app sends the events that are stored on the phone. None may be sent twice at the same time,
 * nor again after the app has learned, and had time to note, that the service has it.
 */
export function createDeliveries(report: (text: string) => void) {
  const underWay = new Set<string>();
  const accepted = new Set<string>();
  const noted = new Set<string>();

  return {
    faults: [] as string[],
    watch(path: string, body: unknown) {
      if (!path.endsWith('/clock-in-out-shift-offline')) return () => {};
      const time = String((body as FormData).get('time'));
      report(`  sends ${time}`);
      if (underWay.has(time)) this.faults.push(`${time}: sent twice at once`);
      if (accepted.has(time) || noted.has(time)) this.faults.push(`${time}: sent again`);
      underWay.add(time);
      return (answer?: string) => {
        underWay.delete(time);
        if (!answer?.startsWith('{') || !JSON.parse(answer).data) return;
        report(`  has sent ${time}`);
        accepted.add(time);
      };
    },
    rest() {
      for (const time of accepted) noted.add(time);
    },
    /** The app ends, and forgets what it has only just learned. */
    end() {
      underWay.clear();
      accepted.clear();
    },
  };
}
