/*
 * Holds bonus sums that updateOneCoreEffect adds to; the ref properties are second names for two
 * fields, so writing through them changes the field itself.
 */
namespace EmberWilds;

public abstract partial class CoreSlots
{
    public float skill_atk_up_rate;

    public float skill_def_up_rate;

    public float skill_hp_up_rate;

    public float skill_criticl_up_rate;

    public float skill_criticl_damage_up_rate;

    public float skill_ming_zhong_up_rate;

    public float skill_shan_bi_up_rate;

    public ref float HitBonus => ref skill_ming_zhong_up_rate;

    public ref float DodgeBonus => ref skill_shan_bi_up_rate;
}
