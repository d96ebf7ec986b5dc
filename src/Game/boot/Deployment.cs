using System.Text.Json;

namespace EmberWilds;

/// <summary>Addresses that belong to the place where the game is run, not to the game. Those of servers and folders end with "/"; "" = there is none.</summary>
public static class Deployment
{
    /// <summary>The server of all who play on no other one of these. A game that is played alone has its own server's address here.</summary>
    public static string GeneralServer = "";

    /// <summary>The server belongs to this game alone, and keeps its data beside the save.</summary>
    public static bool HasOwnServer;

    /// <summary>The player has gone on in a newer version of the game: this one would lose what it doesn't know.</summary>
    public static bool NeedsNewerGame;

    /// <summary>What the player has to mend before the game's own server can start.</summary>
    public static string ServerFault = "";

    /// <summary>The server of a few sales channels, whose players are asked to move their data. Only a build for such a channel sets it.</summary>
    public static string SpecialServer = "";

    /// <summary>A build made for this server stays with it, whatever its channel. Only a test build sets it.</summary>
    public static string TestServer = "";

    /// <summary>Where players of <see cref="SpecialServer"/> move their data to another server.</summary>
    public static string DataMovePage = "";

    /// <summary>The folder of pages on privacy, licence and children.</summary>
    public static string LegalPages = "";

    public static string HelpPage = "";

    /// <summary>The folder of the large files that a phone loads after it has installed the game. Only a build for phones sets it.</summary>
    public static string ExpansionFiles = "";

    /// <summary>Names the three web pages above; lies beside the game.</summary>
    public const string PagesFile = "Pages.json";

    /// <summary>Takes the addresses of the publisher's web pages from a file in <paramref name="folder"/>, if there is one.</summary>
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

    /// <summary>The players of this server are asked to move.</summary>
    public static bool AsksPlayersToMove =>
        SpecialServer.Length > 0
        && Build_Set.ServerInPlay.StartsWith(SpecialServer.TrimEnd('/'), StringComparison.Ordinal);
}
