/*
 * Shows which islands are open, won or still under fog, and asks for confirmation before the
 * player enters one. ShowUI and BeginDay redraw the whole chart through ShowDay, while updateShow
 * refreshes only the line of keys. The arrays are counted from 0 but SurvivalIsland counts islands
 * from 1, so each crossing between them adds 1.
 */
namespace EmberWilds;

/// <summary>The sea chart of the survival season, with ten islands in a row.</summary>
public sealed class PopUp_Live_Chapter_UI : SurvivalWindow
{
    private static UIInfoData? uiInfo;

    [Count(SurvivalIsland.Count)]
    public Button[] chapter_btn_arr;

    /// <summary>The level of the monsters on each island.</summary>
    [Count(SurvivalIsland.Count)]
    public Label[] level_txt_arr;

    /// <summary>Shown on each island where the player gets the rewards for a survival key, without a fight.</summary>
    [Count(SurvivalIsland.Count)]
    public SceneObject[] rush_tip_arr;

    [Count(SurvivalIsland.Count)]
    public SceneObject[] fog_arr;

    [Count(SurvivalIsland.Count)]
    public Label[] fog_txt_arr;
    public SceneObject closeBtn,
        rankBtn;
    public Label main_title_txt,
        last_time_txt,
        last_key_txt;

    public static UIInfoData UIInfo() => uiInfo ??= UIInfoData.For<PopUp_Live_Chapter_UI>();

    public override void ShowUI(object?[] arguments)
    {
        base.ShowUI(arguments);
        ShowDay();
    }

    public void BeginDay()
    {
        // A hidden chart can skip this, because ShowUI draws it anew.
        if (Object.ActiveInHierarchy)
            ShowDay();
    }

    private void ShowDay()
    {
        main_title_txt.Text = LangUtil.getStr("生存区-第{0}季", $"{Registry.Account.SurvivalSeason}");
        last_time_txt.Text = $"剩余天数：{SurvivalIsland.DaysLeft}";
        ShowKeys("剩余钥匙");
        for (int i = 0; i < SurvivalIsland.Count; i++)
        {
            // Island 3 opens on day 4, so on day 2 this is 2 and the fog stays; from day 4 on it
            // is 0.
            int days = SurvivalIsland.OpensIn(i + 1);
            level_txt_arr[i].Text = $"怪物{SpawnLevels.OnIsland(i + 1)}级";
            fog_arr[i].Active = days > 0;
            fog_txt_arr[i].Text = $"{days}日后";
            rush_tip_arr[i].Active = SurvivalIsland.CanRush(i + 1);
            // At most one button answers to Enter: the first island not won, and only if it is
            // open. With islands 1 and 2 won, that is island 3 from day 4 on. Once all are won,
            // Next is 0, which matches no island, and no button has the key.
            chapter_btn_arr[i].Keys = days == 0 && i + 1 == SurvivalIsland.Next ? [Key.Enter] : [];
        }
    }

    public void updateShow() => ShowKeys("生存钥匙");

    private void ShowKeys(string caption)
    {
        int keys = Registry.Account.SurvivalKeys;
        // The colour tag is put in front only when no key is left.
        last_key_txt.Text = $"{(keys < 1 ? Purse.NotEnoughColour : "")}{caption}：{keys}";
    }

    /// <param name="island">Counted from 1.</param>
    public void chapter_btn_click(int island)
    {
        // Keys are checked first, so a player without any hears about them even on an island that
        // is still closed.
        if (Registry.Account.SurvivalKeys < 1)
            Announce.Toast("生存钥匙不足", seconds: 1);
        else if (SurvivalIsland.OpensAt(island) is { } opensAt)
            Announce.Toast($"{opensAt}！", seconds: 1);
        else
            Registry.Hud.Confirm(ConfirmKind.EnterSurvivalMap, island);
    }

    public void closeWin(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        UIManager.CloseUI(UIInfo());
    }

    public void rankBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        Registry.Hud.OpenRanking(ModeBoard.OfSurvivalBoss);
    }

    protected override void Start()
    {
        Registry.SurvivalIslandsWindow = this;
        closeBtn.OnClick(closeWin);
        rankBtn.OnClick(rankBtnClick);
        // OnClickAt passes the button's index from 0, while chapter_btn_click expects the island
        // from 1.
        chapter_btn_arr.OnClickAt(i => chapter_btn_click(i + 1));
    }
}
