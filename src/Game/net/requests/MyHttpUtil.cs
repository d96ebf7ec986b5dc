/*
 * Holds what the requests to the server share. Ask sends a request and runs the success callback
 * inside Guard; AskWithSpinner wraps Ask and takes the spinner away on every outcome. Ask itself
 * doesn't deal with a server that can't be reached, so its callers add Unreached to the promise,
 * often with NobodyAnswered as the error. The remaining helpers show or log failures and turn
 * values into text.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>The game's requests to its server, one method for each.</summary>
public static partial class MyHttpUtil
{
    private const string NetworkError = "通信失败，请确保网络通畅";

    /// <summary>
    /// Handed to failure handlers when there is no exception to pass on. It is never thrown here;
    /// only its message is used.
    /// </summary>
    private static readonly TimeoutException NobodyAnswered = new("nobody answers");

    /// <summary>
    /// Makes the fields of a request. The field "keys" names the others; the server reads it only for profiles and
    /// copies of the save.
    /// </summary>
    private static Dictionary<string, string> Fields(params ReadOnlySpan<(string Name, string Value)> fields)
    {
        var all = new Dictionary<string, string>();
        // Add throws an ArgumentException if a name comes twice, so each field may be given only
        // once.
        foreach (var (name, value) in fields)
            all.Add(name, value);
        // Holds just the given fields; "keys" isn't added here.
        return all;
    }

    /// <summary>Sends a request that the player doesn't wait for.</summary>
    private static Promise<JsonElement> Ask(
        string method,
        Dictionary<string, string>? fields = null,
        Action<JsonElement>? success = null,
        Action<Exception>? failure = null
    ) =>
        ServerService
            .request(method, fields)
            .Then(data => Guard(FailurePrefix(method), () => success?.Invoke(data)), failure);

    /// <summary>
    /// Drops the part up to the first dot: "user.getEvent" gives "getEvent  error =  ". Without a
    /// dot IndexOf returns -1, and the whole name stays.
    /// </summary>
    private static string FailurePrefix(string method) => method[(method.IndexOf('.') + 1)..] + "  error =  ";

    /// <summary>Sends a request that the player waits for.</summary>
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
        // Shown before the request is sent, so that even an immediate answer finds it there to
        // hide.
        ShowSpinner();
        return Ask(
                method,
                fields,
                data =>
                {
                    // Hidden before the callback runs, so a spinner that the callback shows for a
                    // further request stays.
                    HideSpinner();
                    success?.Invoke(data);
                },
                Fail
            )
            .Unreached(() => Fail(NobodyAnswered));
    }

    /// <summary>
    /// Returns whether the callback ran through. An exception, such as for a property missing in
    /// the answer, is logged and goes no further; the spinner is hidden because the callback may
    /// not have come that far.
    /// </summary>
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

    /// <summary>
    /// Calls the same action for an error and for an unreachable server. With null it adds no
    /// handlers at all.
    /// </summary>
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

    /// <summary>
    /// Leaves the spinner alone; ShowNetworkError is the variant that hides it first.
    /// </summary>
    private static void TellNetworkError(Exception error)
    {
        Registry.Hud?.showErrTxt(NetworkError);
        Log.Warn($"{NetworkError}: {error.Message}");
    }

    private static void LogFailure(string label, Exception error) =>
        Log.Warn(label + (CodeOf(error) is { Length: > 0 } code ? code : error.Message));

    /// <summary>
    /// An error with the message "serverCode" must have an inner exception, whose message is the
    /// code. Any other error gives empty text, and LogFailure then writes the error's own message.
    /// </summary>
    private static string CodeOf(Exception error) =>
        error.Message == "serverCode" ? error.InnerException!.Message : "";

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The invariant culture keeps the point in 1.5 on machines whose language writes a comma.
    /// </summary>
    private static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Sends the player a mail with an item.</summary>
    private static void SendMail(string title, string content, string item, int count)
    {
        // The mail is made on this machine, and its item must be in the list before it is saved.
        var mail = new MailInfoData(Util.genMailLocalKey(), title, content);
        mail.rewardList.Add(new CollectObj(item, count));
        SaveUtil.saveOneMail(mail);
    }
}
