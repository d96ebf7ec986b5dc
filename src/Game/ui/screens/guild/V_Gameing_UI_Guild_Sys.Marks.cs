/*
 * Decides which red dots in the guild's house are lit. updateRotStatus sets each dot from the
 * player's and the guild's current state, and ShowMarkOfHouse then sums up most of them in the dot
 * on the button that opens the house. Nothing here watches for changes, so code that alters such
 * state must call ShowDots afterwards.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject rot_btn_open,
        rotGuildApply,
        rot_member_apply,
        rotGuildMine,
        rotGuildSignIn,
        rotGuildSignInSilver,
        rotGuildChapter,
        rotGuildSalary,
        rotGuildSkill,
        rotGuildDonate,
        rotGuildShop,
        rotGuildOperate;

    public void ShowDots() => updateRotStatus();

    public void updateRotStatus()
    {
        // Without a guild all dots stay as they are; TakeGuild puts out the house's dot itself.
        if (Membership.selfGuild is not { } guild)
            return;
        // Applicants matter only to a player who leads the guild.
        rotGuildApply.Active = rot_member_apply.Active = guild.HasApplicants && Membership.LeadsGuild;
        rotGuildMine.Active = IsVeinWaiting;
        Announce.To(VeinWindow.update_mine_rotpoint_status);
        rotGuildSignIn.Active = rotGuildSignInSilver.Active = !Membership.isSignSilver;
        // Uses the same guild level as OpenPage, so the dot never points to chapters that are
        // still closed.
        rotGuildChapter.Active = guild.level >= LevelOfChapters && Registry.Account.GuildChaptersLeft > 0;
        // One day of salary that can be claimed and hasn't been taken is enough.
        rotGuildSalary.Active = guildSalaryData.Exists(day => day.CheckCanGet() && day.RewardTaken == 0);
        rotGuildSkill.Active = Registry
            .Player.GuildSkills.Columns.Values.SelectMany(column => column)
            .Any(CanLearn);
        // HasToSpare wants more than the gift costs: for a gift of 10 the player must own 11, and
        // with exactly 10 the dot stays dark.
        rotGuildDonate.Active = GuildConst.GetDonateListToday(Membership.donateListToday).Exists(HasToSpare);
        rotGuildShop.Active = HasPaidGift && PlayerLevel >= Consts.GuildOpensAt;
        rotGuildOperate.Active = Registry.HasGuildBossToFight && PlayerLevel >= Consts.GuildBossesOpenAt;
        // Has to come last, because it reads the Active flags set above.
        ShowMarkOfHouse();
    }

    /// <summary>Lights the dot on the button that opens the guild's house.</summary>
    private void ShowMarkOfHouse()
    {
        // The dots for applicants and donations are left out, so they show inside the house but
        // don't light its button.
        SceneObject[] calls =
        [
            rotGuildMine,
            rotGuildSignIn,
            rotGuildSkill,
            rotGuildShop,
            rotGuildOperate,
            rotGuildSalary,
            rotGuildChapter,
        ];
        if (Array.Exists(calls, mark => mark.Active))
            Registry.Hud?.ShowNews(rot_btn_open);
        else
            HideMarks();
    }

    private void HideMarks() => rot_btn_open.Active = false;

    private bool IsVeinWaiting
    {
        get
        {
            var day = Membership.VeinDay;
            // Digging needs the opening hour to be reached by server time, entries left for the
            // day, and a contest today.
            bool canDig =
                Registry.ServerNow.Hour >= V_Guild_MineFight_UI.OpeningHour
                && day.EntriesToday < GuildConst.VeinEntriesADay
                && day.IsContestToday();
            // A waiting reward lights the dot even when digging is impossible, but the player's
            // level is needed for both.
            return PlayerLevel >= Consts.GuildVeinOpensAt && (canDig || day.CanGetReward());
        }
    }

    /// <summary>
    /// Points equal to the cost are enough; the skill must also be allowed to rise.
    /// </summary>
    private bool CanLearn(GuildSkillObj skill) =>
        GuildData.PointsToSpend() >= TrainingRules.Cost(skill) && canUpLevelSkill(skill);

    /// <summary>Whether the player can give this gift and still has some of its item left.</summary>
    private bool HasToSpare(GuildDonateItem gift) =>
        !Membership.alreadyDonateList.Contains(gift.key)
        && Registry.Player.Bag.getItemCount(gift.key) > gift.count;

    private static bool HasPaidGift =>
        Registry.Account.GuildShop.curGuildShopList.Exists(offer => offer.IsWaitingForPlayer);
}
