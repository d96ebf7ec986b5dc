/*
 * Sends signed calls to cloud functions and hands their result to a callback. CallHttpURL checks
 * the settings, SignedForm builds and signs the fields, LoadFunction posts them, and ResultIn
 * picks the result out of the reply. Failures end in the callback as false with empty text, not as
 * exceptions. The settings are public static fields read at each call, so a change counts from the
 * next call on.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Calls cloud functions. In an installation without keys for them, every call fails.</summary>
public static class MyHttpRequest
{
    /// <summary>
    /// SecretKey and endpoint must both be filled before CallHttpURL sends anything.
    /// </summary>
    public static string SecretId = "",
        SecretKey = "",
        endpoint = "";
    /// <summary>
    /// SignMethod must be one that SignHelper.Sign can compute. ReqMethod only enters the signed
    /// text; LoadFunction posts a form whatever it says.
    /// </summary>
    public static string action = "Invoke",
        version = "2018-04-16",
        rengion = "ap-guangzhou",
        SignMethod = SignHelper.SIGN_SHA256,
        ReqMethod = "POST",
        Path = "/";

    /// <summary>
    /// Calls a cloud function. The callback gets whether the call has worked, and what the function returned.
    /// </summary>
    public static void InvokeFunction(string functionName, string jsonData, Action<bool, string>? callBack) =>
        CallHttpURL(functionName, jsonData, callBack);

    public static void CallHttpURL(string functionName, string jsonData, Action<bool, string>? callBack)
    {
        // Here the callback runs before the method returns, not later as after a real call.
        if (SecretKey.Length == 0 || endpoint.Length == 0)
        {
            Log.Warn($"{functionName}: this installation has no cloud functions");
            callBack?.Invoke(false, "");
            return;
        }
        // The random number and the time are passed in, so SignedForm gives the same signature for
        // the same input. The division cuts milliseconds to whole seconds: 5999 becomes 5.
        LoadFunction(
            $"https://{endpoint}?",
            SignedForm(functionName, jsonData, Random.Shared.Next(), ToTimestamp() / 1000),
            callBack
        );
    }

    /// <summary>Returns the fields of a call with their signature, which covers all other fields in the order of their names.</summary>
    public static List<KeyValuePair<string, string>> SignedForm(
        string functionName,
        string jsonData,
        int nonce,
        long seconds
    )
    {
        List<KeyValuePair<string, string>> form = [new("FunctionName", functionName)];
        // Empty data leaves the field out of the form and thus out of the signature too.
        if (jsonData.Length > 0)
            form.Add(new("ClientContext", jsonData));
        form.AddRange([
            new("Action", action),
            new("Nonce", nonce.ToString(CultureInfo.InvariantCulture)),
            new("Timestamp", seconds.ToString(CultureInfo.InvariantCulture)),
            new("Version", version),
            new("SecretId", SecretId),
            new("Region", rengion),
            new("SignatureMethod", SignMethod),
        ]);
        // Ordinal order doesn't depend on the machine's language: Action, ClientContext,
        // FunctionName, Nonce and so on. A name that is in the form twice would make the inner
        // dictionary throw.
        var sorted = new SortedDictionary<string, string>(
            new Dictionary<string, string>(form),
            StringComparer.Ordinal
        );
        // Added after the sorted copy was made, so the signature doesn't cover itself. The form
        // keeps its own order; only the signed text is sorted.
        form.Add(
            new(
                "Signature",
                SignHelper.Sign(
                    SecretKey,
                    SignHelper.MakeSignPlainText(sorted, ReqMethod, endpoint, Path),
                    SignMethod
                )
            )
        );
        return form;
    }

    public static void LoadFunction(
        string url,
        List<KeyValuePair<string, string>> form,
        Action<bool, string>? callBack
    ) =>
        World.Current.Web.PostForm(
            url,
            form,
            reply =>
            {
                // Null alone stands for failure. An empty result still counts as success and
                // arrives as true with empty text.
                string? result = reply.HasReachedServer ? ResultIn(reply.Text) : null;
                callBack?.Invoke(result != null, result ?? "");
            }
        );

    /// <summary>
    /// From {"Response":{"Result":{"RetMsg":"ok"}}} it returns "ok". A response with "Error" gives
    /// null without a log entry; text that isn't JSON, or a missing "Response" or "Result", gives
    /// null and a warning.
    /// </summary>
    private static string? ResultIn(string reply)
    {
        try
        {
            var response = JsonSerializer.Deserialize<JsonElement>(reply).GetProperty("Response");
            return response.Has("Error") ? null : response.GetProperty("Result").Text("RetMsg");
        }
        catch (Exception error)
            when (error is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            Log.Warn("a cloud function's reply can't be read: " + error.Message);
            return null;
        }
    }

    /// <summary>The time now, in milliseconds since 1970.</summary>
    public static long ToTimestamp() =>
        (long)
            Math.Round(
                (DateTime.UtcNow - DateTime.UnixEpoch).TotalMilliseconds,
                MidpointRounding.AwayFromZero
            );

    /// <summary>Does nothing; a script can replace it.</summary>
    public static void HotFixTest() { }
}
