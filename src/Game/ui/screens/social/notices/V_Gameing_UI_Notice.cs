namespace EmberWilds;

/// <summary>The ticker: a strip across which one notice at a time runs, with news of the server and deeds of players.</summary>
public partial class V_Gameing_UI_Notice : Component
{
    private const float ShortestWait = 30,
        LongestWait = 60,
        SecondsOfOne = 20,
        EndPlace = -150;

    public Label lbl_notice_txt;

    public VornNotice? curShowNotice;

    public float getNoticeTimeInterval = ShortestWait;

    /// <summary>Null when the notice on the screen isn't about a player.</summary>
    public NoticeGetItem? noticeGetItem;

    /// <summary>
    /// True when a conversation or a film has hidden the notice on the screen, so that the player couldn't read all of
    /// it.
    /// </summary>
    private bool _isCovered;

    protected override void Start()
    {
        Registry.Ticker = this;
        notice_txt_bg.OnClick(onLblNoticeClick);
    }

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
