namespace EmberWilds;

/// <summary>The guild's announcement. On its way and on the server other signs stand for "%".</summary>
public static class Announcement
{
    private const string Percent = "&*$";

    public const int Longest = 400,
        LongestSent = Longest * 3;

    public static string ToSend(string text) => text.Replace("%", Percent);

    public static string ToRead(string sent) => sent.Replace(Percent, "%");
}
