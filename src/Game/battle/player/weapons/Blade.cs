namespace EmberWilds;

/// <summary>How a family of melee weapons swings, and the effects by which it is known.</summary>
/// <param name="Speed">Of its clips.</param>
public sealed record Blade(float Speed, [EffectName] string Swing, [EffectName] string Hit)
{
    public static readonly Blade MechFist = new(1, "swing_mech", "hit_mech");

    private static readonly Blade Club = new(1, "swing_club", "hit_club");

    private static readonly Dictionary<int, Blade> Families = new()
    {
        [WeaponFamily.Wrench] = new(1.8f, "swing_wrench", "hit_wrench"),
        [WeaponFamily.Knife] = new(1.4f, "swing_knife", "hit_knife"),
        [WeaponFamily.Axe] = new(1.2f, "swing_axe", "hit_axe"),
        [WeaponFamily.LightSword] = new(1.3f, "swing_light", "hit_light_sword"),
        [WeaponFamily.TorchLightSword] = new(1.25f, "swing_torch", "hit_torch_sword"),
        [WeaponFamily.RedLightSword] = new(1.17f, "swing_red", "hit_red_sword"),
    };

    public static Blade Of(int family) => Families.GetValueOrDefault(family, Club);
}
