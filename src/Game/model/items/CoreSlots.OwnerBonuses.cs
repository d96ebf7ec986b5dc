namespace EmberWilds;

// What cores do to their owner
public abstract partial class CoreSlots
{
    /// <summary>The owner has this share more attack.</summary>
    public float skill_atk_up_rate;

    /// <summary>The owner has this share more defence.</summary>
    public float skill_def_up_rate;

    /// <summary>The owner has this share more health.</summary>
    public float skill_hp_up_rate;

    /// <summary>Added to the critical rate.</summary>
    public float skill_criticl_up_rate;

    /// <summary>Added to the damage of critical hits.</summary>
    public float skill_criticl_damage_up_rate;

    /// <summary>Added to the hit rate.</summary>
    public float skill_ming_zhong_up_rate;

    /// <summary>Added to the dodge rate.</summary>
    public float skill_shan_bi_up_rate;

    /// <inheritdoc cref="skill_ming_zhong_up_rate"/>
    public ref float HitBonus => ref skill_ming_zhong_up_rate;

    /// <inheritdoc cref="skill_shan_bi_up_rate"/>
    public ref float DodgeBonus => ref skill_shan_bi_up_rate;
}
