namespace EmberWilds;

// A follower follows the player's level, and takes another weapon
public partial class FollowerFightObj
{
    /// <summary>Follows the player's level up; one who is further behind or ahead stays.</summary>
    /// <param name="mostLevelsBehind">So far behind he may be: a tester raises the player by many levels at once. 0 counts as 1, as in play.</param>
    public void levelUp(int mostLevelsBehind = 0)
    {
        if (!Grow(mostLevelsBehind))
            return;
        var hud = Registry.ShelterWindows;
        Announce.To(() => hud?.followerInfoCloseClick());
        Audio_Util.Play("level_up");
        curHp = maxHp;
        if (isFollower2)
            Announce.To(() => hud?.ShowSecondFollower(Who));
        else
            Announce.To(() => hud?.ShowFirstFollower(Who));
        if (!Consts.const_follower_talent_unlock_level.Contains(curLevel))
            return;
        Announce.To(() => hud?.MarkFirstFollower());
        Announce.To(() => hud?.MarkSecondFollower());
    }

    /// <inheritdoc cref="levelUp"/>
    public void CatchUpWithPlayer(int mostLevelsBehind = 0) => levelUp(mostLevelsBehind);

    /// <summary>All that a new level changes in one who lies down, too.</summary>
    /// <param name="mostLevelsBehind">As for <see cref="CatchUpWithPlayer"/>.</param>
    public bool Grow(int mostLevelsBehind)
    {
        int level = Math.Min(Registry.Player.curLevel, Consts.TopLevel);
        if (level <= curLevel || level - curLevel > Math.Max(1, mostLevelsBehind))
            return false;
        curLevel = level;
        ReadLevel();
        ComputeStats();
        return true;
    }

    /// <summary>Takes a weapon with the stones and gems of the one before, which it gives back.</summary>
    public CollectObj? Arm(CollectObj weapon)
    {
        var outgoing = InHand?.Item;
        weapon.MarkWorn(isWorn: true, byPlayer: false);
        if (outgoing != null)
        {
            outgoing.MarkWorn(isWorn: false, byPlayer: false);
            weapon.SwapSocketsWith(outgoing);
            outgoing.Recompute();
            weapon.Recompute();
        }
        InHand = new WeaponObj(weapon.Record.link_key, weapon, OwnFighterId);
        SaveUtil.saveCurFollowerFightInfo(Slot);
        SaveUtil.SavePlayerItemList();
        ComputeStats();
        Actor?.HoldWeapon();
        return outgoing;
    }
}
