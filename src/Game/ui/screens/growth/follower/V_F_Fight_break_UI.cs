/*
 * Upgrades one of the two followers, by experience or, when NeedsBreak says so, by a breakthrough.
 * openBreakMain stores isFollower2, by which curBreakObj and Follower find their data, and
 * updateBreakOver draws the window from them. A press of the main button checks the cost again,
 * pays it and changes the state inside SaveUtil.AllOrNothing, then redraws this window and the
 * follower sheet.
 */
namespace EmberWilds;

/// <summary>The window in which a follower is upgraded.</summary>
public class V_F_Fight_break_UI : Component
{
    public SceneObject f_fight_main,
        f_fight_progress,
        f_fight_values;
    public Button f_fight_close_btn,
        f_fight_help_btn,
        f_fight_btn;
    public Puppet f_fight_body;
    public Widget f_fight_burst;
    public Bar f_fight_bar;
    public Image f_fight_m_rarity,
        f_fight_m_icon;
    public Label f_fight_step_txt,
        f_fight_exp_txt,
        f_fight_m_name_txt,
        f_fight_m_num_txt,
        f_fight_next_title;

    /// <summary>The follower's attack, defence and health: now, and after the next upgrade.</summary>
    [Count(3)]
    public Label[] f_fight_now_arr,
        f_fight_then_arr;

    [Count(2)]
    public Label[] f_fight_next_trait_arr,
        f_fight_trait_arr;
    public bool isFollower2;

    public FFightBreakObj curBreakObj => FollowerBreak.Of(isFollower2);

    private FollowerFightObj? Follower => isFollower2 ? Registry.SecondFollower : Registry.Follower;
    private WindowDoor BreakDoor =>
        new(f_fight_main, f_fight_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    public void openBreakMain(bool isFollower2)
    {
        // While the window is open a second call is ignored, so isFollower2 cannot change under
        // the follower on show.
        if (BreakDoor.IsOpen)
            return;
        // Set before the null test below, because Follower reads it to choose between the two.
        this.isFollower2 = isFollower2;
        if (Follower == null || !BreakDoor.Open())
            return;
        Doll.ShowFollower(f_fight_body, Follower);
        updateBreakOver();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.FollowerPacks);
    }

    public void f_fight_close_btn_click(SceneObject? btn = null) => BreakDoor.Close(btn);

    public void f_fight_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.FollowerBreak);

    public void updateBreakOver()
    {
        var state = curBreakObj;
        int step = state.curLevel;
        (f_fight_step_txt.Text, f_fight_step_txt.Tint) = (
            LangUtil.getStr("进阶阶数 +{0}", $"{step}"),
            Util.getColorByEqBreakStep(step)
        );
        f_fight_exp_txt.Text = $"{state.curExp}/{state.maxExp}";
        f_fight_bar.Value = (float)state.curExp / state.maxExp;
        f_fight_btn.Usable = f_fight_progress.Active = f_fight_m_rarity.Object.Active = !state.isMaxLevel;
        f_fight_btn.Text =
            state.isMaxLevel ? "已满阶"
            : state.NeedsBreak ? "突破"
            : "进阶";
        f_fight_next_title.Text = state.isMaxLevel ? "当前已激活:" : "突破后解锁:";
        // At step 2 this shows the traits of step 3, and the next line those of step 2. At the
        // highest step there is nothing further, so both show the current step.
        ShowTraits(f_fight_next_trait_arr, "特性", state.isMaxLevel ? step : step + 1);
        ShowTraits(f_fight_trait_arr, "当前特性", step);

        var cost = FollowerBreak.Cost(state);
        // The amount held is read at each check, but the cost is the one found in this redraw.
        // updateBreakOver must therefore run again after each change of state.
        f_fight_btn.RefusesWhile(() => Lacks(cost));
        new BreakCost(f_fight_m_rarity, f_fight_m_icon, f_fight_m_name_txt, f_fight_m_num_txt).Show(
            ClacUtil.CopyOfItemRecord(cost.Key),
            cost.Amount,
            Purse.Held(cost.Key)
        );
        // An advance adds as much experience as the amount it costs, so ShowValues can preview
        // with cost.Amount. A breakthrough adds none, so the values are hidden then.
        f_fight_values.Active = !state.NeedsBreak;
        if (Follower is { } follower)
            ShowValues(follower, cost.Amount);
    }

    public void f_fight_btn_click(SceneObject? btn)
    {
        var state = curBreakObj;
        if (state.isMaxLevel)
            return;
        // Kept from before the change, because getExp or breakNow can alter NeedsBreak, while the
        // messages and effects below must describe the press just made.
        bool breaks = state.NeedsBreak;
        var cost = FollowerBreak.Cost(state);
        if (Lacks(cost))
        {
            Announce.Toast(breaks ? "追随者突破材料不足" : "追随者进阶材料不足");
            return;
        }
        SaveUtil.AllOrNothing(() =>
        {
            // The item is taken to exist because Lacks has already found enough of it. Payment and
            // progress share one AllOrNothing call, so neither is meant to be kept without the
            // other.
            Registry.Player.SpendFrom(Registry.Player.Bag.getItem(cost.Key)!, cost.Amount);
            if (breaks)
                state.breakNow();
            else
                state.getExp(cost.Amount);
        });

        Announce.Toast(breaks ? "突破成功！" : "进阶成功！");
        Audio_Util.Play("ui_talent_level_up");
        Cheer.Absorb([f_fight_m_icon], f_fight_body, breaks ? f_fight_burst : null);
        f_fight_body.Act("attack");
        var sheet = Registry.ShelterWindows;
        sheet.ShowFirstFollowersBreak();
        sheet.ShowSecondFollowersBreak();
        sheet.updateFollowerInfo();
        updateBreakOver();
    }

    protected override void Awake()
    {
        f_fight_close_btn.OnClick(f_fight_close_btn_click);
        f_fight_help_btn.OnClick(f_fight_help_btn_click);
        f_fight_btn.OnClick(f_fight_btn_click);
    }

    /// <summary>
    /// Holding exactly the cost is enough.
    /// </summary>
    private static bool Lacks(Need cost) => Purse.Held(cost.Key) < cost.Amount;

    private void ShowTraits(Label[] labels, string title, int step)
    {
        string[] traits = [FollowerBreak.FirstTrait(step, isFollower2), FollowerBreak.SecondTrait(step)];
        // Step 0 has no traits yet and leaves the labels blank. There are two trait texts, so at
        // most two labels may be passed.
        for (int i = 0; i < labels.Length; i++)
            labels[i].Text = step < 1 ? "" : $"[29D3FF]{title}{i + 1}:[-] [FF5129]主角继承该追随者{traits[i]}";
    }

    /// <summary>
    /// The gain is worked out from the value before percentages and added to the lasting one. With
    /// 1000 before percentages and 5 experience, it is 500 times the rate, cut to a whole number.
    /// </summary>
    private void ShowValues(FollowerFightObj follower, int addedExp)
    {
        (long Now, long BeforePercentages)[] values =
        [
            (follower.LastingAttack, follower.initAtk),
            (follower.LastingDefence, follower.initDef),
            (follower.LastingHealth, follower.initHp),
        ];
        foreach (var (i, (now, beforePercentages)) in values.Index())
            (f_fight_now_arr[i].Text, f_fight_then_arr[i].Text) = (
                $"{now}",
                $"{now + FollowerBreak.Gain(beforePercentages, addedExp)}"
            );
    }
}
