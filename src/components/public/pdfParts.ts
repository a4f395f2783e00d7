import { fetchFile } from '@/platform/download'
import { reloadIfReplaced } from '@/utils/reload'

/** What pdf.js needs besides some PDF files: maps of Chinese characters, standard fonts and image decoders. */
const parts = import.meta.glob<string>('/node_modules/pdfjs-dist/{cmaps,standard_fonts,wasm}/*.{bcmap,pfb,ttf,wasm}', {
  query: '?url&no-inline',
  import: 'default',
  eager: true,
  exhaustive: true,
})
const addresses = new Map(Object.entries(parts).map(([path, address]) => [path.split('/').pop()!, address]))

async function load(name: string): Promise<Uint8Array> {
  try {
    const part = await fetchFile(addresses.get(name)!)
    // Some servers send their start page instead of an error if a file is missing.
    if (/html/.test(part.type)) throw new Error(`The server has no ${name}.`)
    return new Uint8Array(await part.arrayBuffer())
  } catch (failure) {
    void reloadIfReplaced()
    throw failure
  }
}

class CharacterMaps {
  fetch = async ({ name }: { name: string }) => ({ cMapData: await load(`${name}.bcmap`), isCompressed: true })
}

class Parts {
  fetch = ({ filename }: { filename: string }) => load(filename)
}

/** Options that make pdf.js load these parts from the application's own files. */
export const pdfParts = { CMapReaderFactory: CharacterMaps, StandardFontDataFactory: Parts, WasmFactory: Parts }
