namespace EmberWilds;

/// <summary>What only a beginner finds.</summary>
public class M_HighLevelClose : Component
{
    /// <summary>The highest level at which one still finds it.</summary>
    public int showHighestLevel;

    protected override void Start()
    {
        if (Registry.Player?.curLevel > showHighestLevel)
            Object.Destroy();
    }
}
