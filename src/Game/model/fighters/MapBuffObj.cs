namespace EmberWilds;

/// <summary>A buff picked during a run.</summary>
public partial class MapBuffObj
{
    public GDEJiXianBuffRootData baseData;
    public float buff_val_1;
    public int curFloor = 1,
        lastCount = 1;

    public MapBuffObj(GDEJiXianBuffRootData rootData)
    {
        baseData = rootData;
        reset();
    }

    public void reset() => (buff_val_1, curFloor) = (baseData.value_float, 1);
}
