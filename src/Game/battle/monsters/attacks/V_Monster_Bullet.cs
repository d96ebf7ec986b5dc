using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

/// <summary>A monster's shot.</summary>
public class V_Monster_Bullet : Component
{
    public const int ScatteredFromSecondMuzzle = 12;

    private const float PastTheAim = 20,
        Scatter = 1.5f,
        SlowedByRunBuff = 2.1f;

    /// <summary>The <see cref="MonsterBulletKind"/>, which says what the bullet does to a fighter that it hits.</summary>
    public int monster_bullet_type;

    /// <summary>The effect at the muzzle as the bullet leaves; "" = none.</summary>
    public string muzzleEffect = "";
    public SceneObject? atkObj;

    private Action? _endFlight;

    public static float FlightSeconds(Kind shooter) =>
        shooter switch
        {
            Kind.flyBat or Kind.fly2 => 5.94f,
            Kind.police or Kind.ruan_ni_guai_3 => 4,
            Kind.bug3 or Kind.zhang_yu_guai => 5,
            Kind.hunter or Kind.robot1 or Kind.boss9 or Kind.boss9_for_spawn or Kind.world_boss_1 => 3.8f,
            Kind.police2 => 5.2f,
            Kind.bee => 7,
            Kind.rpg_monster_near or Kind.rpg_monster_shoot => 4.6f,
            _ => 5.28f,
        };

    public static float SecondsUntilItArrives(Kind shooter, float distance)
    {
        const float fromMuzzleToBody = 0.45f; // how much shorter the way is
        return FlightSeconds(shooter) * Math.Max(0, distance - fromMuzzleToBody) / (distance + PastTheAim);
    }

    /// <param name="target">What the bullet is aimed at; null for the player. Ignored for a raider of the shelter who has a target of his own.</param>
    public void shoot(V_Monster monster, SceneObject? target, int muzzle)
    {
        atkObj = monster.Object;
        Registry.Hero.Threats.Watch(monster, Object);
        var aimedAt = (monster.StormsShelter ? monster.StormTarget : null) ?? target;
        var aim = (aimedAt ?? Registry.Hero.Middle).Position;
        if (monster.Special == MonsterSpecial.ThreeShots || muzzle == ScatteredFromSecondMuzzle)
            aim += InUnitBall() * Scatter;
        var start = monster.Muzzle(muzzle);
        var way = Bursts.DirectionFromTo(start, aim);
        Position = start;
        Object.Angle = Bursts.Degrees(way);
        if (muzzleEffect.Length > 0 && Registry.ShowsEffects)
            World.Effects.Play(muzzleEffect, start, Object.Angle);

        float seconds = FlightSeconds(monster.Kind);
        if (V_Player.IsInModeWithRunBuffs && Registry.Player.RunBuffs.enemy_bullet_slow)
            seconds *= SlowedByRunBuff;
        // The pool ends this motion when the bullet goes back, so that it can't cut the bullet's next flight short
        World
            .Tweens.Move(Object, aim + way * PastTheAim, seconds)
            .Ease(Ease.Linear)
            .Then(_endFlight ??= destroySelf);
    }

    public void destroySelf()
    {
        if (Object.Active)
            UltimatePool.despawn(Object);
    }

    /// <summary>A random point in a ball of radius 1 that is seen from above.</summary>
    private Vector2 InUnitBall()
    {
        var chance = World.Chance;
        while (true)
        {
            var point = new Vector3(chance.Range(-1f, 1), chance.Range(-1f, 1), chance.Range(-1f, 1));
            if (point.LengthSquared() <= 1)
                return new(point.X, point.Y);
        }
    }
}
