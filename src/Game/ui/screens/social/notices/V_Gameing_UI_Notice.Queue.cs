using System.Text.Json;

namespace EmberWilds;

// The notices that wait to be shown in the ticker; the server's own notices come first
public partial class V_Gameing_UI_Notice
{
    private const int MostWaiting = 50,
        LongestMessage = 4000;

    public List<VornNotice> vornNotices = [];

    /// <summary>Adds a notice that is shown next, as soon as the one on the screen is over.</summary>
    public void AddLocalOneNotice(VornNotice notice) => vornNotices.Insert(0, notice);

    /// <summary>
    /// Puts a reply's notices into the queue. A damaged notice is left out, and the others are still shown.
    /// </summary>
    public void TakeNotices(JsonElement reply)
    {
        if (
            !reply.Has("messages")
            || reply.GetProperty("messages") is not { ValueKind: JsonValueKind.Array } rows
        )
            return;
        foreach (var row in rows.EnumerateArray())
        {
            if (ReadOne(row) is not { } notice)
                Log.Warn("a notice is damaged");
            else if (notice.data.type == NoticeKind.System)
                vornNotices.Insert(0, notice);
            else if (!notice.isSelf() && vornNotices.Count < MostWaiting)
                vornNotices.Add(notice);
        }
    }

    private static VornNotice? ReadOne(JsonElement row)
    {
        try
        {
            return row.As<VornNoticeData>() is { message.Length: <= LongestMessage } data
                ? new() { data = data }
                : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Returns null when no notice may be shown now.</summary>
    public VornNotice? getShowNotice()
    {
        foreach (var notice in vornNotices)
            if (MayBeTold(notice))
                return notice;
        return null;
    }

    /// <summary>Whether the notice may be shown now.</summary>
    private static bool MayBeTold(VornNotice notice) =>
        notice.data.type switch
        {
            NoticeKind.System => SystemNotice.Read(notice.data.message)?.IsOver(Registry.ServerNow) == false,
            NoticeKind.DifficultyCleared => !notice.isSelf()
                || Registry.Hud is not { HasClearedDifficultyToTell: true },
            _ => true,
        };
}
