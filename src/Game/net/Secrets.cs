/*
 * Masks the values of the listed names in a text, first as form fields, then as JSON members.
 */
using System.Text.RegularExpressions;

namespace EmberWilds;

/// <summary>Keeps logins and device ids out of the log.</summary>
public static partial class Secrets
{
    private const string Names = "token|sdkToken|access_token|mac|imei|oaid|androidId|new_caid|last_caid|ip";

    public static string Hide(string text) => InJson().Replace(InForm().Replace(text, "$1=…"), "$1:\"…\"");

    /// <summary>
    /// "token=abc&amp;id=5" becomes "token=…&amp;id=5".
    /// </summary>
    [GeneratedRegex($"(?<=^|[?&])({Names})=[^&\\s]*")]
    private static partial Regex InForm();

    /// <summary>
    /// An unquoted value is masked too: "mac":12 becomes "mac":"…".
    /// </summary>
    [GeneratedRegex("(\"(?:" + Names + ")\")\\s*:\\s*(\"(?:\\\\.|[^\"\\\\])*\"|[^,}\\s]+)")]
    private static partial Regex InJson();
}
