import type { Data } from '@/api/call'
import { localizedField } from '@/lang'

/** What the map needs to know of a vessel. */
export interface MapVessel {
  mmsi?: string
  name?: string
  id?: string
}

export const mapVessel = (record: Data): MapVessel => ({
  mmsi: record.mmsiCode,
  name: localizedField(record, 'vesselName') as string | undefined,
  id: record.vesselId,
})
