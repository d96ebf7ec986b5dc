namespace EmberWilds;

/// <summary>Hides its object until the player has found a diary.</summary>
public sealed class AfterDiary : Component
{
    public string diary = "";

    protected override void Start()
    {
        if (Registry.Player != null && !SaveUtil.getUnlockDiary().Split('|').Contains(diary))
            Object.Active = false;
    }
}
