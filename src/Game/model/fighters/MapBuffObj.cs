namespace EmberWilds;

/// <summary>A buff that the player has chosen during a run.</summary>
public partial class MapBuffObj
{
    public GDEJiXianBuffRootData baseData;

    public ref GDEJiXianBuffRootData Record => ref baseData;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public float buff_val_1;

    public int curFloor = 1,
        // for scripts; the game itself has no use for it
        lastCount = 1;

    public ref int StackCount => ref curFloor;

    public MapBuffObj(GDEJiXianBuffRootData rootData)
    {
        Record = rootData;
        reset();
    }

    public void reset() => (buff_val_1, StackCount) = (Record.value_float, 1);
}
