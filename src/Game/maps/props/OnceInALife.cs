namespace EmberWilds;

/// <summary>A zone that the player enters once in his life.</summary>
public sealed class OnceInALife : PlayerZone
{
    public string key = "";

    public bool IsToCome => Registry.Player != null && Util.HasNeverHappened(key);

    protected override void Start()
    {
        if (Registry.Player != null && !IsToCome)
            Object.Destroy();
    }

    protected override void PlayerEnters() => Util.MarkAsHappened(key);
}
