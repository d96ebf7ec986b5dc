/*
 * Sells levels of the season for gold. curBuyLevelCount holds the chosen number, and the plus and
 * minus buttons, the slider and the opening of the window all set it. Price is worked out from it
 * at each read. The OK button only offers a charge or asks for confirmation, and buyLevelUpNow is
 * the step that raises the level. WireLevelSale must run once before the buttons respond.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Pass_Sys
{
    private const float SecondsUntilRanked = 0.5f;

    public SceneObject buy_level_main,
        buy_level_btn,
        buy_level_ok_btn,
        buy_level_close_btn,
        buy_level_add_btn,
        buy_level_del_btn;
    public Label buy_level_btn_txt,
        buy_level_title_txt,
        buy_level_info_txt,
        buy_level_price_txt;

    /// <summary>Shown during the pause between two seasons.</summary>
    public Label buy_level_note;
    public Bar buy_level_pro;
    public int curBuyLevelCount = 1;

    /// <summary>
    /// The number of levels still to be had: with a last level of 80 and the player at 75, it is 5.
    /// It is 0 at the last level.
    /// </summary>
    private static int MostLevels => SeasonLevel.Last - Registry.Account.SeasonLevelReached;

    public int Price => Registry.Account.SeasonLevel.PriceOf(curBuyLevelCount);

    private WindowDoor LevelSaleDoor => new(buy_level_main, buy_level_close_btn_Click, Door.OpensOverAnother);

    public void buy_level_btn_Click(SceneObject? btn)
    {
        // Also keeps MostLevels above 0 for the rest of the sale, since Choose divides by it.
        if (Registry.Account.SeasonLevel.IsLast)
        {
            Announce.Toast("已满级", seconds: 1);
            return;
        }
        ItemSlot.ClosePreview();
        if (!LevelSaleDoor.Open())
            return;
        buy_level_note.Text = Registry.Account.IsBetweenSeasons
            ? "新赛季会重置等级，没领的奖励会放进背包"
            : "";
        // Each opening starts again from one level, whatever was chosen the time before.
        Choose(levels: 1);
    }

    public void buy_level_close_btn_Click(SceneObject? btn = null) => LevelSaleDoor.Close(btn);

    public void updateBuyLevelInfo()
    {
        buy_level_title_txt.Text = LangUtil.getStr(
            "提升到{0}级",
            $"{Registry.Account.SeasonLevelReached + curBuyLevelCount}"
        );
        buy_level_info_txt.Text = LangUtil.getStr("购买{0}个等级", $"{curBuyLevelCount}");
        buy_level_price_txt.Text = LangUtil.getStr("{0}金币", new Price(Price, Currency.Gold).Text);
    }

    /// <summary>
    /// The upper limit keeps the choice within the levels that are left, as the limit of 1 does for
    /// the minus button.
    /// </summary>
    public void buy_level_add_btn_Click(SceneObject? btn) =>
        Choose(Math.Min(curBuyLevelCount + 1, MostLevels));

    public void buy_level_del_btn_Click(SceneObject? btn) => Choose(Math.Max(curBuyLevelCount - 1, 1));

    public void buyLevelSliderChangeValue()
    {
        // Rounds up, and never below 1. With 5 levels left, a slider at 0.41 gives 2.05 and so 3
        // levels, and a slider at 0 still gives 1.
        curBuyLevelCount = Math.Max(1, (int)MathF.Ceiling(buy_level_pro.Value * MostLevels));
        updateBuyLevelInfo();
    }

    public void buy_level_ok_btn_Click(SceneObject? btn)
    {
        // Gold equal to the price is enough. The count and price are passed to the confirmation as
        // they stand now, and no level changes yet.
        if (Registry.Player.Bag.goldCount < Price)
            Registry.Hud.OfferCharge(Price);
        else
            Registry.Hud.Confirm(ConfirmKind.SeasonLevels, curBuyLevelCount, Price);
    }

    /// <summary>
    /// Takes no gold itself. It only raises the level, so it must be called after the payment is
    /// settled.
    /// </summary>
    public void buyLevelUpNow()
    {
        // Capped in case the player gained levels after choosing: 78 + 5 becomes 80 if that is the
        // last level. Experience within the old level is dropped.
        int level = Math.Min(Registry.Account.SeasonLevelReached + curBuyLevelCount, SeasonLevel.Last);
        Registry.Account.SeasonLevel = new(level, Exp: 0);
        SaveUtil.saveSeasonInfo();
        updateLevelInfo();
        TellLevelUp(tellsEveryone: level == SeasonLevel.Last);
        buy_level_close_btn_Click();
        // TellLevelUp has just sent the new level. The short wait gives it time to arrive before
        // the ranking is asked for.
        Timeline.Plan(SecondsUntilRanked, RefreshLevelRanking);
    }

    private void Choose(int levels)
    {
        curBuyLevelCount = levels;
        // The cast keeps the fraction: 2 of 5 levels gives 0.4, where whole numbers would give 0.
        buy_level_pro.Value = levels / (float)MostLevels;
        updateBuyLevelInfo();
    }

    private void NameLevelKey() =>
        buy_level_btn_txt.Text = Registry.Account.SeasonLevel.IsLast ? "已满级" : "购买等级";

    private void RefreshLevelRanking()
    {
        // The player may have left the ranking during the wait, and then there is nothing to
        // refresh.
        if (pass_rank_2_main.Active)
            AskForLevelRanking();
    }

    private void WireLevelSale()
    {
        buy_level_btn.OnClick(buy_level_btn_Click);
        buy_level_btn.RefusesWhile(() => Registry.Account.SeasonLevel.IsLast, redraw: NameLevelKey);
        buy_level_ok_btn.OnClick(buy_level_ok_btn_Click);
        // Gold only matters while the sale is open, so the check of the door comes first and Price
        // isn't worked out otherwise.
        buy_level_ok_btn.RefusesWhile(
            () => LevelSaleDoor.IsOpen && Registry.Player.Bag.goldCount < Price,
            redraw: updateBuyLevelInfo
        );
        buy_level_close_btn.OnClick(buy_level_close_btn_Click);
        buy_level_add_btn.OnClick(buy_level_add_btn_Click);
        buy_level_del_btn.OnClick(buy_level_del_btn_Click);
        // The count and the limit are given as functions, so the keys follow later changes to
        // both.
        new AmountKeys(buy_level_del_btn, buy_level_add_btn).Follow(() => curBuyLevelCount, () => MostLevels);
        buy_level_pro.Changed = buyLevelSliderChangeValue;
    }
}
