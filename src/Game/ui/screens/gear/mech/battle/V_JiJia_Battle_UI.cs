/*
 * Opens, redraws and closes the mech battle window. OpenBattleUI fixes the start date, then picks
 * chapter 1 and difficulty 1; each later choice of tab or chapter writes to Registry and calls
 * updateUIShow, which reads the fight back through MechBattle.Chosen. That method is the one place
 * where texts, chapters, tries, rewards and ranking are drawn together. Awake ties the tabs and
 * buttons to their handlers.
 */
namespace EmberWilds;

/// <summary>The mech battle's window.</summary>
public partial class V_JiJia_Battle_UI : Component
{
    public SceneObject jijia_battle_main,
        jijia_battle_main_bg,
        close_btn,
        help_btn,
        jiJiaBattleRankBtn,
        next_enemy;

    public SceneObject enter_battle_btn;

    /// <summary>Takes the reward of the chosen fight without a fight.</summary>
    public SceneObject rush_btn;

    public Label ji_jia_battle_rank_txt,
        p1_txt,
        p2_txt,
        p3_txt,
        opens_txt,
        next_enemy_txt,
        rush_note;

    public Puppet enemy_figure;

    [Count(MechBattle.Difficulties)]
    public SceneObject[] tabNormal,
        tabChoose;

    [Count(MechBattle.Rewards)]
    public Image[] reward_items_rarity,
        reward_items_icon;

    [Count(MechBattle.Rewards)]
    public Label[] reward_items_count;

    /// <summary>The day on which the first chapter opened; the others open some days apart.</summary>
    public DateTime startTime;

    /// <summary>
    /// Counts from 0, while Registry.MechBattleDifficulty counts from 1; SelectDifficulty sets
    /// both, and they must agree.
    /// </summary>
    public int curTabIdx;

    /// <summary>Whether no other window was open when this one opened.</summary>
    private bool _standsAlone;
    private static float Reduction => Registry.Player.Mech.ShieldFromDark;
    private static float ArmourBreak => Registry.Player.Mech.PierceOfDark;

    private TabBar Tabs => new(tabNormal, tabChoose);

    public void OpenBattleUI(SceneObject? button = null)
    {
        // Read before MoveHudAside, and only when the window is shut, so that a repeated call
        // doesn't overwrite the answer that closing relies on.
        if (!jijia_battle_main.Active)
            _standsAlone = !Registry.Hud.IsAsideForWindow;
        Registry.Hud.MoveHudAside(showsFoodAndWater: true);
        jijia_battle_main.Active = true;
        OpenWindows.Add(close_btn_click);
        // The first opening stores the server's date without the time, and later openings reuse
        // it, so the chapters' opening days stay put.
        if (string.IsNullOrEmpty(Registry.MechBattleFirstOpenedOn))
        {
            Registry.MechBattleFirstOpenedOn = ClacUtil.timeToStr(Registry.LastServerTime.Date);
            SaveUtil.SaveMechBattleFirstOpenedOn();
        }
        startTime = ClacUtil.strToTime(Registry.MechBattleFirstOpenedOn);
        // The order counts: startTime is needed to judge chapters, and the chapter must be stored
        // before SelectDifficulty redraws the window. Chapter 1 is open on any date, so no toast
        // appears.
        setCurChapter(chapterFromZero: 0);
        SelectDifficulty(difficulty: 1);
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
        Util.PopUp(jijia_battle_main_bg);
    }

    public void close_btn_click(SceneObject? button = null)
    {
        // Makes a second close harmless to the HUD, which would otherwise be moved back again.
        if (!jijia_battle_main.Active)
            return;
        ItemSlot.ClosePreview();
        jijia_battle_main.Active = false;
        OpenWindows.Remove(close_btn_click);
        // If another window had already moved the HUD aside, it is left there for that window.
        if (_standsAlone)
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: button != null);
    }

    public void help_btn_click(SceneObject? button) => Registry.RewardWindows.ShowHelp(HelpTopic.MechBattle);

    /// <summary>
    /// Takes the tab from 0, while Tabs.Show gets it from 1. The ranking button is hidden on the
    /// first tab, which has no ranking request either.
    /// </summary>
    public void checkTabShow(int tab)
    {
        curTabIdx = tab;
        Tabs.Show(tab + 1);
        jiJiaBattleRankBtn.Active = tab != 0;
    }

    public void updateUIShow()
    {
        var battle = MechBattle.Chosen;
        p1_txt.Text = battle.DamageLine(Reduction);
        p2_txt.Text = battle.DefenceLine(ArmourBreak);
        p3_txt.Text = LangUtil.getStr("推荐等级:{0}", $"{battle.Enemies.level}");
        ShowChapters(battle);
        ShowTries();
        var reward = battle.Reward;
        var slots = new RewardSlots(reward_items_rarity, reward_items_icon, reward_items_count);
        slots.Show(reward.reward1, reward.reward2, reward.reward3, reward.reward4, reward.reward5);
        // Cleared before asking, so that the winners of the previously chosen fight don't stay on
        // screen until the reply arrives, or on the first tab, where nothing is asked.
        ji_jia_battle_rank_txt.Text = "";
        if (curTabIdx >= 1)
            AskForTopThree(battle);
    }

    /// <summary>
    /// A new day can open a chapter or change the tries left, so an open window is redrawn; a
    /// closed one is drawn afresh when it opens.
    /// </summary>
    public void BeginDay()
    {
        if (!jijia_battle_main.Active)
            return;
        updateUIShow();
    }

    protected override void Awake()
    {
        Tabs.Bind(SelectDifficulty);
        chapter_btn.OnClickAt(SelectChapter);
        close_btn.OnClick(close_btn_click);
        help_btn.OnClick(help_btn_click);
        enter_battle_btn.OnClick(enter_battle_btn_click);
        rush_btn.OnClick(rush_btn_click);
        jiJiaBattleRankBtn.OnClick(jiJiaBattleRankBtnClick);
    }

    private void SelectDifficulty(int difficulty)
    {
        // Both the tab and the difficulty must be set before the redraw: updateUIShow uses
        // curTabIdx for the ranking and next enemy, and the difficulty for the fight itself.
        checkTabShow(tab: difficulty - 1);
        Registry.MechBattleDifficulty = difficulty;
        updateUIShow();
    }

    /// <summary>The next enemy is shown only on the lowest difficulty.</summary>
    private void ShowNextEnemy()
    {
        // Finds the first shut chapter, or 0 when all are open, which hides the hint. For example,
        // 13 days after startTime chapters 1 to 3 are open (days 0, 6 and 12), so next is 4 and
        // the name comes from index 3.
        int next = Enumerable.Range(1, MechBattle.Chapters).FirstOrDefault(chapter => !IsOpen(chapter));
        next_enemy.Active = curTabIdx == 0 && next > 0;
        if (next_enemy.Active)
            next_enemy_txt.Text = $"{LangUtil.getStr(monster_name_arr[next - 1])}  {OpensText(next)}";
    }
}
