namespace EmberWilds;

// Into the vein, or sending others there; and the dots that remind of both
public partial class V_Guild_MineFight_UI
{
    private const int OreOfSweep = 102,
        ContributionOfSweep = 30,
        CoinsOfSweep = 500,
        ExperienceOfSweep = 14000;

    public SceneObject guild_mineFight_challenge_red,
        guild_mineFight_rush_red;

    /// <summary>Offers bonuses for the own guild.</summary>
    public SceneObject guild_up_buff_btn;
    public SceneObject guild_up_buff_red;

    /// <summary>Offers burdens for another guild.</summary>
    public SceneObject guild_down_buff_btn;
    public SceneObject guild_down_buff_red,
        rotGuildMine;

    /// <summary>The player sets out for the vein, to dig himself.</summary>
    public void guild_mineFight_challenge_btn_click(SceneObject? btn)
    {
        if (!GuildRoad.MaySetOut())
            return;
        if (Registry.IsInGuildMine)
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("当前已抵达"));
            return;
        }
        if (!HasEntry())
            return;
        if (!IsDaytime)
        {
            Announce.Toast("8:00后可进入");
            return;
        }
        guild_mineFight_close_btn_click();
        Registry.IsInGuildMine = true;
        TakeEntry();
        Registry.Player.resetGuildMineTmpBuff();
        guildMineData.HelpsAndBurdens.ForEach(Registry.Player.addOneGuildMineBuffRoot);
        GuildRoad.SetOut(MapId.GuildMine);
    }

    /// <summary>Has the vein swept: the ore comes without a fight.</summary>
    public void guild_mineFight_rush_btn_click(SceneObject? btn)
    {
        if (!HasEntry())
            return;
        guild_mineFight_close_btn_click();
        TakeEntry();
        Registry.GuildOreToBring += OreOfSweep;
        GuildData.addContribution(ContributionOfSweep);
        Announce.Toast(LangUtil.getStr("为联盟增加矿产:{0}", $"{OreOfSweep}"), seconds: 3);
        BringOre();
        PaySweep();
        Registry.GuildWindows.ShowDots();
    }

    /// <summary>What the player has dug goes to the guild, whose heap grows by what the others have dug, too.</summary>
    public void BringOre()
    {
        guildMineData.mineral += Registry.GuildOreToBring;
        MyHttpUtil.commitMineral(
            Registry.GuildOreToBring,
            () => MyHttpUtil.getGuildMineInfoQuietly(guildMineData.SetStanding)
        );
        Registry.GuildOreToBring = 0;
    }

    /// <summary>The window may be open since the day of the contest.</summary>
    private bool HasEntry()
    {
        bool isContest = guildMineData.IsContestToday();
        if (isContest && guildMineData.EntriesLeft > 0)
            return true;
        Announce.Toast(isContest ? "次数不足" : "每周二、四、六开启");
        return false;
    }

    private void TakeEntry()
    {
        guildMineData.EntriesToday++;
        SaveUtil.saveGuildMineDataToday();
        // the server counts the entry, too
        MyHttpUtil.commitActivity();
    }

    private static void PaySweep()
    {
        List<CollectObj> reward = [new(ItemKey.Coins, CoinsOfSweep)];
        if (!Registry.Player.IsAtTopLevel)
            reward.Add(new(ItemKey.Experience, ExperienceOfSweep));
        reward.ForEach(item => Registry.Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog));
        Registry.RewardWindows.ListRewardsIfSeveral(reward);
    }

    /// <summary>Shows or hides the red dots in the vein's window.</summary>
    public void update_mine_rotpoint_status()
    {
        bool isContest = IsDaytime && canChallenge;
        guild_mineFight_getreward_btn.Active = guildMineData.CanGetReward();
        rotGuildMine.Active =
            IsDaytime && guildMineData.CanGetReward() && Registry.Player.curLevel >= Consts.GuildVeinOpensAt;
        guild_up_buff_red.Active = isContest && guildMineData.BuffsLeft(BuffType.Add) > 0;
        guild_down_buff_red.Active = isContest && guildMineData.BuffsLeft(BuffType.Sub) > 0;
        guild_mineFight_rush_red.Active = isContest && guildMineData.EntriesLeft > 0;
        guild_mineFight_challenge_red.Active = guild_mineFight_rush_red.Active && GuildRoad.Refusal == null;
    }

    // ---- what makes it easier for the own guild, and harder for another

    /// <summary>Offers bonuses for the own guild.</summary>
    public void openGuildUpBuffBtnClick(SceneObject? btn) => OpenBuffs(BuffType.Add);

    /// <summary>Offers burdens for another guild.</summary>
    public void openGuildDownBuffBtnClick(SceneObject? btn) => OpenBuffs(BuffType.Sub);

    private void OpenBuffs(BuffType type)
    {
        if (guildMineData.BuffRefusal(type) is { } refusal)
            Announce.Toast(refusal, seconds: 1);
        else
            Registry.GuildWindows.BuffWindow.openBuffChoose(type);
    }
}
