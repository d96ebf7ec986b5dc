using System.Globalization;

namespace EmberWilds;

// Experience and levels
public partial class PlayerObj
{
    /// <summary>Experience is worth nothing to him any more, so nothing promises him any.</summary>
    public bool IsAtTopLevel => curLevel >= Consts.TopLevel;

    /// <summary>Adds experience and tells how much; a negative result was doubled by a buff. Code asks <see cref="GainExp(int, int, bool, int)"/>.</summary>
    /// <param name="number">0 = what a kill gives, or a big boss.</param>
    /// <param name="monsterLevel">Of the monster that gave it; 0 = it counts in full at any level.</param>
    /// <param name="getType">An <see cref="ExperienceFrom"/>.</param>
    public int getExp(int number, int monsterLevel, bool isBigBoss, int getType)
    {
        if (IsAtTopLevel)
            return 0;
        bool isDoubled = getType == ExperienceFrom.Kill && Buffs.getOneBuff(BuffKind.DoubleExperience) != null;
        int amount = ExperienceGain.Of(
            number,
            isBigBoss,
            curGetExpUpRate,
            curLevel,
            monsterLevel,
            getType,
            isDoubled
        );
        TotalExperience += amount;
        SaveUtil.savePlayerExp(TotalExperience);
        if (TotalExperience < NextLevelAt)
            Registry.Hud?.updateExpBar(isLevelUp: false);
        else
            levelUp();
        return isDoubled ? -amount : amount;
    }

    /// <summary>Experience that counts in full, whatever his level is.</summary>
    /// <param name="amount">0 = what a kill gives.</param>
    /// <param name="from">An <see cref="ExperienceFrom"/>.</param>
    public GainedExperience GainExp(int amount, int from) =>
        GainExp(amount, monsterLevel: 0, isBigBoss: false, from);

    /// <inheritdoc cref="getExp"/>
    public GainedExperience GainExp(int number, int monsterLevel, bool isBigBoss, int from)
    {
        int told = getExp(number, monsterLevel, isBigBoss, from);
        return new(Math.Abs(told), IsDoubled: told < 0);
    }

    /// <summary>Raises the level by one. A test may ask for several, and gets the experience that belongs to the last.</summary>
    public void levelUp(int testLevels = 0)
    {
        // His shelter enters its ranking when he leaves this level
        const int cityRankLevel = 4;
        int before = curLevel;
        if (before == cityRankLevel)
            MyHttpUtil.updateBaseCityLevelForRank();
        if (before > Consts.TopLevel)
            return;
        LeaveLevel(before);
        Raise(testLevels);
        RaiseFollower(Registry.Follower, Registry.AssignedFollower, testLevels);
        RaiseFollower(Registry.SecondFollower, Registry.AssignedSecondFollower, testLevels);
        OpenFeatures(curLevel);
        ReportLevel(curLevel);
        GrowIntoLevel();
        ReapLevel(curLevel);
    }

    private static void LeaveLevel(int level)
    {
        ShowHints(level);
        Announce.To(() => Registry.ShelterWindows?.makeCloseBtnClick());
        Announce.To(() => Registry.ShelterWindows?.npcMakerCloseBtnClick());
        if (Registry.InControl == Guide.Practice)
            return; // his first level comes with Bob's death, and that is no moment for a fanfare
        Audio_Util.Play("level_up");
        Registry.Hero?.ShowLevelUp();
    }

    private void Raise(int testLevels)
    {
        curLevel = Math.Max(1, curLevel) + (testLevels == 0 ? 1 : testLevels);
        Record = LevelData(curLevel);
        if (testLevels == 0)
            return;
        TotalExperience = Experience(Record.exp);
        SaveUtil.savePlayerExp(TotalExperience);
    }

    /// <param name="chosen">Who stands in the slot, also when he lies down.</param>
    private static void RaiseFollower(FollowerFightObj? follower, FollowerFightObj? chosen, int testLevels)
    {
        if (follower == null)
        {
            chosen?.Grow(mostLevelsBehind: testLevels);
            return;
        }
        follower.CatchUpWithPlayer(mostLevelsBehind: testLevels);
        follower.Actor?.ShowLevelUp();
    }

    private void ReportLevel(int level)
    {
        NewServerEvent?.CheckLevelQuests();
        MyHttpUtil.SendProfile("level", level.ToString(CultureInfo.InvariantCulture));
        Registry.Account?.SeasonQuests?.CountDeed(PassQuestKind.PlayerLevel); // such a quest looks the level up itself
        MyHttpUtil.SendWholeProfile();
    }

    /// <summary>A new level heals.</summary>
    private void GrowIntoLevel()
    {
        SaveUtil.savePlayerLevel();
        ComputeStats();
        Health = maxHp;
        SaveHealth();
        Registry.Hud?.updateBar();
        Registry.Hud?.updateExpBar(isLevelUp: true);
    }

    private void ReapLevel(int level)
    {
        const int betaTitleLevels = 5;
        if (level >= TalentRules.PlayerLevelToOpen)
            Talents.EarnPoint();
        Achievements.check_Achieve_player_level_up();
        OpenRecipes(level);
        MyHttpUtil.TellPlatform(RoleNews.LevelUp);
        AddChapterSweepAdvert(level);
        OpenGemOffer(level);
        MyHttpUtil.UploadSave();
        OwnRank.CheckForPromotion();
        OpenSetOffer();
        int sinceTitles = level - Consts.TitlesOpenAt;
        if (sinceTitles is >= 0 and <= betaTitleLevels && !SaveUtil.getBETATitle())
            MyHttpUtil.getBetaTitle();
    }
}
