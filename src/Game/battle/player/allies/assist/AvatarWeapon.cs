namespace EmberWilds;

/// <summary>The weapon with which another player's avatar is seen to shoot, whatever that player owns.</summary>
/// <param name="wp_str">The beginning of the names of the avatar's states.</param>
/// <param name="Family">The <see cref="WeaponFamily"/> whose shots the weapon fires.</param>
/// <param name="Gun">The beginning of the keys of that family's items; null for the bow.</param>
public sealed record AvatarWeapon(string wp_str, [SoundName] string Sound, int Family, string? Gun = null)
{
    public static readonly AvatarWeapon Rifle =
            new(wp_str: "ak_", Sound: "ak47_shoot", WeaponFamily.Rifle, Gun: "ak1"),
        Bow = new(wp_str: "bow_", Sound: "shi_zi_gong_shoot", WeaponFamily.Crossbow),
        Carbine = new(wp_str: "m4_", Sound: "m4a1_shoot", WeaponFamily.Carbine, Gun: "ak4");

    public string Idle { get; } = wp_str + Walker.Idle;

    public string Move { get; } = wp_str + Walker.Move;

    public string Attack { get; } = wp_str + "idle_attack";

    public static AvatarWeapon Draw(Chance chance)
    {
        if (Registry.IsWithTutorialHelper)
            return Bow;
        return chance.Pick<AvatarWeapon>(
            Registry.IsInWorldBossFight ? [Rifle, Bow, Carbine] : [Rifle, Carbine]
        );
    }
}
