import { fetchFile } from '@/platform/download'

/** What a PDF file may rely on without holding it: maps of Chinese characters, standard fonts, picture decoders. */
const parts = import.meta.glob<string>('/node_modules/pdfjs-dist/{cmaps,standard_fonts,wasm}/*.{bcmap,pfb,ttf,wasm}', {
  query: '?url&no-inline',
  import: 'default',
  eager: true,
  exhaustive: true,
})
const addresses = new Map(Object.entries(parts).map(([path, address]) => [path.split('/').pop()!, address]))

const load = async (name: string) => new Uint8Array(await (await fetchFile(addresses.get(name)!)).arrayBuffer())

class CharacterMaps {
  fetch = async ({ name }: { name: string }) => ({ cMapData: await load(`${name}.bcmap`), isCompressed: true })
}

class Parts {
  fetch = ({ filename }: { filename: string }) => load(filename)
}

/** Tells the PDF renderer where the application ships them. */
export const pdfParts = { CMapReaderFactory: CharacterMaps, StandardFontDataFactory: Parts, WasmFactory: Parts }
