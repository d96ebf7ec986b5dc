namespace EmberWilds;

// What the fitted cores add to their owner's values
public abstract partial class CoreSlots
{
    /// <summary>The share by which the owner's attack rises.</summary>
    public float skill_atk_up_rate;

    /// <summary>The share by which the owner's defence rises.</summary>
    public float skill_def_up_rate;

    /// <summary>The share by which the owner's health rises.</summary>
    public float skill_hp_up_rate;

    /// <summary>How much the owner's rate of critical hits rises.</summary>
    public float skill_criticl_up_rate;

    /// <summary>How much the owner's critical damage rises.</summary>
    public float skill_criticl_damage_up_rate;

    /// <summary>How much the owner's hit rate rises.</summary>
    public float skill_ming_zhong_up_rate;

    /// <summary>How much the owner's dodge rate rises.</summary>
    public float skill_shan_bi_up_rate;

    /// <inheritdoc cref="skill_ming_zhong_up_rate"/>
    public ref float HitBonus => ref skill_ming_zhong_up_rate;

    /// <inheritdoc cref="skill_shan_bi_up_rate"/>
    public ref float DodgeBonus => ref skill_shan_bi_up_rate;
}
