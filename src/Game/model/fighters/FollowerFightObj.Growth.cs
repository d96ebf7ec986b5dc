namespace EmberWilds;

public partial class FollowerFightObj
{
    /// <summary>
    /// Raises the follower to the player's level if he is at most <paramref name="mostLevelsBehind"/> levels behind.
    /// </summary>
    /// <param name="mostLevelsBehind">How many levels the follower may be behind; 0 counts as 1.</param>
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

    /// <summary>
    /// Raises the follower to the player's level, even if he is down. Returns whether his level has risen.
    /// </summary>
    /// <param name="mostLevelsBehind">
    /// How many levels the follower may be behind, as for <see cref="CatchUpWithPlayer"/>.
    /// </param>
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

    /// <summary>Gives the follower another weapon, which takes over the accessories and gems of his last weapon.</summary>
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
