namespace EmberWilds;

/// <summary>What somebody did for the player while he was away.</summary>
public enum GuestDeed
{
    /// <summary>He has come to the player's shelter.</summary>
    Visit,

    /// <summary>He has liked the player in a ranking.</summary>
    Like,

    /// <summary>He has asked the player to fight beside him.</summary>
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
