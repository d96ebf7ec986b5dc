namespace EmberWilds;

// At some moments of a run the player chooses one buff of three. The game stands still until he closes the window
public partial class V_Gameing_UI_Root
{
    private const int BuffsOffered = 3;
    private static readonly Colour OfferedBuff = new(0.6706f, 1, 0.7686f),
        PassedBuff = new(0.5882f, 0.5882f, 0.5882f),
        BuffTaken = new(0.9725f, 1, 0.4863f);

    public SceneObject buff_choose_main;
    public Button buff_choose_close_btn;
    public SceneObject buffGoOnBtn;
    public Label buff_choose_tip_txt,
        buff_desc_txt,
        buff_desc_2_txt;

    /// <summary>The text that says that some buffs help the crossbow only.</summary>
    public Label buff_tip_3_txt;

    public List<GDEJiXianBuffRootData> curBuffChooseRootList = [];

    /// <summary>True when the player chooses before the first stage.</summary>
    public bool isJiXianChooseByStart;

    private WindowDoor BuffDoor =>
        new(buff_choose_main, buff_choose_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_alert");

    public void openBuffChoose(bool isAtStart)
    {
        if (Registry.IsMapChanging)
            return; // the player is already leaving the run, and the choice would stop the game's clock
        isJiXianChooseByStart = isAtStart;
        if (!BuffDoor.IsOpen)
            OpenWindows.CloseAllWindows(); // an older window would cover the choice, and the back key could close neither
        if (!BuffDoor.Open())
            return;
        MoveHudAside(showsFoodAndWater: true);
        // While the game stands still, a toast wouldn't disappear by itself
        showAlertTxt("", seconds: 0);
        HideErrTxt();
        Clock.Scale = 0;
        buff_choose_close_btn.Usable = false;
        buff_choose_tip_txt.Text = LangUtil.getStr("从下列3项增益中选择1项");
        buff_choose_tip_txt.Tint = Colour.White;
        ExplainBuff(LangUtil.getStr("（点击图标查看增益详情）"));
        buffGoOnBtn.Active = false;
        buff_tip_3_txt.Object.Active = Registry.IsInRescue;
        if (LastsUntil is { } line)
            buff_desc_2_txt.Text = LangUtil.getStr(line);
        curBuffChooseRootList = Registry.Player.RunBuffs.genJiXianChooseBuff();
        for (int i = 0; i < BuffsOffered; i++)
            OfferBuff(i, curBuffChooseRootList[i]);
    }

    /// <param name="place">From 1.</param>
    public void buffChooseBtnClick(int place)
    {
        if (buff_choose_close_btn.Usable)
            return;
        buff_choose_close_btn.Usable = buffGoOnBtn.Active = true;
        ExplainBuff(text: "");
        for (int i = 0; i < BuffsOffered; i++)
        {
            buff_choose_btn_arr[i].Usable = false;
            buff_choose_effect_txt_arr[i].Tint = PassedBuff;
            buff_choose_has_get_arr[i].Active = i == place - 1;
        }
        buff_choose_tip_txt.Tint = BuffTaken;
        buff_choose_tip_txt.Text = LangUtil.getStr(
            isJiXianChooseByStart ? "选择完毕，关闭窗口开始挑战！"
            : Registry.IsInRescue ? "选择完毕，请关闭窗口"
            : "选择完毕，关闭窗口进入下个街区！"
        );
        Registry.Player.RunBuffs.addBuff(new MapBuffObj(curBuffChooseRootList[place - 1]));
    }

    /// <summary>Closes the choice, if it is shown, and goes on with the run.</summary>
    public void buff_choose_close_btn_click(SceneObject? btn = null)
    {
        if (BuffDoor.IsOpen && !buff_choose_close_btn.Usable)
            return;
        BuffDoor.Close(btn);
        Clock.Scale = 1;
        MoveHudBack(lowersFoodAndWaterBars: true, playsClick: btn != null);
        if (isJiXianChooseByStart)
            isJiXianChooseByStart = false;
        else if (Registry.IsInLimitChallenge)
            RunStages.EnterNextStreet();
        else if (Registry.IsInArchery)
            RunStages.EnterNextFloor();
    }

    private void WireBuffChoice()
    {
        buff_choose_btn_arr.OnClickAt(slot => buffChooseBtnClick(slot + 1));
        buff_choose_rarity_arr.OnClickAt(slot => buffIconClick(slot + 1));
        buff_choose_close_btn.OnClick(buff_choose_close_btn_click);
        buffGoOnBtn.OnClick(buff_choose_close_btn_click);
        ji_xian_buff_list_close_btn.OnClick(ji_xian_buff_list_close_btn_click);
    }
}
