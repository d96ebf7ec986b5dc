using System.Globalization;
using EmberWilds.Server.Calls;

namespace EmberWilds.Server.Accounts;

/// <summary>Whether a game has to fetch something before it goes on.</summary>
internal static class Versions
{
    /// <summary>Tells a game that is too old for the server's patch where to fetch it.</summary>
    public static Reply Compare(Call call)
    {
        bool isOld =
            call.Settings.Patch is { } patch
            && double.TryParse(call["version"].Trim(), CultureInfo.InvariantCulture, out double version)
            && version < patch.Version;
        return new() { ["update"] = isOld ? 1 : 0, ["url"] = isOld ? call.Settings.Patch!.Url : "" };
    }
}
