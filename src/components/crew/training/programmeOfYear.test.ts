/*
 * Runs `programmeOfYear` on one mixed list of types and trainings and compares the blocks as plain
 * texts.
 */
import { expect, test } from 'vitest'
import { loadTexts } from '@/lang'
import type { ContentLine } from './contents'
import { programmeOfYear } from './programmeOfYear'

/**
 * A line without a label would print "undefined", which is fine here because `programmeOfYear`
 * labels all its lines.
 */
const textOf = (line: ContentLine) => ('text' in line ? `${line.label}：${line.text}` : line.label)

test('groups trainings by type, shows the methods for each training of type 4, and keeps trainings without a type', async () => {
  // The expected texts contain translated labels, so the translations must be loaded first.
  await loadTexts()
  // Ids mix numbers and strings on purpose: type 1 must find the training with '1'. Type '7' has
  // no row of its own, so its training comes last, and the row without content is dropped.
  const blocks = programmeOfYear([
    { trainingTypeId: 1, trainingType: '安全', trainingMethodsAndRequirements: '实操' },
    { trainingTypeId: '4', trainingType: '其他', trainingMethodsAndRequirements: '不显示' },
    { trainingTypeId: 4, trainingContent: '压载水', trainingMethodsAndRequirements: '视频' },
    { trainingTypeId: '1', crewMonth: '3月', trainingContent: '救生艇', trainingMethodsAndRequirements: '不显示' },
    { trainingTypeId: '7', crewMonth: '5月', trainingContent: '没有类型', trainingMethodsAndRequirements: '授课' },
    { trainingContent: '没有编号' },
    { trainingTypeId: null, trainingContent: null },
  ])
  const textsOf = (entries: ContentLine[][]) => entries.map((entry) => entry.map(textOf))
  expect(blocks.map(({ title, subtitle, entries }) => [title, subtitle, textsOf(entries)])).toEqual([
    ['培训类型：安全', '培训方式及要求：实操', [['月份：3月', '培训内容：救生艇']]],
    ['培训类型：其他', undefined, [['培训内容：压载水', '培训方式及要求：视频']]],
    [undefined, undefined, [['月份：5月', '培训内容：没有类型', '培训方式及要求：授课'], ['培训内容：没有编号']]],
  ])
})
