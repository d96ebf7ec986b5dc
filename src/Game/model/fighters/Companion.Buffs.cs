using System.Globalization;

namespace EmberWilds;

public abstract partial class Companion
{
    public abstract int OwnFighterId { get; }

    public virtual bool IsImmune(int buffKind) => false;

    string? IBuffTarget.SoundOf(int buffKind) => BuffLanding.HarmSound(buffKind);

    protected abstract V_Player_Follower_Normal? Body { get; }

    void IBuffTarget.ShowBuff(int buffKind) => Body?.ShowStatus(buffKind);

    public virtual bool GlowsAsGain(int buffKind) => BuffLanding.GlowsOnEverybody(buffKind);

    void IBuffTarget.ShowGain() => Body?.openGetBuffNormalEffect();

    /// <param name="alwaysLands">Whether to skip the roll that decides if the buff lands. The companion can still resist the buff.</param>
    public void addBuff(BuffObj buff, bool alwaysLands = false) => BuffLanding.Land(this, buff, alwaysLands);

    public void delBuff(BuffObj buff) => BuffLanding.End(this, buff);

    /// <summary>Percentage points that are added to the healing of medicine and talents.</summary>
    protected virtual float ExtraHealPercentagePoints => 0;

    /// <param name="showsGainInHud">Whether the HUD shows a gain of health beside the companion's picture.</param>
    public abstract void changeHp(long amount, bool showsGainInHud);

    /// <summary>Of all effects of items, only healing and buffs work on a companion.</summary>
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
