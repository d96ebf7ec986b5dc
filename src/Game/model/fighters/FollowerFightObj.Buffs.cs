/*
 * Answers what the shared buff code asks about a follower, mostly from the immunity flags that his
 * chosen talents set.
 */
namespace EmberWilds;

public partial class FollowerFightObj
{
    public override int OwnFighterId => isFollower2 ? FighterId.SecondFollower : FighterId.Follower;
    protected override V_Player_Follower_Normal? Body => Actor?.HitBody;
    protected override float ExtraHealPercentagePoints => 25;

    public override bool IsImmune(int buffKind)
    {
        var talents = Talents;
        return buffKind switch
        {
            BuffKind.Poison => talents.IsImmuneToPoison,
            BuffKind.Burn => talents.IsImmuneToBurning,
            BuffKind.Slow => talents.IsImmuneToSlowing,
            BuffKind.Freeze or BuffKind.ShortFreeze => talents.IsImmuneToFrost,
            BuffKind.Stun => talents.IsImmuneToStun,
            _ => false,
        };
    }

    public override bool GlowsAsGain(int buffKind) => IsTalentEffect(buffKind) || base.GlowsAsGain(buffKind);

    /// <summary>
    /// Both ends belong to the range, so it relies on the numbering of BuffKind: a kind numbered
    /// between these two also glows as a gain.
    /// </summary>
    private static bool IsTalentEffect(int buffKind) =>
        buffKind is >= BuffKind.Taunt and <= BuffKind.SureDodge;
}
