namespace EmberWilds;

/// <summary>How a family of melee weapons swings, and the effects by which it is known.</summary>
/// <param name="ClipSpeed">Of its clips.</param>
public sealed record Blade(float ClipSpeed, [EffectName] string Swing, [EffectName] string Hit)
{
    public static readonly Blade MechFist = new(ClipSpeed: 1, "swing_mech", "hit_mech");

    private static readonly Blade Club = new(ClipSpeed: 1, "swing_club", "hit_club");

    private static readonly Dictionary<int, Blade> Families = new()
    {
        [WeaponFamily.Wrench] = new(ClipSpeed: 1.8f, "swing_wrench", "hit_wrench"),
        [WeaponFamily.Knife] = new(ClipSpeed: 1.4f, "swing_knife", "hit_knife"),
        [WeaponFamily.Axe] = new(ClipSpeed: 1.2f, "swing_axe", "hit_axe"),
        [WeaponFamily.LightSword] = new(ClipSpeed: 1.3f, "swing_light", "hit_light_sword"),
        [WeaponFamily.TorchLightSword] = new(ClipSpeed: 1.25f, "swing_torch", "hit_torch_sword"),
        [WeaponFamily.RedLightSword] = new(ClipSpeed: 1.17f, "swing_red", "hit_red_sword"),
    };

    public static Blade Of(int family) => Families.GetValueOrDefault(family, Club);
}
