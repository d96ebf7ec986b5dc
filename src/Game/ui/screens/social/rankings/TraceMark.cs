namespace EmberWilds;

/// <summary>What a guest has done while the player was away.</summary>
public enum GuestDeed
{
    Visit,
    Like,

    /// <summary>The guest has asked the player to fight beside him.</summary>
    Invitation,
}

/// <summary>The sign at the beginning of a line in the guest book, which shows what the guest did.</summary>
public sealed class TraceMark : Component
{
    /// <summary>The signs, one for each <see cref="GuestDeed"/>.</summary>
    [Count(3)]
    public SceneObject[] signs;

    public void Show(GuestDeed trace)
    {
        foreach (var (i, sign) in signs.Index())
            sign.Active = i == (int)trace;
    }
}
