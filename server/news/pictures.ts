/*
 * Composes SVG pictures from a motif and a sky, and stores them for use in articles. `picture`
 * passes the drawing to `storeUpload` as a file, then saves the resulting path to get an id. Every
 * call stores the picture again, even for a pair that was drawn before.
 */
import { storeUpload } from '../files'

/**
 * The colours at the top and the bottom of the picture.
 */
const skies = {
  morning: ['#f7b977', '#fdf0dc'],
  day: ['#7db8ea', '#e8f4fd'],
  evening: ['#3c3f78', '#f09a7c'],
  storm: ['#46535f', '#a9b8c4'],
} as const

/**
 * Fragments for a canvas of 800 by 500. The sea is painted over them from a height of about 372,
 * so the tanker's hull, which ends at 380, dips into the water. The lifebuoy's circumference is 2π
 * × 110 ≈ 691, or eight dashes and gaps of 86.4, which gives four red and four white parts.
 */
const motifs = {
  tanker: `<path d="M120 300h560l-50 80H175z" fill="#b5382c"/><path d="M120 286h560v16H120z" fill="#27313d"/>
<path d="M165 286v-96h96v96z" fill="#fff"/><path d="M150 190h126v-18H150z" fill="#dfe6ee"/><path d="M198 172v-40h30v40z" fill="#1766c2"/>
<path d="M300 272h330M360 286v-44M470 286v-44M580 286v-60" stroke="#7d8894" stroke-width="8"/>`,
  harbour: `<path d="M0 330h800v60H0z" fill="#7d8894"/><path d="M130 330V110h26v220M260 330V110h26v220M80 128h330M143 110l110-50 130 68M520 330V160h22v170M630 330V160h22v170M480 174h270M530 160l90-42 100 56" fill="none" stroke="#c2452f" stroke-width="12"/>
<path d="M310 282h90v48h-90zM410 282h90v48h-90z" fill="#1766c2"/><path d="M360 234h90v48h-90z" fill="#e0a030"/><path d="M670 282h90v48h-90z" fill="#2f8545"/>`,
  lighthouse: `<path d="M470 400l40-90h190l70 90z" fill="#56616d"/><path d="M570 310l14-190h52l14 190z" fill="#fff"/><path d="M580 180h60l4 44h-68zM574 262h72l3 48h-78z" fill="#c2452f"/>
<path d="M580 84h60v36h-60z" fill="#ffe9a3"/><path d="M570 84l40-32 40 32z" fill="#27313d"/><path d="M580 100L60 40v110z" fill="#ffe9a3" opacity=".45"/>`,
  lifebuoy: `<circle cx="400" cy="220" r="110" fill="none" stroke="#fff" stroke-width="58"/>
<circle cx="400" cy="220" r="110" fill="none" stroke="#d3532f" stroke-width="58" stroke-dasharray="86.4"/>
<circle cx="400" cy="220" r="142" fill="none" stroke="#27313d" stroke-width="5"/>`,
}

/**
 * The order of the elements is their depth: sky, motif, then two rows of waves. The gradient's id
 * is the same in all pictures, so they must be shown as separate images; inline in one page, they
 * would share the first sky.
 */
const draw = (motif: keyof typeof motifs, sky: keyof typeof skies): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="500" viewBox="0 0 800 500">
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${skies[sky][0]}"/><stop offset="1" stop-color="${skies[sky][1]}"/></linearGradient>
<rect width="800" height="500" fill="url(#sky)"/>${motifs[motif]}
<path d="M0 372q50-26 100 0t100 0 100 0 100 0 100 0 100 0 100 0 100 0v128H0z" fill="#2b6ea8"/>
<path d="M0 420q50 26 100 0t100 0 100 0 100 0 100 0 100 0 100 0 100 0v80H0z" fill="#1d5488"/></svg>`

/** Draws a picture, stores it as an attachment, and returns its path and id. */
export function picture(motif: keyof typeof motifs, sky: keyof typeof skies): { path: string; id: string } {
  const file = { name: `${motif}-${sky}.svg`, type: 'image/svg+xml', content: Buffer.from(draw(motif, sky)) }
  const { appendixPath: path } = storeUpload({ fileName: file })
  return { path, id: storeUpload.save({ appendixPath: path }) }
}
