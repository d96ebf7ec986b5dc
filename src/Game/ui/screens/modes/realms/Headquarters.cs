namespace EmberWilds;

/// <summary>The headquarters of the monsters, one of the two secret realms.</summary>
public static class Headquarters
{
    private const int OpenAtProficiency = 3;

    public static bool AreOpen => Registry.Account.MeetingProficiency >= OpenAtProficiency;

    public static string? OpensAt =>
        AreOpen ? null : LangUtil.getStr("讨伐熟练度{0}级开启", $"{OpenAtProficiency}");
}
