namespace EmberWilds;

// Cards of double experience, drinks of stamina, and tickets that reset talents
public partial class V_Gameing_UI_Root
{
    /// <summary>Sub-type of the ticket that resets the player's talents.</summary>
    private const int PlayersTicket = 1;

    /// <summary>The sub-type of the ticket that resets the follower's talents.</summary>
    private const int FollowersTicket = 2;

    private static bool HasDoubleExperience =>
        Registry.Player.Buffs.getOneBuff(BuffKind.DoubleExperience) != null;

    private static bool IsRested => Registry.Stamina >= Consts.MostStamina;

    private static bool LacksFollower(CollectObj ticket) =>
        ticket.Record.subType == FollowersTicket && (Registry.Follower ?? Registry.SecondFollower) == null;

    private bool AskToResetTalents(CollectObj ticket)
    {
        if (ticket.Record.subType == PlayersTicket)
            Confirm(ConfirmKind.ResetTalents);
        else if (LacksFollower(ticket))
            Refuse("当前未携带追随者", seconds: 2);
        else if (ticket.Record.subType == FollowersTicket)
            Confirm(ConfirmKind.ResetFollowerTalents);
        return true;
    }

    private bool DoubleExperience(CollectObj card)
    {
        if (HasDoubleExperience)
            return Refuse("无法使用，已有同类物品在使用中", seconds: 3);
        Registry.Player.addBuff(new BuffObj(BuffKey.DoubleExperience, BuffObj.SecondsOfRecord));
        UseUpOne(card);
        showErrTxt(LangUtil.getStr("已经激活双倍经验卡"));
        return true;
    }

    private bool DrinkStamina(CollectObj drink)
    {
        if (IsRested)
            return Refuse("体力已满", seconds: 3);
        UseUpOne(drink);
        Audio_Util.Play("player_drink_water", Registry.Hero.Object, SipVolume);
        return true;
    }
}
