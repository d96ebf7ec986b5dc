using System.Globalization;

namespace EmberWilds;

public partial class PlayerObj
{
    public bool IsAtTopLevel => curLevel >= Consts.TopLevel;

    /// <summary>Adds experience, and returns how much. A negative result means that a buff has doubled it.</summary>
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

    /// <summary>Adds experience that counts in full, whatever the player's level is.</summary>
    /// <param name="amount">The experience; 0 = as much as a kill.</param>
    /// <param name="from">An <see cref="ExperienceFrom"/>.</param>
    public GainedExperience GainExp(int amount, int from) =>
        GainExp(amount, monsterLevel: 0, isBigBoss: false, from);

    /// <param name="number">The experience that the source gives; 0 = the usual amount for a kill, or for a big boss.</param>
    /// <param name="monsterLevel">The level of the monster that gave it; 0 = the experience counts in full at any level.</param>
    /// <param name="from">An <see cref="ExperienceFrom"/>.</param>
    public GainedExperience GainExp(int number, int monsterLevel, bool isBigBoss, int from)
    {
        int told = getExp(number, monsterLevel, isBigBoss, from);
        return new(Math.Abs(told), IsDoubled: told < 0);
    }

    /// <summary>Raises the player by one level, or by <paramref name="testLevels"/> if that isn't 0.</summary>
    public void levelUp(int testLevels = 0)
    {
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
            return; // no fanfare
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

    /// <param name="chosen">The follower who is chosen for the slot, even if he is down.</param>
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
        Registry.Account?.SeasonQuests?.CountDeed(PassQuestKind.PlayerLevel); // makes these quests look up the player's level anew
        MyHttpUtil.SendWholeProfile();
    }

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
