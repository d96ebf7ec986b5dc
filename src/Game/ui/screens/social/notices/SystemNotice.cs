using System.Globalization;

namespace EmberWilds;

/// <summary>A notice of the server itself.</summary>
/// <param name="Text">The text of the notice, with "{0}" and "{1}" in place of the times.</param>
/// <param name="Times">The times, in seconds of Unix time.</param>
public sealed record SystemNotice(string Kind, string Text, long[] Times)
{
    /// <summary>The kind of a notice that names a start and an end, and is over after the end.</summary>
    public const string Between = "1";

    /// <summary>The kind of a notice that names only an end, and counts down to it.</summary>
    public const string Until = "2";

    /// <summary>The kind of a notice that names no time, and is never over.</summary>
    public const string Always = "3";

    public static SystemNotice? Read(string message)
    {
        string[] fields = message.Split('|');
        int times = fields[0] switch
        {
            Between => 2,
            Until => 1,
            _ => 0,
        };
        if (fields.Length < 2 + times)
            return null;
        var read = new long[times];
        for (int i = 0; i < times; i++)
            if (
                !long.TryParse(fields[2 + i], CultureInfo.InvariantCulture, out read[i])
                || read[i] is < 0 or > uint.MaxValue
            )
                return null;
        return new(Kind: fields[0], Text: fields[1], read);
    }

    public bool IsOver(DateTime now) => Times.Length > 0 && ClacUtil.intToTime(Times[^1]) < now;

    public string ShownAt(DateTime now) =>
        Kind switch
        {
            Between => Text.Replace("{0}", ClacUtil.intToTimeStr(Times[0]))
                .Replace("{1}", ClacUtil.intToTimeStr(Times[1])),
            // The time that is left, such as "3小时20分钟"
            Until => Text.Replace("{0}", ClacUtil.twoTimeSkipMin2(ClacUtil.intToTime(Times[0]), now)),
            Always => Text,
            _ => "",
        };
}
