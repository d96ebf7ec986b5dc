namespace EmberWilds;

/// <summary>What only a beginner finds.</summary>
public class M_HighLevelClose : Component
{
    public int showHighestLevel;

    protected override void Start()
    {
        if (Registry.playerObj?.curLevel > showHighestLevel)
            Object.Destroy();
    }
}
