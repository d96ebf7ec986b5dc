/*
 * Pairs a buff's record with its stack count, which starts at 1; reset reads value_float from
 * Record, so Record is set first.
 */
namespace EmberWilds;

public partial class MapBuffObj
{
    public GDEJiXianBuffRootData baseData;

    public ref GDEJiXianBuffRootData Record => ref baseData;

    public float buff_val_1;

    public int curFloor = 1,
        lastCount = 1;

    public ref int StackCount => ref curFloor;

    public MapBuffObj(GDEJiXianBuffRootData rootData)
    {
        Record = rootData;
        reset();
    }

    public void reset() => (buff_val_1, StackCount) = (Record.value_float, 1);
}
