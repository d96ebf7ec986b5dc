namespace EmberWilds;

/// <summary>Runs a tester's line: commands such as "level*5", joined by "|". A key that is no command is an item.</summary>
public static class TestConsole
{
    private const string ChannelThatSaysAnimation = ShopChannel.Huawei,
        ChannelCommand = "cc",
        GameCommand = "mm";

    private static readonly Dictionary<string, Action<int>> Commands = new()
    {
        // The hero and his company
        ["wudi"] = _ => MakeInvincible(),
        ["up_atk"] = value => ChangeBase(record => record.atk += value),
        ["up_hp"] = value => ChangeBase(record => record.hp += value),
        ["up_speed"] = value => Consts.PlayerSpeed += value,
        ["exp"] = value => Player.GainExp(value, ExperienceFrom.Test),
        ["level"] = value => Player.levelUp(value),
        ["heal"] = value => Add(ref Registry.Stamina, value, SaveUtil.SaveStamina),
        ["orange_eq"] = _ => GiveOrangeGear(),
        ["p_exp"] = _ => { }, // followers have levels only, and an old line must not ask for such an item
        ["p_level"] = CatchUpFollowers,

        // Chapters and floors
        ["main_chapter"] = value => Player.HighestOpenDifficulty = value,
        ["chapter"] = value => Player.OpenDifficulty(value, isEarned: true),
        ["go_next_map"] = _ => GoToNextMap(),
        ["deep_hole_1000"] = value => Player.PassAbyssFloors(value),
        ["deep_hole_1000_2"] = value => Player.PassNightmareFloors(value),
        ["battle_speed"] = OpenArcheryCourses,
        ["speed_battle"] = OpenArcheryCourses,
        ["zong_b_floor"] = value => Add(ref Account.HeadquartersFloorsPassed, value, SaveUtil.SaveRealms),
        ["k_level"] = value => Add(ref Account.NextMineFloor, value, SaveUtil.SaveMine),
        ["k_level_2"] = value => Add(ref Account.NextNightmareMineFloor, value, SaveUtil.SaveMine),

        // The account
        ["zong_a_exp"] = value => Account.GainMeetingExperience(value),
        ["ji_xian_exp"] = value => Account.GainLimitChallengeExperience(value),
        ["ying_jiu_exp"] = value => Account.GainRescueExperience(value),
        ["b_level"] = _ => Account.RaiseShelter(),
        ["live_key"] = value => Add(ref Account.SurvivalKeys, value, SaveUtil.SaveSurvival),
        ["f_day"] = _ => Add(ref Account.ForestDay, 1, SaveUtil.SaveForest),
        ["guild_point"] = GuildData.addContribution,
        ["s_npc_1"] = _ => Player.Achievements.CountSpecialSurvivor("people_nv_wang"),
        ["s_npc_2"] = _ => Player.Achievements.CountSpecialSurvivor("people_marlo"),
        ["s_npc_3"] = _ => Player.Achievements.CountSpecialSurvivor("people_heng_heng"),
        ["clear_cd"] = _ => TesterRefill.Run(),
    };

    private static PlayerObj Player => Registry.Player!;
    private static SysObj Account => Registry.Account!;
    private static V_Gameing_UI_Root Hud => Registry.Hud!;

    public static void Run(string line)
    {
        foreach (string command in line.Split('|'))
        {
            if (command.Split('*') is [var key, var text])
                Run(key, text, text.ToWhole());
        }
    }

    private static void Run(string key, string text, int value)
    {
        if (key.Contains("book_"))
            GiveDiary(text);
        else if (key.Contains("buff_choose_"))
            Player.RunBuffs.addBuff(new MapBuffObj(GdeRootUtil.Needed<GDEJiXianBuffRootData>(key)));
        else if (Commands.TryGetValue(key, out var command))
            command(value);
        else if (key.Contains(ChannelCommand))
            SetChannel(text);
        else if (key.Contains(GameCommand))
            Registry.GameAtPlatform = text;
        else if (value >= 0)
            Give(new CollectObj(key, value));
        else
            Take(key, value);
    }

    private static void Take(string key, int negative)
    {
        switch (key)
        {
            case ItemKey.PassPoints:
                Account.SeasonPoints += negative;
                Announce.To(() => Hud.SeasonPassWindow?.updatePointTxt());
                break;
            case ItemKey.PassExperience:
                Announce.To(() => Hud.SeasonPassWindow?.getExp(negative));
                break;
            default:
                Player.Bag.Spend(key, -negative);
                break;
        }
    }

    private static void Add(ref int counter, int value, Action save)
    {
        counter += value;
        save();
    }

    private static void Give(CollectObj item) => Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog);

    private static void GiveOrangeGear()
    {
        var piece = new CollectObj(DropUtil.DropGear(Rarity.Orange), 1);
        piece.RollQuality();
        Give(piece);
    }

    private static void GiveDiary(string diary)
    {
        SaveUtil.saveNewDiary(diary);
        Player.Achievements.CountPageOrRecord(diary);
        Announce.Toast("获得一本日记，可在日记中查看", seconds: 6);
    }

    private static void MakeInvincible()
    {
        Player.Attack += 9_999_999;
        Player.Health += 99_999_999;
        Player.Defence += 999_999;
    }

    private static void ChangeBase(Action<GDEPlayerRootData> change)
    {
        change(Player.Record);
        Player.ComputeStats();
    }

    private static void CatchUpFollowers(int mostLevelsBehind)
    {
        Registry.Follower?.CatchUpWithPlayer(mostLevelsBehind);
        Registry.SecondFollower?.CatchUpWithPlayer(mostLevelsBehind);
    }

    /// <summary>The pause menu has stopped the clock, and a journey needs it.</summary>
    private static void GoToNextMap()
    {
        Hud.uiPauseTestCloseBtnClick();
        Hud.closePauseBtnClick();
        Hud.goToMap(Player.getCurMapId() + 1, Player_in_area_id.area0);
    }

    private static void OpenArcheryCourses(int count)
    {
        Account.OpenArcheryCourses = count;
        SaveUtil.SaveArchery();
    }

    private static void SetChannel(string channel)
    {
        Registry.ChannelNumber = channel;
        if (channel != ChannelThatSaysAnimation)
            return;
        Consts.AdvertTicketName = "动画跳过券";
        Consts.AdvertWord = "动画";
        Consts.ad_up_item_desc = "可以跳过一则动画";
    }
}
