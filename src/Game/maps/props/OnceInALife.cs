namespace EmberWilds;

/// <summary>A zone that the player enters once in his life.</summary>
public sealed class OnceInALife : PlayerZone
{
    public string key = "";

    /// <summary>
    /// Whether what begins here has to be seen to its end. A player who quits in the middle then meets it once more.
    /// </summary>
    public bool untilItsEnd;

    public bool IsToCome => Registry.Player != null && Util.HasNeverHappened(key);

    protected override void Start()
    {
        if (Registry.Player != null && !IsToCome)
            Object.Destroy();
    }

    public void NoteAsOver() => Util.MarkAsHappened(key);

    protected override void PlayerEnters()
    {
        if (!untilItsEnd)
            NoteAsOver();
    }
}
