using System.Text.Json;

namespace EmberWilds;

// The notices that wait for their turn: the server's own come first
public partial class V_Gameing_UI_Notice
{
    private const int MostWaiting = 50,
        LongestMessage = 4000;

    /// <summary>All that wait for their turn, the server's and those of players.</summary>
    public List<VornNotice> vornNotices = [];

    /// <summary>Shown as soon as the one on the screen is over.</summary>
    public void AddLocalOneNotice(VornNotice notice) => vornNotices.Insert(0, notice);

    /// <summary>The server's own come first. A damaged notice costs itself alone.</summary>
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

    /// <summary>The first that may be told. The server's own stay in the queue when they are over, for nobody has read them.</summary>
    public VornNotice? getShowNotice()
    {
        foreach (var notice in vornNotices)
            if (MayBeTold(notice))
                return notice;
        return null;
    }

    /// <summary>That he has cleared a difficulty himself he reads after the banner, at home.</summary>
    private static bool MayBeTold(VornNotice notice) =>
        notice.data.type switch
        {
            NoticeKind.System => SystemNotice.Read(notice.data.message)?.IsOver(Registry.ServerNow) == false,
            NoticeKind.DifficultyCleared => !notice.isSelf()
                || Registry.Hud is not { HasClearedDifficultyToTell: true },
            _ => true,
        };
}
