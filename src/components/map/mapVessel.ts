import type { Data } from '@/api/call'
import { inLanguage } from '@/lang'

/** A vessel as the map knows it. */
export interface MapVessel {
  mmsi?: string
  name?: string
  id?: string
}

export const mapVessel = (record: Data): MapVessel => ({
  mmsi: record.mmsiCode,
  name: inLanguage(record, 'vesselName') as string | undefined,
  id: record.vesselId,
})
