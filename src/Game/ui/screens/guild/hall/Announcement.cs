namespace EmberWilds;

/// <summary>Rules for the guild's announcement. The server stores each "%" as three other characters.</summary>
public static class Announcement
{
    private const string Percent = "&*$";

    /// <summary>The greatest length in characters, as the leader writes it.</summary>
    public const int Longest = 400;

    /// <summary>
    /// The greatest length in characters as it is sent, with three characters in the place of each "%".
    /// </summary>
    public const int LongestSent = Longest * 3;

    public static string ToSend(string text) => text.Replace("%", Percent);

    public static string ToRead(string sent) => sent.Replace(Percent, "%");
}
