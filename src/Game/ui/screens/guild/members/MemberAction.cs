namespace EmberWilds;

/// <summary>What has been done to a member or an applicant, as his row tells the window.</summary>
public enum MemberAction
{
    /// <summary>He was made the guild's leader.</summary>
    Transfer = 0,

    KickOut = 1,
    Quit = 2,
    Impeach = 3,
    Refuse = 4,
    Agree = 5,
}
