/**
 * Where the open bet screen leaves its picker, so that a route above it can work on the same picks.
 * The picker stays the only owner of its state. One place for each kind of picker:
 *
 *     export const carPicker = pickerPlace<CarPicker>();
 *     useEffect(() => carPicker.offer(picker), [picker]);   // the bet screen
 *     const picker = carPicker.find();                      // the route above
 */
export function pickerPlace<Picker extends object>() {
  const open = new Set<Picker>();
  return {
    /** Others find the picker until the returned function is called. */
    offer(picker: Picker): () => void {
      open.add(picker);
      return () => {
        open.delete(picker);
      };
    },
    /** That of the newest bet screen; nothing while none is open. */
    find: (): Picker | undefined => [...open].at(-1),
  };
}
