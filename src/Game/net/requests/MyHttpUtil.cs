using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>Every request of the game to its server, a method each.</summary>
/// <remarks>One file a topic. A request that nobody answers ends silently: the network veil tells the player.</remarks>
public static partial class MyHttpUtil
{
    private const string NetworkError = "通信失败，请确保网络通畅";

    /// <summary>What a failure hears when nobody has answered.</summary>
    private static readonly TimeoutException NobodyAnswered = new("nobody answers");

    /// <summary>Fields go out in this order. "keys" names those that a request is about: the server reads it only for profiles and copies of the save.</summary>
    private static Dictionary<string, string> Fields(params ReadOnlySpan<(string Name, string Value)> fields)
    {
        var all = new Dictionary<string, string>();
        foreach (var (name, value) in fields)
            all.Add(name, value);
        return all;
    }

    /// <summary>Sends a request for which nobody has to wait.</summary>
    private static Promise<JsonElement> Ask(
        string method,
        Dictionary<string, string>? fields = null,
        Action<JsonElement>? success = null,
        Action<Exception>? failure = null
    ) =>
        ServerService
            .request(method, fields)
            .Then(data => Guard(FailurePrefix(method), () => success?.Invoke(data)), failure);

    /// <summary>"getRank  error =  " for "user.getRank".</summary>
    private static string FailurePrefix(string method) => method[(method.IndexOf('.') + 1)..] + "  error =  ";

    /// <summary>The spinner turns until there is an answer, or none can come any more. Silence is a failure, too: the player waits for it.</summary>
    private static Promise<JsonElement> AskWithSpinner(
        string method,
        Dictionary<string, string>? fields,
        Action<JsonElement>? success,
        Action<Exception>? failure = null
    )
    {
        void Fail(Exception error)
        {
            HideSpinner();
            failure?.Invoke(error);
        }
        ShowSpinner();
        return Ask(
                method,
                fields,
                data =>
                {
                    HideSpinner();
                    success?.Invoke(data);
                },
                Fail
            )
            .Unreached(() => Fail(NobodyAnswered));
    }

    /// <summary>What a window does with an answer can go wrong; it costs that answer only.</summary>
    private static bool Guard(string label, Action hear)
    {
        try
        {
            hear();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(label, error);
            HideSpinner();
            return false;
        }
    }

    /// <summary>A refusal or silence; nothing is left to wait for.</summary>
    private static void WhenFailed(this Promise<JsonElement> answer, Action? failed)
    {
        if (failed == null)
            return;
        void Tell()
        {
            HideSpinner();
            failed();
        }
        answer.Then(_ => { }, _ => Tell()).Unreached(Tell);
    }

    private static void ShowSpinner() => Registry.Hud?.showUiLoadingAnim();

    private static void HideSpinner() => Registry.Hud?.hideUiLoadingAnim();

    private static void ShowNetworkError(Exception error)
    {
        HideSpinner();
        TellNetworkError(error);
    }

    private static void TellNetworkError(Exception error)
    {
        Registry.Hud?.showErrTxt(NetworkError);
        Log.Warn($"{NetworkError}: {error.Message}");
    }

    private static void LogFailure(string label, Exception error) =>
        Log.Warn(label + (CodeOf(error) is { Length: > 0 } code ? code : error.Message));

    /// <summary>The server's code of a refusal, or "".</summary>
    private static string CodeOf(Exception error) =>
        error.Message == "serverCode" ? error.InnerException!.Message : "";

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>A mail that the game writes itself, with one thing.</summary>
    private static void SendMail(string title, string content, string item, int count)
    {
        var mail = new MailInfoData(Util.genMailLocalKey(), title, content);
        mail.rewardList.Add(new CollectObj(item, count));
        SaveUtil.saveOneMail(mail);
    }
}
