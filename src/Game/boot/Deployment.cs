using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// Addresses that depend on where the game is run. Addresses of servers and folders end with "/"; "" means that there
/// is no such address.
/// </summary>
public static class Deployment
{
    /// <summary>The server for all players who belong to none of the other servers below.</summary>
    public static string GeneralServer = "";

    /// <summary>Whether the server belongs to this game alone, and keeps its data beside the save.</summary>
    public static bool HasOwnServer;

    /// <summary>
    /// Whether the player has already played on in a newer version of the game. This older version would lose the data
    /// that it doesn't know.
    /// </summary>
    public static bool NeedsNewerGame;

    public static string ServerFault = "";

    /// <summary>The server of a few sales channels, whose players are asked to move their data.</summary>
    public static string SpecialServer = "";

    /// <summary>The server of a test build.</summary>
    public static string TestServer = "";

    /// <summary>The page on which players of <see cref="SpecialServer"/> move their data to another server.</summary>
    public static string DataMovePage = "";

    /// <summary>The folder of the web pages on privacy, license and children.</summary>
    public static string LegalPages = "";

    public static string HelpPage = "";

    public static string ExpansionFiles = "";

    /// <summary>The file in the content's folder that has three of the addresses above.</summary>
    public const string PagesFile = "Pages.json";

    public static void ReadPageAddresses(string folder)
    {
        string file = Path.Combine(folder, PagesFile);
        if (!File.Exists(file))
            return;
        try
        {
            var pages = JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllText(file)) ?? [];
            string legal = pages.GetValueOrDefault(nameof(LegalPages)) ?? "";
            LegalPages = legal.Length == 0 ? "" : legal.TrimEnd('/') + "/";
            HelpPage = pages.GetValueOrDefault(nameof(HelpPage)) ?? "";
            DataMovePage = pages.GetValueOrDefault(nameof(DataMovePage)) ?? "";
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{file} can't be read", error);
        }
    }

    public static bool AsksPlayersToMove =>
        SpecialServer.Length > 0
        && Build_Set.ServerInPlay.StartsWith(SpecialServer.TrimEnd('/'), StringComparison.Ordinal);
}
