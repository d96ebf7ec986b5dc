namespace EmberWilds;

/// <summary>Removes its object when the player's level is above a limit, so that only a beginner finds it.</summary>
public class M_HighLevelClose : Component
{
    public int showHighestLevel;

    protected override void Start()
    {
        if (Registry.Player?.curLevel > showHighestLevel)
            Object.Destroy();
    }
}
