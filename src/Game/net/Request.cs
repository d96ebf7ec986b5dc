using System.Text.Json;

namespace EmberWilds;

/// <summary>Sends requests to the game server and understands its replies.</summary>
public static partial class Request
{
    /// <summary>The server's clock less this machine's, in seconds.</summary>
    public static long server_time_offset;

    /// <summary>The login's token; it goes with every later request.</summary>
    public static string? AccessToken;
    public static DateTime last_time_out_time = DateTime.MinValue;
    public static int cur_time_out_count;

    public static Promise<JsonElement> send(string url, Dictionary<string, string>? param_data) => NotBuilt.Yet<Promise<JsonElement>>();
    public static string CreateMD5(string input) => NotBuilt.Yet<string>();
}
