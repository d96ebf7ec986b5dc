/*
 * Sends the player into the vein, counts his entries and sets the red dots. The fight and the
 * sweep share DemandEntry, which checks without changing anything, and TakeEntry, which counts and
 * saves. DemandEntry must come first, as TakeEntry doesn't check the limit.
 */
namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    public SceneObject guild_mineFight_challenge_red,
        guild_mineFight_rush_red;

    public void guild_mineFight_challenge_btn_click(SceneObject? btn)
    {
        if (!GuildRoad.DemandHome())
            return;
        if (Registry.IsInGuildMine)
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("当前已抵达"));
            return;
        }
        if (!DemandEntry())
            return;
        if (!IsDaytime)
        {
            Announce.Toast("8:00后可进入");
            return;
        }
        // From here on the run is certain: the checks above return before an entry is used.
        guild_mineFight_close_btn_click();
        Registry.IsInGuildMine = true;
        TakeEntry();
        // The old buffs are reset before today's are added, so that those of an earlier run don't
        // add up with them.
        Registry.Player.resetGuildMineTmpBuff();
        guildMineData.HelpsAndBurdens.ForEach(Registry.Player.addOneGuildMineBuffRoot);
        GuildRoad.SetOut(MapId.GuildMine);
    }

    /// <summary>Returns whether the player can dig today. If not, tells him why.</summary>
    private bool DemandEntry()
    {
        bool isContest = guildMineData.IsContestToday();
        if (isContest && guildMineData.EntriesLeft > 0)
            return true;
        Announce.Toast(isContest ? "次数不足" : "每周二、四、六开启");
        return false;
    }

    private void TakeEntry()
    {
        // Counted before the save, so that the saved day includes this entry.
        guildMineData.EntriesToday++;
        SaveUtil.saveGuildMineDataToday();
        // tells the server of this entry
        MyHttpUtil.commitActivity();
    }

    /// <summary>
    /// The dots for buffs, sweep and challenge need canChallenge, which ShowDay sets, and the
    /// opening hour. The reward button needs only a claimable reward, while rotGuildMine also asks
    /// for the hour and the player's level.
    /// </summary>
    public void update_mine_rotpoint_status()
    {
        bool isContest = IsDaytime && canChallenge;
        guild_mineFight_getreward_btn.Active = guildMineData.CanGetReward();
        rotGuildMine.Active =
            IsDaytime && guildMineData.CanGetReward() && Registry.Player.curLevel >= Consts.GuildVeinOpensAt;
        guild_up_buff_red.Active = isContest && guildMineData.BuffsLeft(BuffType.Add) > 0;
        guild_down_buff_red.Active = isContest && guildMineData.BuffsLeft(BuffType.Sub) > 0;
        guild_mineFight_rush_red.Active = isContest && guildMineData.EntriesLeft > 0;
        // Builds on the sweep's dot, so it must be set after it.
        guild_mineFight_challenge_red.Active = guild_mineFight_rush_red.Active && GuildRoad.Refusal == null;
    }
}
