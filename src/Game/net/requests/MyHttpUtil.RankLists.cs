/*
 * Reads rankings and gives each reply first to the caller and then to checkHasVisit, because the
 * reply to a ranking request can also name new inviters and visitors. ReadBoard does this for all
 * the readers but getTimeLimitRank, which sends its own request, without a spinner. checkHasVisit
 * saves the names and lights the matching icons on the HUD.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>Requests for at least this many rows show a spinner, because the player waits for them.</summary>
    private const int RowsToWaitFor = 6;

    /// <summary>
    /// Contests show the spinner sooner: a request for one row runs silently, one for two rows
    /// already shows it.
    /// </summary>
    private const int RowsOfContestToWaitFor = 2;

    /// <summary>
    /// A request for a single row, as for the player's own place, stays below RowsToWaitFor and
    /// shows no spinner. Even with a null resultCallback the reply is still searched for visitors.
    /// </summary>
    public static void getRank(
        Action<JsonElement>? resultCallback,
        string rankKey,
        int places,
        Action? failed = null
    ) =>
        ReadBoard(
            "user.getRank",
            rankKey,
            places,
            withSpinner: places >= RowsToWaitFor,
            data => resultCallback?.Invoke(data),
            failed
        );

    /// <summary>
    /// handedBack isn't sent to the server. It comes back unchanged with the reply, so that the
    /// caller can tell which request was answered.
    /// </summary>
    public static void getPowerRank(
        Action<JsonElement, int>? resultCallback,
        string rankKey,
        int places,
        int handedBack
    ) =>
        ReadBoard(
            "user.getRank",
            rankKey,
            places,
            withSpinner: places >= RowsToWaitFor,
            data => resultCallback?.Invoke(data, handedBack)
        );

    /// <summary>
    /// contest only travels back to the callback, like handedBack in getPowerRank; the ranking
    /// itself is chosen by rankKey alone.
    /// </summary>
    public static void getFunRank(
        Action<JsonElement, int>? resultCallback,
        string rankKey,
        int places,
        int contest
    ) =>
        ReadBoard(
            "user.getRank",
            rankKey,
            places,
            withSpinner: places >= RowsOfContestToWaitFor,
            data => resultCallback?.Invoke(data, contest)
        );

    /// <summary>Asks for a ranking of the hall of champions.</summary>
    public static void getVornRank(
        Action<JsonElement>? resultCallback,
        string rankKey,
        int places,
        Action? failed = null
    ) =>
        ReadBoard(
            "user.getPeakRank",
            rankKey,
            places,
            withSpinner: places >= RowsOfContestToWaitFor,
            data => resultCallback?.Invoke(data),
            failed
        );

    /// <summary>Asks for the ranking of an event.</summary>
    public static void getTimeLimitRank(
        Action<JsonElement, string>? resultCallback,
        string rankKey,
        int places,
        string nextEventJson
    ) =>
        Ask(
            "user.getRank",
            Fields(("rankName", rankKey), ("length", Text(places))),
            data =>
            {
                // The event data is passed through untouched, so the callback gets what was
                // current when the request was made.
                resultCallback?.Invoke(data, nextEventJson);
                checkHasVisit(data);
            },
            TellNetworkError
        );

    private static void ReadBoard(
        string method,
        string board,
        int rows,
        bool withSpinner,
        Action<JsonElement> hear,
        Action? failed = null
    )
    {
        var fields = Fields(("rankName", board), ("length", Text(rows)));
        void HearAll(JsonElement data)
        {
            // The caller comes first. If it throws, checkHasVisit isn't reached for this reply.
            hear(data);
            checkHasVisit(data);
        }
        var answer = withSpinner
            ? AskWithSpinner(method, fields, HearAll, ShowNetworkError)
            : Ask(method, fields, HearAll, ShowNetworkError);
        answer.WhenFailed(failed);
    }

    /// <summary>
    /// An empty list saves nothing and leaves its icons as they are. Icons are only switched on
    /// here; switching them off is up to other code.
    /// </summary>
    public static void checkHasVisit(JsonElement reply)
    {
        if (NamesIn(reply, "invitees") is { Count: > 0 } inviters)
        {
            SaveUtil.saveNewInviteList(inviters);
            Light(Registry.Hud?.rankInviteLitAlertIcon, Registry.Hud?.rankInviteLitsAlertIconForForst);
        }
        if (NamesIn(reply, "visitors") is { Count: > 0 } visitors)
        {
            SaveUtil.saveNewVisitList(visitors);
            // ElementAtOrDefault gives null when the array is too short for SheltersDot, and Light
            // passes over null.
            Light(
                Registry.Hud?.NewVisitsDot,
                Registry.Hud?.uiRankTabAlertPointArr?.ElementAtOrDefault(V_Gameing_UI_Root.SheltersDot)
            );
        }
    }

    /// <summary>
    /// Gives one name for each entry, in the order of the reply, so the count checked by
    /// checkHasVisit is the number of visitors.
    /// </summary>
    private static List<string> NamesIn(JsonElement reply, string list) =>
        reply.List<VisitorData>(list).ConvertAll(static visitor => Util.NameOrMadeUpOne(visitor.displayName));

    /// <summary>
    /// Icons may be null, for instance while there is no HUD.
    /// </summary>
    private static void Light(params ReadOnlySpan<SceneObject?> icons)
    {
        foreach (var icon in icons)
            if (icon != null)
                icon.Active = true;
    }
}
