using System.Text.Json;

namespace EmberWilds;

/// <summary>The ticker: one notice at a time runs across a strip, from the server's news and the deeds of players.</summary>
public partial class V_Gameing_UI_Notice : Component
{
    private const float ShortestWait = 30,
        LongestWait = 60,
        SecondsOfOne = 20,
        EndPlace = -150;
    private const int MostWaiting = 50,
        LongestMessage = 4000;

    public Label lbl_notice_txt;

    /// <summary>The strip, which comes and goes with its text.</summary>
    public Widget notice_txt_bg;
    public AttachedTween tweenPosition;

    /// <summary>All that wait for their turn, the server's and those of players.</summary>
    public List<VornNotice> vornNotices = [];
    public VornNotice? curShowNotice;

    /// <summary>Seconds until the server is asked again.</summary>
    public float getNoticeTimeInterval = ShortestWait;
    public Vector2 startPos = new(140, 0);

    /// <summary>The notice on the screen when it tells of a player.</summary>
    public NoticeGetItem? noticeGetItem;

    /// <summary>Nobody could read all of the one on the screen, since a scene was told: it comes again.</summary>
    private bool _isCovered;

    protected override void Start()
    {
        Registry.Ticker = this;
        notice_txt_bg.OnClick(onLblNoticeClick);
    }

    /// <summary>Shown as soon as the one on the screen is over.</summary>
    public void AddLocalOneNotice(VornNotice notice) => vornNotices.Insert(0, notice);

    protected override void Update()
    {
        if (Registry.Hud is not { } hud)
            return;
        _isCovered |= hud.IsSceneOn && curShowNotice != null;
        notice_txt_bg.Alpha = hud.IsSceneOn ? 0 : 1;
        if (Guide.Leads(Registry.InControl))
            return;
        if ((getNoticeTimeInterval -= Clock.RealDelta) <= 0)
        {
            getNoticeTimeInterval = ShortestWait + World.Chance.Next() * (LongestWait - ShortestWait);
            MyHttpUtil.getVornNotice(TakeNotices);
        }
        if (curShowNotice == null && vornNotices.Count > 0 && getShowNotice() is { } next)
            showNotice(next);
        if (curShowNotice != null)
            TickerPlace.Keep(notice_txt_bg, hud);
    }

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

    public void showNotice(VornNotice notice)
    {
        if (TextOf(notice.data) is not { Length: > 0 } text)
        {
            vornNotices.Remove(notice);
            return;
        }
        (curShowNotice, notice.status) = (notice, VornNotice.Shown);
        notice_txt_bg.Object.Active = true;
        lbl_notice_txt.Text = text;
        // Of the four numbers of such a tween a place takes the first two
        (tweenPosition.From, tweenPosition.To) = (
            new(startPos, 0, 0),
            new(EndPlace - lbl_notice_txt.TextSize.X, 0, 0, 0)
        );
        tweenPosition.Rewind();
        tweenPosition.PlayForward();
        World.Delays.Plan(
            SecondsOfOne,
            () =>
            {
                resetNotice();
                endNotice(notice);
            },
            realTime: true
        );
    }

    private string TextOf(VornNoticeData data)
    {
        noticeGetItem = null;
        try
        {
            if (data.type == NoticeKind.System)
                return MailText.ColoursOnly(
                    SystemNotice.Read(data.message)?.ShownAt(Registry.ServerNow) ?? ""
                );
            noticeGetItem = new NoticeGetItem(data.message);
            return noticeGetItem.GetDesc();
        }
        catch (FormatException damage)
        {
            Log.Warn(damage.Message);
            return "";
        }
    }

    public void resetNotice()
    {
        tweenPosition.Rewind();
        lbl_notice_txt.Text = "";
    }

    public void endNotice(VornNotice notice)
    {
        notice_txt_bg.Object.Active = false;
        notice.status = VornNotice.Over;
        if (!_isCovered)
            vornNotices.Remove(notice);
        (curShowNotice, noticeGetItem, _isCovered) = (null, null, false);
    }

    public void onLblNoticeClick(SceneObject? btn)
    {
        string? link = lbl_notice_txt.LinkAt(World.Interface.Touches.LastTouchedAt);
        if (link == null || noticeGetItem is not { } shown)
            return;
        if (link.StartsWith(NoticeGetItem.PlayerLink))
            Registry.ShelterWindows.AskForPlayer(
                shown.player_id,
                isAwaited: () => Exists,
                data =>
                    RankedRow.ShowCard(
                        data,
                        RankedRow.NoValue,
                        ShownName.Of(shown.player_name, otherwise: "神秘组织")
                    )
            );
        else if (link.StartsWith(NoticeGetItem.ItemLink) && shown.item is { } item)
            Registry.Hud.showBaseItemInfo(item, PreviewKind.Link, darkens: true);
    }
}
