using System.ComponentModel;
using System.Diagnostics;

namespace EmberWilds;

public static class WebPage
{
    /// <summary>Opens an address that was found safe. Tests replace it.</summary>
    public static Action<string> Browser = address =>
        Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();

    /// <summary>
    /// Whether an address is a web page. Nothing else may be opened: addresses come from outside, and the system would also run a program that
    /// one of them names.
    /// </summary>
    public static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var page)
        && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps);

    public static void Open(string address)
    {
        if (!IsSafe(address))
        {
            Log.Warn($"\"{address}\" is no web page");
            return;
        }
        try
        {
            Browser(new Uri(address).AbsoluteUri);
        }
        catch (Exception error) when (error is Win32Exception or InvalidOperationException)
        {
            Log.Warn($"{address} can't be shown: {error.Message}");
        }
    }
}
