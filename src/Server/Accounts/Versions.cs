using System.Globalization;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Accounts;

/// <summary>Tells a game whether it has to fetch a newer version before it goes on.</summary>
internal static class Versions
{
    /// <summary>A program that is too old gets no patch, since the patch would make the program look new.</summary>
    public static Reply Compare(Call call)
    {
        var patch = call.Settings.Patch;
        bool isOld =
            patch is { IsOffered: true }
            && !IsProgramTooOld(call)
            && Number(call["version"]) is { } version
            && version < patch.Version;
        return new() { ["update"] = isOld ? 1 : 0, ["url"] = isOld ? patch!.Url : "" };
    }

    /// <summary>A game that doesn't send its program's version counts as too old.</summary>
    public static bool IsProgramTooOld(Call call) =>
        call.Settings.Program is { } oldest && !(Number(call["program"]) >= oldest.Version);

    private static double? Number(string version) =>
        double.TryParse(version.Trim(), CultureInfo.InvariantCulture, out double number) ? number : null;
}
