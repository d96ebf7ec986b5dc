using System.Globalization;

namespace EmberWilds;

// Buffs that land on a companion, and what they do to him
public abstract partial class Companion
{
    public abstract int OwnFighterId { get; }

    public virtual bool IsImmune(int buffKind) => false;

    string? IBuffTarget.SoundOf(int buffKind) => BuffLanding.HarmSound(buffKind);

    protected abstract V_Player_Follower_Normal? Body { get; }

    void IBuffTarget.ShowBuff(int buffKind) => Body?.ShowStatus(buffKind);

    public virtual bool GlowsAsGain(int buffKind) => BuffLanding.GlowsOnEverybody(buffKind);

    void IBuffTarget.ShowGain() => Body?.openGetBuffNormalEffect();

    /// <summary>Lands a buff on him, which he may resist.</summary>
    /// <param name="alwaysLands">Skips the chance to land, never the resistance.</param>
    public void addBuff(BuffObj buff, bool alwaysLands = false) => BuffLanding.Land(this, buff, alwaysLands);

    public void delBuff(BuffObj buff) => BuffLanding.End(this, buff);

    /// <summary>Percentage points that medicine and talents heal on top; a regeneration's ticks don't.</summary>
    protected virtual float ExtraHealPercentagePoints => 0;

    /// <param name="showsGainInHud">What he gains rises beside his picture in the head-up display.</param>
    public abstract void changeHp(long amount, bool showsGainInHud);

    /// <summary>Of the <see cref="ItemEffect"/>s a companion feels healing and buffs.</summary>
    public void ApplyEffect(int effectType, float effectValue, bool showsGainInHud) =>
        castBaseAndEffect(effectType, effectValue, showsGainInHud);

    public void castBaseAndEffect(int effectType, float effectValue, bool showsGainInHud)
    {
        if (effectType == ItemEffect.Buff)
            addBuff(
                new BuffObj(
                    "buff" + effectValue.ToString(CultureInfo.InvariantCulture),
                    BuffObj.SecondsOfRecord
                )
            );
        if (effectType == ItemEffect.Heal)
            Heal(effectValue + ExtraHealPercentagePoints, showsGainInHud);
    }
}
