/*
 * Refreshes the experience bar and, on a new level, fills in the level-up banner, places it and
 * shows it. The banner may wait for its turn or meet an enemy later, so KeepLevelUpBannerAside
 * places it again while it is up.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void updateExpBar(bool isLevelUp)
    {
        // The share of the present level: from 100 to 300 with 150 gained, 50 / 200 = 0.25. Max
        // prevents a division by zero if both bounds are equal.
        expPro.Value = Registry.Player.IsAtTopLevel
            ? 1
            : (float)(Registry.Player.TotalExperience - Registry.Player.LevelBeginsAt)
                / Math.Max(1, Registry.Player.NextLevelAt - Registry.Player.LevelBeginsAt);
        lvlTxt.Text = Registry.Player.curLevel + LangUtil.getStr("级");
        if (isLevelUp)
            ShowLevelUp();
    }

    private void ShowLevelUp()
    {
        levelUpTxt.Text = $"{Registry.Player.curLevel}";
        levelUpInfo.Text = LangUtil.getStr(GiftOfLevel(Registry.Player.curLevel, Registry.Player.Record));
        PlaceLevelUp();
        LevelUpBanner.Show(seconds: 6);
        ShowSkillsOfLevel();
        ShowKeysOfCores();
        if (Registry.Player.curLevel == FirstLevelWithAchievements)
            Announce.To(() => RewardWindows.showAchieveBtnTipIconShow());
    }

    /// <summary>In a fight the banner moves to the upper edge of the screen.</summary>
    private void PlaceLevelUp()
    {
        const float ToUpperEdge = 72;
        var ribbon = LevelUpBanner.Object.Get<Widget>();
        var shift = new Vector2(0, IsFoeInReach && IsUpperEdgeFree ? ToUpperEdge : 0);
        if (ribbon.Place!.Shift != shift)
            ribbon.Place = ribbon.Place with { Shift = shift };
    }

    private void KeepLevelUpBannerAside()
    {
        // Without a foe nothing is moved, so the banner doesn't jump back down when a fight ends.
        if (LevelUpBanner.Object.Active && IsFoeInReach)
            PlaceLevelUp();
    }

    /// <summary>
    /// The first arm that fits wins: a level with a skill doesn't mention its recipes, and new
    /// recipes go before those of a craftsman.
    /// </summary>
    private static string GiftOfLevel(int level, GDEPlayerRootData record) =>
        level switch
        {
            LevelOfRageBurst => "解锁技能：暴怒",
            LevelOfSprint => "解锁技能：疾跑",
            FirstLevelWithAchievements => "可领取成就奖励！",
            < FirstLevelWithTalents => "获得属性提升！",
            _ when record.open_make_rule != Noted.None => "获得天赋点！获得新配方！",
            _ when record.open_npc_maker_rule != Noted.None => "获得天赋点！获得新工匠配方！",
            _ => "获得1个天赋点！",
        };
}
