namespace EmberWilds;

/// <summary>
/// The headquarters of the monsters. They share a window with the monsters' meetings, and open once the player
/// has some proficiency in breaking up these meetings.
/// </summary>
public static class Headquarters
{
    private const int OpenAtProficiency = 3;

    public static bool AreOpen => Registry.Account.MeetingProficiency >= OpenAtProficiency;

    /// <summary>When the headquarters open, in words; null once they are open.</summary>
    public static string? OpensAt =>
        AreOpen ? null : LangUtil.getStr("讨伐熟练度{0}级开启", $"{OpenAtProficiency}");
}
