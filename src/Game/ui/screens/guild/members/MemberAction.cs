namespace EmberWilds;

/// <summary>The things that can be done to a member or an applicant.</summary>
public enum MemberAction
{
    /// <summary>The member was made the guild's leader.</summary>
    Transfer = 0,

    KickOut = 1,
    Quit = 2,

    /// <summary>The member was the leader, and was deposed.</summary>
    Impeach = 3,

    Refuse = 4,
    Agree = 5,
}
