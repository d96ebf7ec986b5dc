/*
 * Handles talent reset tickets, double experience cards and stamina meals used from the bag. The
 * conditions are kept in small checks that RefusalToUse also reads, so the card's hint and the
 * actual use follow the same tests. Cards and meals go through UseUpOne, whereas a ticket only
 * opens a confirmation.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int PlayersTicket = 1;
    private const int FollowersTicket = 2;
    private const string AtTopLevel = "已经满级，不再需要经验";

    private static bool HasDoubleExperience =>
        Registry.Player.Buffs.getOneBuff(BuffKind.DoubleExperience) != null;

    private static bool IsRested => Registry.Stamina >= Consts.MostStamina;

    /// <summary>
    /// Null means the ticket can be used. Either follower place may be empty, and one follower with
    /// a learnt talent is enough.
    /// </summary>
    private static string? RefusalToReset(CollectObj ticket)
    {
        FollowerFightObj?[] followers = [Registry.Follower, Registry.SecondFollower];
        // Any sub-type other than FollowersTicket is checked against the player's own talents.
        bool isFollowers = ticket.Record.subType == FollowersTicket;
        if (isFollowers && followers.All(follower => follower == null))
            return "当前未携带追随者";
        bool hasLearnt = isFollowers
            ? followers.Any(follower => follower?.Talents.curGetTalentList.Count > 0)
            : Registry.Player.Talents.HasLearnt;
        return hasLearnt ? null : "没有可以重置的天赋";
    }

    /// <summary>
    /// Doesn't lower the ticket's count. The confirmation gets the chosen cell, so
    /// Registry.ChosenCell should be the ticket's.
    /// </summary>
    private bool AskToResetTalents(CollectObj ticket)
    {
        if (RefusalToReset(ticket) is { } refusal)
            Refuse(refusal, seconds: 2);
        else if (ticket.Record.subType == PlayersTicket)
            Confirm(ConfirmKind.ResetTalents, about: Registry.ChosenCell);
        else if (ticket.Record.subType == FollowersTicket)
            Confirm(ConfirmKind.ResetFollowerTalents, about: Registry.ChosenCell);
        return true;
    }

    private bool DoubleExperience(CollectObj card)
    {
        if (HasDoubleExperience)
            return Refuse("无法使用，已有同类物品在使用中", seconds: 3);
        if (Registry.Player.IsAtTopLevel)
            return Refuse(AtTopLevel, seconds: 3);
        // The buff is added before UseUpOne, so it is already in place when the use is saved.
        Registry.Player.addBuff(new BuffObj(BuffKey.DoubleExperience, BuffObj.SecondsOfRecord));
        UseUpOne(card);
        showErrTxt(LangUtil.getStr("已经激活双倍经验卡"));
        return true;
    }

    private bool DrinkStamina(CollectObj drink)
    {
        if (IsRested)
            return Refuse("体力已满", seconds: 3);
        // Refused at full stamina above, so no meal is spent then.
        UseUpOne(drink);
        Audio_Util.Play("player_drink_water", Registry.Hero.Object, SipVolume);
        return true;
    }
}
