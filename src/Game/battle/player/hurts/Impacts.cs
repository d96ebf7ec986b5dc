namespace EmberWilds;

/// <summary>What a monster's bullet or skill box does where it meets a fighter.</summary>
/// <param name="IsSpent">The bullet or box ends there.</param>
/// <param name="Limit">It hurts one fighter so often in four seconds; 0 = without limit.</param>
public readonly record struct Touch(
    int Hurt,
    SceneObject? Burst = null,
    string? Sound = null,
    bool IsSpent = false,
    int Limit = 0
);

/// <summary>The tables of what meets the player's side, by bullet type and by skill id.</summary>
public static class Impacts
{
    public const int ShareOfHealth = 40034,
        PlayersBlast = 40035,
        Crush = 10214,
        RescueSpikes = 40027,
        RescueFrost = 40028,
        RescueMire = 40029,
        PoisonFloor = 40066,
        LightField = 40067,
        GreatLightField = 40068;

    private const string PoisonSound = "posion_boom",
        FireSound = "fire_boom_1",
        IceSound = "ice_boom";

    public static Touch OfBullet(int type) =>
        type switch
        {
            1 => Bursting(HurtType.Monster, Registry.posion_boom_2_pb, PoisonSound),
            3 or 6 => Bursting(HurtType.Monster, Registry.posion_boom_1_pb, PoisonSound),
            4 => Bursting(HurtType.Monster, burst: null, "monster_bullet_boom"),
            5 => Bursting(HurtType.Monster, burst: null, "monster_arrow_boom"),
            7 or 14 => Bursting(HurtType.Monster, Registry.normalShootByMonsterBoomPb, sound: null),
            8 => Bursting(HurtType.IceBullet, Registry.ice_boom_1_pb, IceSound),
            10 => Bursting(HurtType.FireBullet, Registry.redBall_boom_1_pb, FireSound),
            11 or 12 => Bursting(HurtType.FireBullet, Registry.redBall_boom_3_pb, FireSound),
            13 => Bursting(HurtType.Monster, Registry.redBall_boom_1_pb, FireSound),
            9 or 15 or 16 or 17 => new(HurtType.Monster),
            _ => new(HurtType.Monster, IsSpent: true),
        };

    public static Touch OfSkill(int id) =>
        id switch
        {
            40002 => new(1004),
            40003 => new(1008),
            40004 => new(1009),
            40005 => Bursting(HurtType.LightningBall, Registry.skill_5_boom_pb, "dian_boom_hurt"),
            40006 => new(1006, Registry.skill_5_boom_pb),
            40007 => new(HurtType.Lightning),
            40008 => Bursting(HurtType.Spit, Registry.posion_boom_1_pb, PoisonSound, limit: 4),
            40009 => Bursting(HurtType.BlackPool, Registry.black_boom_1_pb, PoisonSound),
            40010 => Bursting(HurtType.SlowingWell, Registry.black_boom_3_pb, PoisonSound),
            40011 or 40012 or 40013 => Bursting(HurtType.PoisonBall, Registry.posion_boom_2_pb, PoisonSound, limit: 4),
            40014 => new(106),
            40015 => new(107),
            40016 => new(108, Limit: 10),
            40017 => new(HurtType.Bite, Limit: 5),
            40018 => Bursting(HurtType.FireBall, Registry.redBall_boom_1_pb, FireSound, limit: 4),
            40019 => Bursting(HurtType.Curse, Registry.black_boom_4_pb, "black3_boom"),
            40020 or 40021 or 40022 => Bursting(HurtType.IceBall, Registry.ice_boom_1_pb, IceSound, limit: 4),
            40023 => new(HurtType.Web),
            40024 => new(201),
            40025 or 40026 => Bursting(HurtType.StunningBall, Registry.skill_gold_boom_1_pb, "gold_boom_1"),
            40030 => new(1010),
            40031 => new(1021),
            40032 => new(1022),
            40033 => new(1020),
            _ => new(HurtType.AnySkill),
        };

    /// <summary>The hurt type of what lies on the floor, and whether the box's damage counts. Null when these feet don't feel it.</summary>
    public static (int Hurt, bool BringsDamage)? OfFloor(int part, int id) =>
        (part, id) switch
        {
            (1, 40051) => (HurtType.RunOver, false),
            (1, 40056) => (HurtType.Gust, false),
            (1, 40057) => (20, false),
            (1, 40058) => (HurtType.Laser, false),
            (1, 40059) => (HurtType.Cog, false),
            (1, 40060) => (9, false),
            (1, 40061) => (7, false),
            (1, 40062) => (122, true),
            (1, 40063) => (104, true),
            (1, 40065) => (HurtType.BurningFloor, true),
            (2, 40055) => (23, false),
            (2, 40053) => (HurtType.FreezingFloor, false),
            (2, 40052) => (11, false),
            _ => null,
        };

    /// <summary>The share of the player's full health that a box names in its text.</summary>
    public static DamageObj NamedShare(boss_skill_one_ball box) =>
        new(HitKind.Plain, (long)(Number(box.sendStr) * Registry.playerObj!.maxHp), 0);

    public static string FieldBuff(int id) => id == LightField ? BuffKey.LightField : BuffKey.GreatLightField;

    /// <summary>0 for a text that is no number.</summary>
    public static float Number(string text) =>
        float.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out float number) ? number : 0;

    private static Touch Bursting(int hurt, SceneObject? burst, string? sound, int limit = 0) =>
        new(hurt, burst, sound, IsSpent: true, limit);
}
