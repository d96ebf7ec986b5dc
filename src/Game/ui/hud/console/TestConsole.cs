/*
 * Changes the running game from one typed line, for testing. Run splits the line into commands,
 * each made of a key and a text, and hands them on with the text also read as a whole number. The
 * private Run then tries the diary and buff keys, the table of commands, the channel and platform
 * keys, and at last the bag. Most helpers change shared state in Registry or Consts directly, and
 * those that touch counters save them at once.
 */
namespace EmberWilds;

/// <summary>
/// Runs the line that a tester has typed: commands such as "level*5", joined by "|". Any other word is taken for an
/// item's key.
/// </summary>
public static class TestConsole
{
    private const string ChannelThatSaysAnimation = ShopChannel.Huawei,
        ChannelCommand = "cc",
        GameCommand = "mm";

    /// <summary>
    /// Keys must match exactly and in case. The number is a difference in some entries and a target
    /// in others: "live_key*3" adds three keys, while "main_chapter*3" sets the highest open
    /// difficulty to 3. Entries written with _ ignore it.
    /// </summary>
    private static readonly Dictionary<string, Action<int>> Commands = new()
    {
        ["wudi"] = _ => MakeInvincible(),
        ["up_atk"] = value => ChangeBase(record => record.atk += value),
        ["up_hp"] = value => ChangeBase(record => record.hp += value),
        ["up_speed"] = value => Consts.PlayerSpeed += value,
        ["exp"] = value => Registry.Player.GainExp(value, ExperienceFrom.Test),
        ["level"] = value => Registry.Player.levelUp(value),
        ["heal"] = value => Add(ref Registry.Stamina, value, SaveUtil.SaveStamina),
        ["orange_eq"] = _ => GiveOrangeGear(),
        ["p_exp"] = _ => { }, // does nothing, but without this entry the word would be taken for an item's key
        ["p_level"] = CatchUpFollowers,

        ["main_chapter"] = value => Registry.Player.HighestOpenDifficulty = value,
        ["chapter"] = value => Registry.Player.OpenDifficulty(value, isEarned: true),
        ["go_next_map"] = _ => GoToNextMap(),
        ["deep_hole_1000"] = value => Registry.Player.PassAbyssFloors(value),
        ["deep_hole_1000_2"] = value => Registry.Player.PassNightmareFloors(value),
        ["battle_speed"] = OpenArcheryCourses,
        ["speed_battle"] = OpenArcheryCourses,
        ["zong_b_floor"] = value =>
            Add(ref Registry.Account.HeadquartersFloorsPassed, value, SaveUtil.SaveRealms),
        ["k_level"] = value => Add(ref Registry.Account.NextMineFloor, value, SaveUtil.SaveMine),
        ["k_level_2"] = value => Add(ref Registry.Account.NextNightmareMineFloor, value, SaveUtil.SaveMine),

        ["zong_a_exp"] = value => Registry.Account.GainMeetingExperience(value),
        ["ji_xian_exp"] = value => Registry.Account.GainLimitChallengeExperience(value),
        ["ying_jiu_exp"] = value => Registry.Account.GainRescueExperience(value),
        ["b_level"] = _ => Registry.Account.RaiseShelter(),
        ["live_key"] = value => Add(ref Registry.Account.SurvivalKeys, value, SaveUtil.SaveSurvival),
        ["f_day"] = _ => Add(ref Registry.Account.ForestDay, 1, SaveUtil.SaveForest),
        ["guild_point"] = GuildData.addContribution,
        ["s_npc_1"] = _ => Registry.Player.Achievements.CountSpecialSurvivor("people_nv_wang"),
        ["s_npc_2"] = _ => Registry.Player.Achievements.CountSpecialSurvivor("people_marlo"),
        ["s_npc_3"] = _ => Registry.Player.Achievements.CountSpecialSurvivor("people_heng_heng"),
        ["clear_cd"] = _ => TesterRefill.Run(),
    };

    /// <summary>
    /// Commands run from left to right, so a later one sees what the earlier ones changed:
    /// "level*5|heal*10" raises the level first.
    /// </summary>
    public static void Run(string line)
    {
        foreach (string command in line.Split('|'))
        {
            // Exactly two parts are needed. "level*5" gives the key "level" and the text "5",
            // while a bare "wudi" or "a*b*c" is skipped without a message. Commands that ignore
            // their number must therefore still carry one, as in "wudi*1".
            if (command.Split('*') is [var key, var text])
                Run(key, text, text.ToWhole());
        }
    }

    private static void Run(string key, string text, int value)
    {
        // The order decides. Diary and buff keys are found by a part of the word, ahead of the
        // table. The table comes before the "cc" and "mm" tests, which also match anywhere in the
        // word, so a command whose name contains those letters still runs. What is left goes to
        // the bag, where zero counts as giving.
        if (key.Contains("book_"))
            GiveDiary(text);
        else if (key.Contains("buff_choose_"))
            Registry.Player.RunBuffs.addBuff(new MapBuffObj(GdeRootUtil.Needed<GDEJiXianBuffRootData>(key)));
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

    /// <summary>
    /// Expects a number below zero. Points and experience of the season pass are kept outside the
    /// bag, so they take the negative number as it is: 20 points and -5 leave 15. The bag wants the
    /// amount to spend, so there -5 becomes 5.
    /// </summary>
    private static void Take(string key, int negative)
    {
        switch (key)
        {
            case ItemKey.PassPoints:
                Registry.Account.SeasonPoints += negative;
                Announce.To(() => Registry.Hud.SeasonPassWindow?.updatePointTxt());
                break;
            case ItemKey.PassExperience:
                Announce.To(() => Registry.Hud.SeasonPassWindow?.getExp(negative));
                break;
            default:
                Registry.Player.Bag.Spend(key, -negative);
                break;
        }
    }

    /// <summary>
    /// Takes the counter by reference so that the field itself changes, and calls save afterwards
    /// so that the new number is the one stored. A negative value lowers the counter.
    /// </summary>
    private static void Add(ref int counter, int value, Action save)
    {
        counter += value;
        save();
    }

    private static void Give(CollectObj item) =>
        Registry.Player.Bag.Gain(item, PlayerItemListObj.NotInServerLog);

    private static void GiveOrangeGear()
    {
        var piece = new CollectObj(DropUtil.DropGear(Rarity.Orange), 1);
        // Rolled before the piece goes into the bag, so it arrives with its quality settled.
        piece.RollQuality();
        Give(piece);
    }

    private static void GiveDiary(string diary)
    {
        SaveUtil.saveNewDiary(diary);
        Registry.Player.Achievements.CountPageOrRecord(diary);
        Announce.Toast("获得一本日记，可在日记中查看", seconds: 6);
    }

    /// <summary>
    /// Adds to the player's present stats and leaves the record alone, unlike ChangeBase. Running
    /// it twice adds the amounts twice.
    /// </summary>
    private static void MakeInvincible()
    {
        Registry.Player.Attack += 9_999_999;
        Registry.Player.Health += 99_999_999;
        Registry.Player.Defence += 999_999;
    }

    /// <summary>
    /// The record is changed first and the stats computed from it afterwards. Without the second
    /// step "up_atk*10" would alter the record but not yet the player's stats.
    /// </summary>
    private static void ChangeBase(Action<GDEPlayerRootData> change)
    {
        change(Registry.Player.Record);
        Registry.Player.ComputeStats();
    }

    /// <summary>
    /// The number is how many levels a follower may stay behind the player, not levels to add. An
    /// empty follower place is skipped.
    /// </summary>
    private static void CatchUpFollowers(int mostLevelsBehind)
    {
        Registry.Follower?.CatchUpWithPlayer(mostLevelsBehind);
        Registry.SecondFollower?.CatchUpWithPlayer(mostLevelsBehind);
    }

    /// <summary>Closes the pause menu first, since it has stopped the clock.</summary>
    private static void GoToNextMap()
    {
        Registry.Hud.uiPauseTestCloseBtnClick();
        Registry.Hud.closePauseBtnClick();
        Registry.Hud.goToMap(Registry.Player.getCurMapId() + 1, Player_in_area_id.area0);
    }

    /// <summary>
    /// Sets the count instead of adding to it, so a smaller number lowers it. Two command words
    /// lead here.
    /// </summary>
    private static void OpenArcheryCourses(int count)
    {
        Registry.Account.OpenArcheryCourses = count;
        SaveUtil.SaveArchery();
    }

    private static void SetChannel(string channel)
    {
        Registry.ChannelNumber = channel;
        // The channel is stored whatever it is, but the wording below changes for this one alone,
        // from adverts to animations.
        if (channel != ChannelThatSaysAnimation)
            return;
        Consts.AdvertTicketName = "动画跳过券";
        Consts.AdvertWord = "动画";
        Consts.ad_up_item_desc = "可以跳过一则动画";
    }
}
