/*
 * Translates what touched a fighter into what the touch does. OfBullet, OfSkill and OfFloor turn
 * the kind of a bullet, the id of a skill box or the id of a floor into a HurtType, which Hazards
 * in turn maps to a loss of health, a shake of the camera and a status. Touch also carries the
 * burst, the sound and the limits of the hit. The tables keep no state of their own, but read the
 * burst templates from Registry at each call. The small helpers work out damage by share of
 * health, the buff of a light field and numbers written as text.
 */
using Box = EmberWilds.MonsterBox;
using Feet = EmberWilds.V_Player_Foot_Hurt;
using Shot = EmberWilds.MonsterBulletKind;

namespace EmberWilds;

/// <summary>What a monster's bullet or skill box does to a fighter whom it hits.</summary>
/// <param name="IsSpent">Whether the hit uses the bullet or box up.</param>
/// <param name="MostHits">How often touches of this kind can hurt one fighter within four seconds; 0 = without limit.</param>
public readonly record struct Touch(
    int Hurt,
    SceneObject? Burst = null,
    string? Sound = null,
    bool IsSpent = false,
    int MostHits = 0
);

/// <summary>The tables of what can hit the player's side, by <see cref="MonsterBulletKind"/> and by <see cref="MonsterBox"/>.</summary>
public static class Impacts
{
    /// <summary>
    /// Bullets and skill boxes share these, so that acid and a poison ball, for example, sound
    /// alike.
    /// </summary>
    private const string PoisonSound = "posion_boom",
        FireSound = "fire_boom_1",
        IceSound = "ice_boom";

    /// <summary>
    /// Most bullets are used up by their hit. Jets, shrieks and lances aren't, so they can go on to
    /// touch others or the same fighter again. A kind without a line here still hurts as a plain
    /// monster's bullet and is used up, but shows no burst and makes no sound. Only Frost, Ember,
    /// Lantern and Shell change the hurt to ice or fire; a Rocket looks and sounds like fire but
    /// counts as a monster's blow.
    /// </summary>
    public static Touch OfBullet(int bulletKind) =>
        bulletKind switch
        {
            Shot.Acid => Bursting(HurtType.Monster, Registry.AcidHit, PoisonSound),
            Shot.Spores or Shot.Seed => Bursting(HurtType.Monster, Registry.SpitHit, PoisonSound),
            Shot.Slug => Bursting(HurtType.Monster, burst: null, "monster_bullet_boom"),
            Shot.Bolt => Bursting(HurtType.Monster, burst: null, "monster_arrow_boom"),
            Shot.Spark or Shot.Ray => Bursting(HurtType.Monster, Registry.SparkHit, sound: null),
            Shot.Frost => Bursting(HurtType.IceBullet, Registry.IceHit, IceSound),
            Shot.Ember => Bursting(HurtType.FireBullet, Registry.FireHit, FireSound),
            Shot.Lantern or Shot.Shell => Bursting(HurtType.FireBullet, Registry.ShellHit, FireSound),
            Shot.Rocket => Bursting(HurtType.Monster, Registry.FireHit, FireSound),
            Shot.FlameJet or Shot.PlasmaJet or Shot.Shriek or Shot.Lance => new(HurtType.Monster),
            _ => new(HurtType.Monster, IsSpent: true),
        };

    /// <summary>
    /// Boxes made with Bursting vanish with the hit, while those made with new stay and may touch
    /// again. MostHits holds repeated touches in check: Claws can hurt one fighter 10 times within
    /// four seconds, Bite 5 times. ChainBall shows a burst without being used up. An id without a
    /// line becomes AnySkill, which has no entry in the tables of Hazards, so it brings its own
    /// damage, no shake and no status. A new box that needs a status therefore needs its own
    /// HurtType here and an entry there.
    /// </summary>
    public static Touch OfSkill(int id) =>
        id switch
        {
            Box.Slam => new(HurtType.Slam),
            Box.Drop => new(HurtType.Drop),
            Box.Whirl => new(HurtType.Whirl),
            Box.LightningBall => Bursting(HurtType.LightningBall, Registry.LightningBallHit, "dian_boom_hurt"),
            Box.ChainBall => new(HurtType.ChainBall, Registry.LightningBallHit),
            Box.Lightning => new(HurtType.Lightning),
            Box.Spit => Bursting(HurtType.Spit, Registry.SpitHit, PoisonSound, mostHits: 4),
            Box.BlackPool => Bursting(HurtType.BlackPool, Registry.BlackPoolHit, PoisonSound),
            Box.SlowingWell => Bursting(HurtType.SlowingWell, Registry.SlowingWellHit, PoisonSound),
            Box.PoisonBall or Box.PoisonBall2 or Box.PoisonBall3 => Bursting(
                HurtType.PoisonBall,
                Registry.AcidHit,
                PoisonSound,
                mostHits: 4
            ),
            Box.Swarm => new(HurtType.Swarm),
            Box.FireBreath => new(HurtType.FireBreath),
            Box.Claws => new(HurtType.Claws, MostHits: 10),
            Box.Bite => new(HurtType.Bite, MostHits: 5),
            Box.FireBall => Bursting(HurtType.FireBall, Registry.FireHit, FireSound, mostHits: 4),
            Box.Curse => Bursting(HurtType.Curse, Registry.CurseHit, "black3_boom"),
            Box.IceBall or Box.IceBall2 or Box.IceBall3 => Bursting(
                HurtType.IceBall,
                Registry.IceHit,
                IceSound,
                mostHits: 4
            ),
            Box.Web => new(HurtType.Web),
            Box.LifeDrain => new(HurtType.LifeDrain),
            Box.StunningBall or Box.StunningPool => Bursting(
                HurtType.StunningBall,
                Registry.StunningHit,
                "gold_boom_1"
            ),
            Box.MissileBlast => new(HurtType.MissileBlast),
            Box.Spare1 => new(HurtType.Spare1),
            Box.Spare2 => new(HurtType.Spare2),
            Box.Spare3 => new(HurtType.Spare3),
            _ => new(HurtType.AnySkill),
        };

    /// <summary>How a floor hurts a fighter; null when this part of his feet doesn't feel it.</summary>
    /// <param name="part">The <see cref="V_Player_Foot_Hurt.part"/> of the feet.</param>
    public static (int Hurt, bool BringsDamage)? OfFloor(int part, int id) =>
        (part, id) switch
        {
            (Feet.FirstPart, Box.Vehicle) => (HurtType.RunOver, false),
            (Feet.FirstPart, Box.Gust) => (HurtType.Gust, false),
            (Feet.FirstPart, Box.RealmTrap) => (HurtType.RealmTrap, false),
            (Feet.FirstPart, Box.Laser) => (HurtType.Laser, false),
            (Feet.FirstPart, Box.CogOrBomb) => (HurtType.CogOrBomb, false),
            (Feet.FirstPart, Box.ShakingTrap) => (HurtType.ShakingTrap, false),
            (Feet.FirstPart, Box.PlainTrap) => (HurtType.PlainTrap, false),
            (Feet.FirstPart, Box.WindBlade) => (HurtType.WindBlade, true),
            (Feet.FirstPart, Box.FirePool) => (HurtType.FirePool, true),
            (Feet.FirstPart, Box.BurningFloor) => (HurtType.BurningFloor, true),
            (Feet.SecondPart, Box.SteadyTrap) => (HurtType.SteadyTrap, false),
            (Feet.SecondPart, Box.FreezingFloor) => (HurtType.FreezingFloor, false),
            (Feet.SecondPart, Box.GrowingTrap) => (HurtType.GrowingTrap, false),
            _ => null,
        };

    /// <summary>
    /// The share is always taken of the player's full health, whoever is hit, and the fraction is
    /// cut off: "0.25" of 1001 gives 250. A text that isn't a number gives no damage.
    /// </summary>
    public static DamageObj DamageOfHealthShare(boss_skill_one_ball box) =>
        new(HitKind.Plain, (long)(ParseNumber(box.ShareOfPlayersHealth) * Registry.Player.maxHp));

    /// <summary>
    /// Any id but LightField yields the greater buff, so callers must make sure beforehand that the
    /// box is a light field.
    /// </summary>
    public static string FieldBuff(int id) =>
        id == Box.LightField ? BuffKey.LightField : BuffKey.GreatLightField;

    /// <summary>Reads a number; 0 if the text isn't one.</summary>
    public static float ParseNumber(string text) =>
        float.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out float number) ? number : 0;

    /// <summary>
    /// Marks the touch as spent, which is what sets it apart from a plain new Touch; burst and
    /// sound may still be null.
    /// </summary>
    private static Touch Bursting(int hurt, SceneObject? burst, string? sound, int mostHits = 0) =>
        new(hurt, burst, sound, IsSpent: true, mostHits);
}
