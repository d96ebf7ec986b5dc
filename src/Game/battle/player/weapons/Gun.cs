/*
 * Describes how each family of guns looks, sounds and aims, and works out its rate of fire. Of
 * finds the family's record in a fixed table and falls back to Unknown. Interval applies rage,
 * buff and attack speed to the usual time between shots but does not enforce ShortestInterval;
 * ShotsASecond does so for the time it is given. The records are shared by all callers and cannot
 * be changed after creation, so variants are made as copies using "with".
 */
using static EmberWilds.Consts;

namespace EmberWilds;

/// <summary>How a family of guns looks, sounds and aims.</summary>
/// <param name="Trigger">The sound at the beginning of a shot.</param>
/// <param name="FasterInRage">The share by which the gun shoots faster in a burst of rage.</param>
public sealed record Gun(GunLook Look, [SoundName] string Trigger, float FasterInRage, ReloadSounds Reload)
{
    /// <summary>The shortest time between two shots, in seconds. No bonus shortens it.</summary>
    public const float ShortestInterval = 0.17f;
    /// <summary>
    /// Used by crossbows, shotguns and the light gun, which therefore aim from the body at targets
    /// up to 1.5 units away and not just 1.
    /// </summary>
    private const float LongNearLimit = 1.5f;

    public float TriggerDelay { get; init; }

    /// <summary>
    /// Empty unless a family sets it. The carbine has its only shooting sound here and an empty
    /// Trigger, while the machine gun has both.
    /// </summary>
    [SoundName]
    public string Report { get; init; } = "";

    public bool Flashes { get; init; } = true;
    public bool ThrowsCasing { get; init; } = true;

    /// <summary>Targets nearer than this (in world units) are aimed at from the hero's body and not from the muzzle.</summary>
    public float NearLimit { get; init; } = 1;
    public bool ShootsFar { get; init; } = true;

    public float Speed { get; init; } = 1;

    /// <summary>
    /// Also lends its look to the rifle, so changing the effects here changes that gun too.
    /// </summary>
    private static readonly Gun Unknown = new(
        new(Muzzle: "muzzle_rifle", Shot: "shot_rifle", Hit: "hit_rifle"),
        Trigger: "",
        FasterInRage: 0,
        ReloadSounds.None
    );

    /// <summary>
    /// Kept in a field because the repeating crossbow is a copy of it: that one replaces the look
    /// and the rage share, and takes over sounds, flags and near limit from here.
    /// </summary>
    private static readonly Gun Crossbow = new(
        new(Muzzle: "muzzle_crossbow", Shot: "shot_heavy_bolt", Hit: "hit_bolt"),
        "shi_zi_gong_shoot",
        const_player_power_up_ak_2_add_speed_rate,
        ReloadSounds.Crossbow
    )
    {
        Flashes = false,
        ThrowsCasing = false,
        NearLimit = LongNearLimit,
    };

    /// <summary>
    /// The blunderbuss copies this and replaces only the look, so any other change here reaches
    /// both guns.
    /// </summary>
    private static readonly Gun Shotgun = new(
        new(Muzzle: "muzzle_shotgun", Shot: "spray_shotgun", Hit: "hit_pellets"),
        "xian_dan_qiang_shoot",
        const_player_power_up_ak_3_add_speed_rate,
        ReloadSounds.Shotgun
    )
    {
        ShootsFar = false,
        NearLimit = LongNearLimit,
    };

    /// <summary>
    /// Has to stay below Unknown, Crossbow and Shotgun. Static fields are initialised in the order
    /// of the text, and the table reads all three while it is built; placed above them, it would
    /// find null and fail.
    /// </summary>
    private static readonly Dictionary<int, Gun> Families = new()
    {
        [WeaponFamily.Pistol] = new(
            new(Muzzle: "muzzle_pistol", Shot: "shot_pistol", Hit: "hit_pistol"),
            "glock_shoot",
            const_player_power_up_usp_add_speed_rate,
            ReloadSounds.Handgun
        )
        {
            TriggerDelay = 0.04f,
        },
        [WeaponFamily.Revolver] = new(
            new(Muzzle: "muzzle_revolver", Shot: "shot_revolver", Hit: "hit_revolver"),
            "zuo_lun_shoot",
            const_player_power_up_usp_2_add_speed_rate,
            ReloadSounds.Handgun
        ),
        [WeaponFamily.LightGun] = new(
            new(Muzzle: "muzzle_energy", Shot: "shot_light", Hit: "hit_light"),
            "light_shoot",
            const_player_power_up_usp_3_add_speed_rate,
            ReloadSounds.Handgun
        )
        {
            ThrowsCasing = false,
            NearLimit = LongNearLimit,
        },
        [WeaponFamily.AirCannon] = new(
            new(Muzzle: "muzzle_air", Shot: "shot_air", Hit: "hit_air"),
            "kong_qi_pao_shoot",
            const_player_power_up_usp_6_add_speed_rate,
            ReloadSounds.Handgun
        )
        {
            ThrowsCasing = false,
        },
        [WeaponFamily.Rifle] = new(
            Unknown.Look,
            "ak47_shoot",
            const_player_power_up_ak_add_speed_rate,
            ReloadSounds.Rifle
        ),
        [WeaponFamily.Carbine] = new(
            new(Muzzle: "muzzle_carbine", Shot: "shot_carbine", Hit: "hit_carbine"),
            "",
            const_player_power_up_ak_4_add_speed_rate,
            ReloadSounds.Rifle
        )
        {
            Report = "m4a1_shoot",
        },
        [WeaponFamily.MachineGun] = new(
            new(Muzzle: "muzzle_machine_gun", Shot: "shot_machine_gun", Hit: "hit_machine_gun"),
            "ak47_shoot",
            const_player_power_up_ak_5_add_speed_rate,
            ReloadSounds.Rifle
        )
        {
            Speed = 2.2f,
            Report = "machine_gun_belt",
        },
        [WeaponFamily.Crossbow] = Crossbow,
        [WeaponFamily.RepeatingCrossbow] = Crossbow with
        {
            Look = new(Muzzle: "muzzle_repeater", Shot: "shot_quarrel", Hit: "hit_quarrel"),
            FasterInRage = const_player_power_up_ak_6_add_speed_rate,
        },
        [WeaponFamily.Shotgun] = Shotgun,
        [WeaponFamily.Blunderbuss] = Shotgun with
        {
            Look = new(Muzzle: "muzzle_blunderbuss", Shot: "spray_blunderbuss", Hit: "hit_embers"),
        },
    };

    /// <summary>
    /// Never null: a family without an entry gets the rifle's effects, no sounds and no gain from
    /// rage.
    /// </summary>
    public static Gun Of(int family) => Families.GetValueOrDefault(family, Unknown);

    /// <summary>
    /// The limit is applied before dividing, so 0 or a negative time gives about 5.9 shots a second
    /// and no division by zero. A time of 0.5 gives 2.
    /// </summary>
    public static float ShotsASecond(float usualSeconds) => 1 / Math.Max(usualSeconds, ShortestInterval);

    /// <summary>Seconds between two shots, before <see cref="ShortestInterval"/> limits them.</summary>
    /// <param name="firesFurtherVolleys">
    /// Whether a buff of the present run lets each crossbow shot be followed by further ones.
    /// </param>
    public float Interval(float usualSeconds, bool isRaging, bool firesFurtherVolleys, float attackSpeedRate)
    {
        const float furtherVolleysFactor = 0.8f;
        // The reductions multiply and do not add up. With 0.5 usual seconds, a FasterInRage of
        // 0.2, further volleys and an attackSpeedRate of 0.25, the time goes from 0.5 to 0.4, 0.32
        // and finally 0.24.
        float seconds = isRaging ? usualSeconds * (1 - FasterInRage) : usualSeconds;
        if (firesFurtherVolleys)
            seconds *= furtherVolleysFactor;
        // A rate of 1 gives 0 and a higher one a negative time, so the result needs the lower
        // limit before it is used as a pause between shots.
        return seconds * (1 - attackSpeedRate);
    }
}
