namespace EmberWilds;

/// <summary>What somebody did for the player while he was away.</summary>
public enum GuestDeed
{
    Visit,
    Like,
    Invitation,
}

/// <summary>The line of an entry in the guest book; its sign tells at a glance what somebody did.</summary>
public sealed class TraceMark : Component
{
    /// <summary>One for each <see cref="GuestDeed"/>.</summary>
    [Count(3)]
    public SceneObject[] signs;

    public void Show(GuestDeed trace)
    {
        foreach (var (i, sign) in signs.Index())
            sign.Active = i == (int)trace;
    }
}
