/*
 * Checks the addresses of chart tiles, including zoom 1, where the directory is `LN1`.
 */
import type { Coords } from 'leaflet'
import { expect, it, vi } from 'vitest'

// This must run before the imports, because the tile URLs are built while the constants' module
// loads.
vi.hoisted(() => {
  window.velmoraSettings = { map: { chartTilesUrl: 'https://chart.example' } }
})

import { ChartLayer, getHexString } from './chartLayer'

it.each([
  [5, 26, 12, 'L03/R0000000c/C0000001a.png'],
  [1, 0, 1, 'LN1/R00000001/C00000000.png'],
  [11, 3400, 1700, 'L09/R000006a4/C00000d48.png'],
  [18, 3400, 1700, 'L16/R000006a4/C00000d48.png'],
])('the chart tile %i/%i/%i is loaded from %s', (z, x, y, file) => {
  expect(new ChartLayer().getTileUrl({ x, y, z } as Coords)).toBe(`https://chart.example/emap_36/${file}`)
  expect(getHexString(2 ** 32 - 1)).toBe('ffffffff')
})
