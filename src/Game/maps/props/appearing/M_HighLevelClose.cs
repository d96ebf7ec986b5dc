namespace EmberWilds;

/// <summary>Something that only a beginner finds.</summary>
public class M_HighLevelClose : Component
{
    /// <summary>The player's highest level at which it is still there.</summary>
    public int showHighestLevel;

    protected override void Start()
    {
        if (Registry.Player?.curLevel > showHighestLevel)
            Object.Destroy();
    }
}
