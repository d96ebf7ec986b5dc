namespace EmberWilds;

/// <summary>Hides its object from a player who hasn't found a diary.</summary>
public sealed class AfterDiary : Component
{
    public string diary = "";

    protected override void Start()
    {
        if (Registry.Player != null && !SaveUtil.getUnlockDiary().Split('|').Contains(diary))
            Object.Active = false;
    }
}
