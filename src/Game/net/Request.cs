using System.Globalization;
using System.Text.Json;
using EmberWilds.Wire;

namespace EmberWilds;

/// <summary>Sends requests to the game server.</summary>
public static partial class Request
{
    /// <summary>How far the server's clock is ahead of this machine's, in seconds.</summary>
    public static long server_time_offset;

    public static string? AccessToken;

    private const string SaveUpload = "user.savePlayerBigData";

    /// <summary>A request as it was first written. When it fails, it is sent again unchanged.</summary>
    private sealed record Message(string Address, Lazy<WebLetter> Letter, Promise<JsonElement> Promise)
    {
        public int retryTimes;
    }

    /// <summary>
    /// This machine's time in the game's calendar, which is eight hours ahead of UTC, wherever the player is.
    /// </summary>
    private static long MachineTime => ClacUtil.timeToInt(DateTime.UtcNow.AddHours(8));

    /// <summary>
    /// Sends a request. Without a server's address it ends at once, as if the server couldn't be reached.
    /// </summary>
    public static Promise<JsonElement> send(string url, Dictionary<string, string>? parameters)
    {
        var promise = new Promise<JsonElement>();
        if (Build_Set.ServerInPlay.Length == 0)
        {
            promise.EndUnreached();
            return promise;
        }
        string address = Build_Set.ServerInPlay + url;
        List<KeyValuePair<string, string>> fields = [.. parameters ?? []];
        if (AccessToken != null)
            fields.Add(new("token", AccessToken));
        if (Build_Set.is_open_log)
            Log.Note($"请求URL:{address}\n参数:{Secrets.Hide(WireForm.Join(fields))}");
        var message = new Message(address, Seal(fields, isUpload: url == SaveUpload), promise);
        if (TellsOfChange(url))
            World.Current.Preferences.WhenWritten(() => Post(message));
        else
            Post(message);
        return promise;
    }

    /// <summary>
    /// Whether a request tells the server of a change, such as an order handed out. Such a change must be saved here
    /// first, or a crash could undo it here while the server keeps it.
    /// </summary>
    private static bool TellsOfChange(string request)
    {
        bool isQuestion = request.Contains(".get") || request.Contains(".pull");
        bool isLogin = request.StartsWith("account.", StringComparison.Ordinal);
        return !isQuestion && !isLogin && request != SaveUpload;
    }

    /// <summary>
    /// Writes, enciphers and signs a request on another thread, because a whole save would hold up a frame. All that it
    /// needs to know of the game is read here, on the main thread.
    /// </summary>
    /// <param name="isUpload">Whether the request brings the save to the server, which takes long on a slow line.</param>
    private static Lazy<WebLetter> Seal(List<KeyValuePair<string, string>> fields, bool isUpload)
    {
        var cipher = AESEncryption.Cipher;
        int keyIdx = Random.Shared.Next(WireKeys.Count);
        long seconds = MachineTime + server_time_offset;
        string version = Build_Set.client_version_float.ToString("G7", CultureInfo.InvariantCulture),
            device = Registry.DeviceType.ToString();
        string channel = Registry.ChannelNumber,
            media = Registry.media;
        return new(() =>
        {
            string body = cipher.ToBody(WireForm.Join(fields), keyIdx);
            return new(
                body,
                [
                    new("Content-Type", "application/json"),
                    new("vorn-version", version),
                    new("vorn-lang", "cn"),
                    new("vorn-device", device),
                    new("channel-no", channel),
                    new("media", media),
                    new(WireCipher.SignatureHeader, cipher.Sign(seconds, body)),
                    new(WireCipher.TimeHeader, seconds.ToString(CultureInfo.InvariantCulture)),
                    new(WireCipher.KeyHeader, KeyHeader(keyIdx)),
                ]
            )
            {
                Patience = Web.ReplyTimeout + (isUpload ? TimeToUpload(body.Length) : TimeSpan.Zero),
            };
        });
    }

    /// <summary>A second for each KB, up to the two minutes for which the server listens.</summary>
    private static TimeSpan TimeToUpload(int bytes) => TimeSpan.FromSeconds(Math.Min(bytes >> 10, 120));

    private static void Post(Message message) =>
        World.Current.Web.Post(message.Address, () => message.Letter.Value, reply => Hear(message, reply));

    public static string CreateMD5(string input) => WireCipher.Md5(input);

    private static string KeyHeader(int keyIdx)
    {
        var signs = new char[WireCipher.KeyHeaderLength];
        for (int i = 0; i < signs.Length; i++)
            signs[i] = Consts.char_pool[Random.Shared.Next(Consts.char_pool.Length)];
        signs[WireCipher.KeyAt] = (char)('0' + keyIdx);
        return new string(signs);
    }
}
