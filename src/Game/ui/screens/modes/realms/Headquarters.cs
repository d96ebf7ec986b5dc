namespace EmberWilds;

/// <summary>
/// The headquarters of the monsters, one of the two secret realms. In the other realm the player breaks up meetings
/// of monsters. The headquarters open once he has some proficiency in that.
/// </summary>
public static class Headquarters
{
    private const int OpenAtProficiency = 3;

    public static bool AreOpen => Registry.Account.MeetingProficiency >= OpenAtProficiency;

    /// <summary>When the headquarters open, in words; null once they are open.</summary>
    public static string? OpensAt =>
        AreOpen ? null : LangUtil.getStr("讨伐熟练度{0}级开启", $"{OpenAtProficiency}");
}
