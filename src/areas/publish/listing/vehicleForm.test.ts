import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { emptyVehicleFields, type VehicleFieldValues } from '@/areas/forum/listings/vehicleFields'
import { buildVehicleRows } from '@/areas/forum/listings/vehicleRows'
import { readBoardPost } from '@/areas/forum/posts/forumPost'
import VehicleFields from './VehicleFields.vue'

const car: VehicleFieldValues = {
  vehicle_brand: 'toyota',
  vehicle_model: 'prius',
  vehicle_year: '2015',
  vehicle_mileage: '62000',
  vehicle_inspection_status: 'valid',
  vehicle_inspection_month: '2027-03',
  vehicle_repair_history: 'yes',
}

function onForm(modelValue: VehicleFieldValues): string {
  const form = mount(VehicleFields, { props: { modelValue } })
  return form.html() + form.findAll('input').map(({ element }) => element.value)
}

function onPost(fields: VehicleFieldValues): string {
  const post = readBoardPost({ category_code: 'cars', sub_category_code: 'car', intent_code: 'sell', ...fields })
  return JSON.stringify(buildVehicleRows(post, `${fields.vehicle_brand} ${fields.vehicle_model}`))
}

const none: Record<string, unknown> = { ...emptyVehicleFields() }

test.each(Object.keys(car))('%s has its input on the form and its fact on the post', (field) => {
  const without = { ...car, [field]: none[field] }
  expect(onForm(without)).not.toBe(onForm(car))
  expect(onPost(without)).not.toBe(onPost(car))
})
