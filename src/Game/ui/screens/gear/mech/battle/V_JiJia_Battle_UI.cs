using System.Text.Json;

namespace EmberWilds;

/// <summary>The mech battle's window: a difficulty and a chapter are chosen, and fought with a partner or swept.</summary>
public class V_JiJia_Battle_UI : Component
{
    /// <summary>Of the enemy in a chapter that is still shut.</summary>
    private static readonly Colour Silhouette = Colour.FromBytes(20, 14, 36);

    public SceneObject jijia_battle_main,
        jijia_battle_main_bg,
        close_btn,
        help_btn,
        jiJiaBattleRankBtn,
        next_enemy;

    /// <summary>Leads to the fight that is chosen, with a partner.</summary>
    public SceneObject enter_battle_btn;

    /// <summary>Takes the reward of the chosen fight without fighting.</summary>
    public SceneObject rush_btn;

    /// <summary>The key of <see cref="enter_battle_btn"/>, which is off where he can't fight.</summary>
    public Button enterButton;

    /// <summary>The key of <see cref="rush_btn"/>, which is off where he must fight.</summary>
    public Button rushButton;

    /// <summary>How many fights he has left today.</summary>
    public Label battle_time_txt;

    public Label ji_jia_battle_rank_txt,
        p1_txt,
        p2_txt,
        p3_txt,
        opens_txt,
        next_enemy_txt,
        rush_note;

    /// <summary>The enemy of the chosen chapter, face to face with the mech.</summary>
    public Puppet enemy_figure;

    /// <summary>The keys of the difficulties, as they look when plain and when chosen.</summary>
    [Count(MechBattle.Difficulties)]
    public SceneObject[] tabNormal,
        tabChoose;

    [Count(MechBattle.Chapters)]
    public Button[] chapter_btn;

    [Count(MechBattle.Chapters)]
    public SceneObject[] chapter_lock,
        chapter_select;

    [Count(MechBattle.Chapters)]
    public Label[] chapter_monster_name;

    [Count(MechBattle.Chapters)]
    public Puppet[] chapter_figure;

    [Count(MechBattle.Rewards)]
    public Image[] reward_items_rarity,
        reward_items_icon;

    [Count(MechBattle.Rewards)]
    public Label[] reward_items_count;

    public string[] monster_name_arr = ["自走机炮", "异星人", "机械猛犸", "无人机", "克隆人", "异星头目"];

    /// <summary>The day on which the first chapter opened; the others follow it.</summary>
    public DateTime startTime;

    /// <summary>The chosen difficulty, from 0.</summary>
    public int curTabIdx;

    /// <summary>No world map lies below it, so the head-up display comes back when it closes.</summary>
    private bool _standsAlone;
    private static float Reduction => Registry.Player.Mech.ShieldFromDark;
    private static float ArmourBreak => Registry.Player.Mech.PierceOfDark;

    private TabBar Tabs => new(tabNormal, tabChoose);

    public void OpenBattleUI(SceneObject? button = null)
    {
        if (!jijia_battle_main.Active)
            _standsAlone = !Registry.Hud.IsAsideForWindow;
        Registry.Hud.MoveHudAside(showsFoodAndWater: true);
        jijia_battle_main.Active = true;
        OpenWindows.Add(close_btn_click);
        if (string.IsNullOrEmpty(Registry.MechBattleFirstOpenedOn))
        {
            Registry.MechBattleFirstOpenedOn = ClacUtil.timeToStr(Registry.LastServerTime.Date);
            SaveUtil.SaveMechBattleFirstOpenedOn();
        }
        startTime = ClacUtil.strToTime(Registry.MechBattleFirstOpenedOn);
        setCurChapter(chapterFromZero: 0);
        SelectDifficulty(difficulty: 1);
        Registry.Hud.GrowthQuestsWindow.ShowKeysToIt();
        Util.PopUp(jijia_battle_main_bg);
    }

    public void close_btn_click(SceneObject? button = null)
    {
        if (!jijia_battle_main.Active)
            return;
        ItemSlot.ClosePreview();
        jijia_battle_main.Active = false;
        OpenWindows.Remove(close_btn_click);
        if (_standsAlone)
            Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: true, playsClick: button != null);
    }

    public void help_btn_click(SceneObject? button) => Registry.RewardWindows.ShowHelp(HelpTopic.MechBattle);

    public void jiJiaBattleRankBtnClick(SceneObject? button) =>
        Registry.Hud.OpenRanking(ModeBoard.OfMechBattle);

    public void checkTabShow(int tab)
    {
        curTabIdx = tab;
        Tabs.Show(tab + 1);
        jiJiaBattleRankBtn.Active = tab != 0;
    }

    /// <summary>A chapter that is still shut can be chosen and looked at.</summary>
    public bool setCurChapter(int chapterFromZero)
    {
        Registry.MechBattleChapter = chapterFromZero + 1;
        RefusesShutChapter();
        return true;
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
        ji_jia_battle_rank_txt.Text = "";
        if (curTabIdx >= 1)
            AskForTopThree(battle);
    }

    /// <summary>Midnight brings tries, and opens a chapter now and then.</summary>
    public void BeginDay()
    {
        if (!jijia_battle_main.Active)
            return;
        updateUIShow();
    }

    public void getJiJiaBattleRankSucc(JsonElement reply) =>
        ji_jia_battle_rank_txt.Text = Podium.WinnersText(reply);

    /// <summary>The try is spent when the battle's reward box opens.</summary>
    public void enter_battle_btn_click(SceneObject? button)
    {
        if (MayBegin())
            Registry.Hud.WorldMap.OpenPartners(PartnerFor.MechBattle);
    }

    /// <summary>Takes the reward of the chosen fight, or says why it must be fought.</summary>
    public void rush_btn_click(SceneObject? button = null)
    {
        if (!MayBegin())
            return;
        if (MechBattle.Chosen.SweepRefusal(Reduction, ArmourBreak) is { } refusal)
        {
            Announce.Toast(refusal);
            return;
        }
        Util.dropItem(Registry.Hero.Object, new DropSerObj("ji_jia_battle_reward_box"), goesIntoBag: true);
        Registry.Account.MechBattlesLeft--;
        SaveUtil.SaveMechBattles();
        ShowTries();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.MechBattle);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.MechBattle);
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
        checkTabShow(tab: difficulty - 1);
        Registry.MechBattleDifficulty = difficulty;
        updateUIShow();
    }

    private void SelectChapter(int chapterFromZero)
    {
        World.Interface.BlendChanges();
        setCurChapter(chapterFromZero);
        updateUIShow();
    }

    private bool IsOpen(int chapter) => MechBattle.IsOpen(chapter, startTime, Registry.LastServerTime);

    private string OpensText(int chapter) =>
        LangUtil.getStr("{0} 开启", ClacUtil.DateText(MechBattle.OpensOn(chapter, startTime)));

    private bool RefusesShutChapter()
    {
        bool isShut = !IsOpen(Registry.MechBattleChapter);
        if (isShut)
            Announce.Toast(OpensText(Registry.MechBattleChapter), seconds: 1);
        return isShut;
    }

    private bool MayBegin()
    {
        if (Registry.Account.MechBattlesLeft >= 1)
            return !RefusesShutChapter();
        Announce.Toast("次数不足，请等待明日恢复");
        return false;
    }

    private void ShowTries()
    {
        int left = Registry.Account.MechBattlesLeft;
        battle_time_txt.Text = LangUtil.getStr("今日剩余次数: {0}", $"{left}");
        enterButton.Refuses = left < 1 || !IsOpen(Registry.MechBattleChapter);
        string? mustFight = enterButton.Refuses
            ? null
            : MechBattle.Chosen.SweepRefusal(Reduction, ArmourBreak);
        rushButton.Refuses = KeyRefusals.Tell(mustFight, rush_note) || enterButton.Refuses;
    }

    private void ShowChapters(MechBattle battle)
    {
        string difficulty = LangUtil.getStr(Consts.DifficultyNames[battle.Difficulty - 1]);
        for (int i = 0; i < MechBattle.Chapters; i++)
        {
            chapter_lock[i].Active = !IsOpen(i + 1);
            chapter_select[i].Active = i + 1 == battle.Chapter;
            chapter_figure[i].Tint = IsOpen(i + 1) ? Colour.White : Silhouette;
            ItemSlot.Write(
                chapter_monster_name[i],
                $"{LangUtil.getStr(monster_name_arr[i])}-{difficulty}",
                Rarity.White + battle.Difficulty
            );
        }
        var chosen = chapter_figure[battle.Chapter - 1];
        (enemy_figure.Kind, enemy_figure.Tint) = (chosen.Kind, chosen.Tint);
        ShowNextEnemy();
        opens_txt.Text = OpensText(battle.Chapter);
        opens_txt.Object.Parent!.Active = !IsOpen(battle.Chapter);
    }

    /// <summary>The lowest difficulty has no ranking, and tells instead who comes next.</summary>
    private void ShowNextEnemy()
    {
        int next = Enumerable.Range(1, MechBattle.Chapters).FirstOrDefault(chapter => !IsOpen(chapter));
        next_enemy.Active = curTabIdx == 0 && next > 0;
        if (next_enemy.Active)
            next_enemy_txt.Text = $"{LangUtil.getStr(monster_name_arr[next - 1])}  {OpensText(next)}";
    }

    /// <summary>A reply that comes after another fight was chosen is dropped.</summary>
    private void AskForTopThree(MechBattle battle)
    {
        MyHttpUtil.getRank(Hear, battle.Board, Podium.Places);

        void Hear(JsonElement reply)
        {
            if (Exists && battle == MechBattle.Chosen)
                getJiJiaBattleRankSucc(reply);
        }
    }
}
