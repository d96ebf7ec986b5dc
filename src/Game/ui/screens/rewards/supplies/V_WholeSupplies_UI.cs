using System.Text.Json;

namespace EmberWilds;

/// <summary>
/// The window of the supplies for which all players of a zone can sign up, on each of the zone's first eight days.
/// </summary>
public partial class V_WholeSupplies_UI : Component
{
    public SceneObject whole_supplies_main,
        whole_supplies_main_bg,
        btn_whole_supplies_close,
        btn_sign_up,
        btn_sign_up_point,
        already_sign_up;
    public Label tip_person_count;
    public Label tip_txt_1;
    public Label tip_txt_2;
    public Label tip_txt_3;
    public Bar slider_person;
    public WholeSupplieObj? supplieObj;

    /// <summary>The time at which today's <see cref="SupplyDrive"/> reaches its last goal, as the server last told it.</summary>
    public DateTime endTime;

    private WindowDoor SuppliesDoor =>
        new(
            whole_supplies_main,
            wholeSuppliesCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
            Sound: "ui_open_achieve"
        );

    private static bool IsOver => Registry.ServerDay > WholeSupplieListObj.LastDay;
    private bool HasSignedUp => supplieObj is { isSignUp: 1 };

    public void OnOpenWholeSupplies()
    {
        if (IsOver)
            TellEnd();
        if (IsOver || !SuppliesDoor.Open())
            return;
        BeginDay();
        Util.PopUp(whole_supplies_main_bg);
    }

    public void wholeSuppliesCloseBtnClick(SceneObject? btn = null)
    {
        if (SuppliesDoor.Close(btn))
            World.Routines.StopAll(this);
    }

    public void OnJoinSupplie() => MyHttpUtil.joinWholeSupplie(TakeSignUp);

    /// <summary>
    /// Also lets the camp or the shelter read the reply, since the server sends some notices only once.
    /// </summary>
    public void getNoticeTimeSucc(JsonElement reply)
    {
        Hub.Here?.HearNotice(reply);
        if (IsOver && whole_supplies_main.Active)
            TellEnd();
    }

    protected override void Awake()
    {
        Registry.ZoneSuppliesWindow = this;
        btn_whole_supplies_open.OnClick(_ => OnOpenWholeSupplies());
        btn_whole_supplies_close.OnClick(wholeSuppliesCloseBtnClick);
        btn_sign_up.OnClick(_ => OnJoinSupplie());
        show_item_obj.OnClick(_ => onShowRewardItemClick());
        items_rarity.OnClickAt(showAllRewardItem);
        gift_rarity.OnClickAt(TakeOrExplain);
        initName();
    }

    private void BeginDay()
    {
        supplieObj = Registry.Account.ZoneSupplies.SettleAndGetToday();
        isSkipDay = false;
        oneSecTip = 0;
        UpdateViewNew();
    }

    private void TellEnd()
    {
        wholeSuppliesCloseBtnClick();
        btn_whole_supplies_open.Active = false;
        Registry.Hud.ArrangeTopKeys();
        Announce.Toast("活动已结束");
    }

    private void TakeSignUp(JsonElement reply)
    {
        if (!reply.Text("ok").Equals("true", StringComparison.OrdinalIgnoreCase))
            return;
        supplieObj = Registry.Account.ZoneSupplies.SettleAndGetToday(); // after midnight the sign-up counts for the new day
        if (HasSignedUp)
            return;
        supplieObj!.isSignUp = 1;
        SaveUtil.saveWholeSupplieData();
        UpdateViewNew();
        Registry.RunningLines?.ShowBarrage(
            getNotice(ShownName.Of(Registry.Player.playerName, otherwise: "我"))
        );
    }
}
