/*
 * Holds the clip speed and effect names of each family of melee weapons, which Of looks up in a
 * fixed table. MechFist is not in that table, so it has to be taken from its field.
 */
namespace EmberWilds;

/// <summary>How a family of melee weapons swings, and which effects it has.</summary>
public sealed record Blade(float ClipSpeed, [EffectName] string Swing, [EffectName] string Hit)
{
    public static readonly Blade MechFist = new(ClipSpeed: 1, Swing: "swing_mech", Hit: "hit_mech");

    private static readonly Blade Club = new(ClipSpeed: 1, Swing: "swing_club", Hit: "hit_club");

    private static readonly Dictionary<int, Blade> Families = new()
    {
        [WeaponFamily.Wrench] = new(ClipSpeed: 1.8f, Swing: "swing_wrench", Hit: "hit_wrench"),
        [WeaponFamily.Knife] = new(ClipSpeed: 1.4f, Swing: "swing_knife", Hit: "hit_knife"),
        [WeaponFamily.Axe] = new(ClipSpeed: 1.2f, Swing: "swing_axe", Hit: "hit_axe"),
        [WeaponFamily.LightSword] = new(ClipSpeed: 1.3f, Swing: "swing_light", Hit: "hit_light_sword"),
        [WeaponFamily.TorchLightSword] = new(ClipSpeed: 1.25f, Swing: "swing_torch", Hit: "hit_torch_sword"),
        [WeaponFamily.RedLightSword] = new(ClipSpeed: 1.17f, Swing: "swing_red", Hit: "hit_red_sword"),
    };

    /// <summary>
    /// A family without an entry swings as a Club, at clip speed 1, so the result is never null.
    /// </summary>
    public static Blade Of(int family) => Families.GetValueOrDefault(family, Club);
}
