/*
 * Computes the signature that MyHttpRequest adds to its calls. MakeSignPlainText puts method,
 * host, path and the fields from BuildParamStr into one text, and Sign turns that text into a
 * keyed hash in Base64. The other two methods are plain hash helpers that this path doesn't use.
 */
using System.Security.Cryptography;
using System.Text;

namespace EmberWilds;

/// <summary>Signs requests to cloud functions.</summary>
public static class SignHelper
{
    public const string SIGN_SHA1 = "HmacSHA1",
        SIGN_SHA256 = "HmacSHA256",
        SIGN_TC3SHA256 = "TC3-HMAC-SHA256";

    /// <summary>
    /// POST, host "h", path "/" and the fields A=1 and B=2 give "POSTh/?A=1&amp;B=2".
    /// </summary>
    public static string MakeSignPlainText(
        SortedDictionary<string, string> requestParams,
        string requestMethod,
        string requestHost,
        string requestPath
    ) => $"{requestMethod}{requestHost}{requestPath}?{BuildParamStr(requestParams, requestMethod)}";

    /// <summary>
    /// The order comes from the dictionary's own comparer, so the caller decides it. Values go in
    /// unescaped, and requestMethod has no influence.
    /// </summary>
    public static string BuildParamStr(SortedDictionary<string, string> requestParams, string requestMethod) =>
        string.Join('&', requestParams.Select(pair => $"{pair.Key}={pair.Value}"));

    public static string Sign(string signKey, string text, string SignatureMethod)
    {
        byte[] key = Encoding.UTF8.GetBytes(signKey),
            message = Encoding.UTF8.GetBytes(text);
        // Any other method, SIGN_TC3SHA256 included, gives empty text and no exception.
        return SignatureMethod switch
        {
            SIGN_SHA256 => Convert.ToBase64String(HMACSHA256.HashData(key, message)),
            SIGN_SHA1 => Convert.ToBase64String(HMACSHA1.HashData(key, message)),
            _ => "",
        };
    }

    /// <summary>
    /// Gives 64 lower-case hex digits.
    /// </summary>
    public static string SHA256Hex(string s) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(s)));

    public static byte[] HmacSHA256(byte[] key, byte[] msg) => HMACSHA256.HashData(key, msg);
}
