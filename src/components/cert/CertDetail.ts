/*
 * Decides from the address whether a link to a certificate shows the certificate page or goes on
 * to a form for its survey. Without a matching `forward`, `survey` returns nothing and the
 * certificate page stays.
 */
import type { LocationQuery } from 'vue-router'
import type { Target } from '@/router/navigation'
import CertificatePage from './CertificatePage.vue'
import { passingOn } from './passingOn'

/** A reminder names a certificate, but is about its survey. */
function survey({ forward, id, crtId, version, isCertList }: LocationQuery): Target | undefined {
  if (forward === '1') return { name: 'CertCheckAdd', query: { crtId, version, isCertList } }
  // Query values are strings, hence '2' and not 2. An `isCertList` that is missing is undefined
  // here, and the router leaves it out: `forward=2&id=7` leads to `/CertCheckComplete?id=7`.
  if (forward === '2') return { name: 'CertCheckComplete', query: { id, isCertList } }
}

export const CertDetail = passingOn(survey, CertificatePage)
