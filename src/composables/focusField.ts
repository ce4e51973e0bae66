/** To the field with this name, or the first one of the group that `data-field` names. False where there is none. */
export function focusField(name: string): boolean {
  const places = document.querySelectorAll<HTMLElement>(`[name="${name}"], [data-field="${name}"]`)
  // A page below may have a field of the same name.
  const place = [...places].find((field) => !field.closest('[inert]'))
  const control = place?.matches('[name]') ? place : place?.querySelector<HTMLElement>('input, textarea, button')
  control?.focus()
  return !!control
}
