namespace EmberWilds;

/// <summary>A zone that is gone on every later visit once the player has walked into it.</summary>
public sealed class OnceInALife : PlayerZone
{
    public string key = "";

    /// <summary>Also false on a map that is seen without an account.</summary>
    public bool IsToCome => Registry.Player != null && Util.HasNeverHappened(key);

    protected override void Start()
    {
        if (Registry.Player != null && !IsToCome)
            Object.Destroy();
    }

    protected override void PlayerEnters() => Util.MarkAsHappened(key);
}
