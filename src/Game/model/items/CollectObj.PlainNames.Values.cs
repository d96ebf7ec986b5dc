using System.Text.Json.Serialization;

namespace EmberWilds;

// Plain names for attack, defence, health and rates
public partial class CollectObj
{
    /// <inheritdoc cref="curMingzhongRate"/>
    [JsonIgnore]
    public ref float HitRate => ref curMingzhongRate;

    /// <inheritdoc cref="curShanbiRate"/>
    [JsonIgnore]
    public ref float DodgeRate => ref curShanbiRate;

    /// <inheritdoc cref="curAtk"/>
    [JsonIgnore]
    public ref int Attack => ref curAtk;

    /// <inheritdoc cref="curHp"/>
    [JsonIgnore]
    public ref int Health => ref curHp;

    /// <inheritdoc cref="curDef"/>
    [JsonIgnore]
    public ref int Defence => ref curDef;

    /// <summary>Without any bonus, as the other bare values. A worn pet's has grown with its level already; what a mech part or a wing gains by its level comes on top.</summary>
    [JsonIgnore]
    public ref int BareAttack => ref initAtk;

    /// <inheritdoc cref="initHp"/>
    [JsonIgnore]
    public ref int BareHealth => ref initHp;

    /// <inheritdoc cref="initDef"/>
    [JsonIgnore]
    public ref int BareDefence => ref initDef;

    /// <inheritdoc cref="initCrticalRate"/>
    [JsonIgnore]
    public ref float BareCriticalRate => ref initCrticalRate;

    /// <inheritdoc cref="initMingzhongRate"/>
    [JsonIgnore]
    public ref float BareHitRate => ref initMingzhongRate;

    /// <inheritdoc cref="curCrticalRate"/>
    [JsonIgnore]
    public ref float CriticalRate => ref curCrticalRate;

    /// <inheritdoc cref="curCrticalDamageRate"/>
    [JsonIgnore]
    public ref float CriticalDamageRate => ref curCrticalDamageRate;

    /// <inheritdoc cref="initCrticalDamageRate"/>
    [JsonIgnore]
    public ref float BareCriticalDamageRate => ref initCrticalDamageRate;

    /// <inheritdoc cref="initShanbiRate"/>
    [JsonIgnore]
    public ref float BareDodgeRate => ref initShanbiRate;
}
