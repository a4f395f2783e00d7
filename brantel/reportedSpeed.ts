/** A speed in knots, or NaN if there is none: AIS reports 102.3 if the speed is not available. */
export const reportedSpeed = (speed: unknown): number => (Number(speed) === 102.3 ? NaN : Number(speed))
