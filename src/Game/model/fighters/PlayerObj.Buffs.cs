/*
 * Connects the player to the buff system and adds the effect of running buffs to his stats.
 * addBuff and delBuff hand him to BuffLanding as an IBuffTarget, whose members here answer for
 * immunity, sound and display. addBuff also keeps the time before which no new stun or freeze is
 * accepted. updateBuffEffect and updatePowerEffect add to the current totals, so these must be
 * reset before each recomputation, or bonuses would count twice.
 */
namespace EmberWilds;

public partial class PlayerObj : IBuffTarget
{
    /// <summary>For how many seconds after a stun or a freeze the player can't be stunned or frozen again.</summary>
    private const float FreeSeconds = 1.5f;

    /// <summary>
    /// A time on the world's clock, in seconds. It moves only when a stun or freeze has really
    /// landed.
    /// </summary>
    private float _canBeHeldFrom;

    BuffListObj IBuffTarget.Buffs => Buffs;
    int IBuffTarget.OwnFighterId => FighterId.Player;

    /// <summary>
    /// Immunity is itself a buff: a burn is refused while PoisonAndBurnProof is in the player's
    /// list. The 0 stands for kinds that nothing here protects from.
    /// </summary>
    bool IBuffTarget.IsImmune(int subType)
    {
        int immunity = subType switch
        {
            BuffKind.Poison or BuffKind.Burn => BuffKind.PoisonAndBurnProof,
            BuffKind.Slow or BuffKind.Web => BuffKind.SlowAndWebProof,
            BuffKind.Freeze or BuffKind.ShortFreeze or BuffKind.Stun => BuffKind.KitDefence,
            _ => 0,
        };
        return immunity != 0 && Buffs.getOneBuff(immunity) != null;
    }

    [SoundName]
    string? IBuffTarget.SoundOf(int buffKind) =>
        buffKind switch
        {
            BuffKind.MoveSpeedUp => "skill3",
            BuffKind.Curse => "black3_boom",
            _ => BuffLanding.HarmSound(buffKind),
        };

    /// <summary>
    /// Null while there is no hero on the scene; the display calls then do nothing.
    /// </summary>
    private static V_Player_Follower_Normal? Body => Registry.Hero?.HitBody;

    void IBuffTarget.ShowBuff(int buffKind) => Body?.ShowStatus(buffKind);

    bool IBuffTarget.GlowsAsGain(int subType) =>
        BuffLanding.GlowsOnEverybody(subType) || subType is BuffKind.GiantAttackUp or BuffKind.GiantCriticalUp;

    void IBuffTarget.ShowGain() => Body?.openGetBuffNormalEffect();

    /// <summary>With <paramref name="alwaysLands"/> the buff can't miss, but the player may still resist it.</summary>
    public void addBuff(BuffObj buff, bool alwaysLands = false)
    {
        bool holds = buff.Record.sub_type is BuffKind.Freeze or BuffKind.ShortFreeze or BuffKind.Stun;
        // This comes before Land, so even a buff with alwaysLands is turned away during the free
        // time.
        if (holds && World.Current.Clock.Now < _canBeHeldFrom)
            return;
        BuffLanding.Land(this, buff, alwaysLands);
        // The list is checked because the buff may have missed or been resisted, which must not
        // earn free time. A stun that lands at second 10 with 2 seconds left blocks the next one
        // until 13.5.
        if (holds && Buffs.buffList.Contains(buff))
            _canBeHeldFrom = World.Current.Clock.Now + buff.SecondsLeft + FreeSeconds;
    }

    public void delBuff(BuffObj buff) => BuffLanding.End(this, buff);

    public void updateBuffEffect()
    {
        foreach (var buff in Buffs.buffList)
            addOneBuffEffect(buff);
    }

    /// <summary>
    /// The two giant buffs take their strength from ValueFromSource; the base class handles the
    /// other kinds.
    /// </summary>
    public override void addOneBuffEffect(BuffObj buffObj)
    {
        switch (buffObj.Record.sub_type)
        {
            case BuffKind.GiantAttackUp:
                AttackShareAdded += buffObj.ValueFromSource;
                break;
            case BuffKind.GiantCriticalUp:
                curCrticalRate += buffObj.ValueFromSource;
                break;
            default:
                base.addOneBuffEffect(buffObj);
                break;
        }
    }

    public void updatePowerEffect()
    {
        if (!IsRaging)
            return;
        HitRate += Talents.HitBonusInRage;
        DodgeRate += Talents.DodgeBonusInRage;
    }
}
