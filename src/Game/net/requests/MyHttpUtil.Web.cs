/*
 * Fetches JSON from any web address, in two ways. BaseRequest blocks its caller until the answer
 * is there, while WWWLoad returns and hears the reply in a callback. Both log an answer that isn't
 * JSON, but only BaseRequest has a callback for failure.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>
    /// Shared by all calls of BaseRequest. When its time runs out, Send throws a
    /// TaskCanceledException, which is handled there like a lost connection.
    /// </summary>
    private static readonly HttpClient Plain = new() { Timeout = Web.ReplyTimeout };

    /// <summary>Sends a request and waits for the answer, so the game stands still meanwhile.</summary>
    public static void BaseRequest(
        string url,
        Dictionary<string, string>? parameters,
        Action<JsonElement>? succCallBack,
        Action? errorCallBack
    )
    {
        // The fields travel in the address although the request is a POST. Without fields the text
        // is empty and the address gets no question mark.
        string fields = string.Join('&', (parameters ?? []).Select(field => $"{field.Key}={field.Value}"));
        Log.Note(" 提交 " + Secrets.Hide(fields));
        JsonElement data;
        try
        {
            using var reply = Plain.Send(
                new HttpRequestMessage(HttpMethod.Post, fields.Length > 0 ? $"{url}?{fields}" : url)
            );
            data = JsonSerializer.Deserialize<JsonElement>(reply.Content.ReadAsStream());
        }
        catch (Exception error)
            when (error
                    is HttpRequestException
                        or TaskCanceledException
                        or JsonException
                        or InvalidOperationException
                        or UriFormatException
            )
        {
            Log.Warn("the answer of the web can't be used: " + error.Message);
            errorCallBack?.Invoke();
            return;
        }
        // Stands outside the try, so an exception from the callback reaches the caller and isn't
        // taken for a failed request.
        succCallBack?.Invoke(data);
    }

    public static void WWWLoad(string url, Action<JsonElement>? succCallBack) =>
        World.Current.Web.Get(
            url,
            reply =>
            {
                // A failed reply never reaches the callback, so no caller may wait for it.
                if (!reply.IsGood)
                    return;
                JsonElement data;
                try
                {
                    data = JsonSerializer.Deserialize<JsonElement>(reply.Text);
                }
                catch (JsonException error)
                {
                    Log.Warn("the answer of the web can't be used: " + error.Message);
                    return;
                }
                succCallBack?.Invoke(data);
            }
        );
}
