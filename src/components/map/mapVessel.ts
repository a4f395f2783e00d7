import type { Data } from '@/api/call'
import { localizedField } from '@/lang'

/** A vessel as the map knows it. */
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
