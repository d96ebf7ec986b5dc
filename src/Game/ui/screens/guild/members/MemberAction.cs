namespace EmberWilds;

/// <summary>
/// The things that can be done to a member or an applicant. His row reports them to the window.
/// </summary>
public enum MemberAction
{
    /// <summary>The member was made the guild's leader.</summary>
    Transfer = 0,

    /// <summary>The leader has sent the member away.</summary>
    KickOut = 1,

    /// <summary>The player himself has left the guild.</summary>
    Quit = 2,

    /// <summary>The member was the leader, and was deposed.</summary>
    Impeach = 3,

    /// <summary>The application was turned down.</summary>
    Refuse = 4,

    /// <summary>The application was accepted.</summary>
    Agree = 5,
}
