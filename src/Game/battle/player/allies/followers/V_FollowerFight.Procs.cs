/*
 * Rolls for the effects that a follower's gems, accessories and cores may set off at a hit.
 * RollGearEffects makes three separate rolls, each with its own earliest time. That time moves on
 * only after a success, so a failed roll may be repeated at the next hit.
 */
namespace EmberWilds;

public partial class V_FollowerFight
{
    private const float RockChance = 0.06f;

    /// <summary>Game times before which the follower's gems, accessories and cores set nothing off.</summary>
    public float nextCanFireByRock,
        nextCanFireByStone,
        nextCanFireByCore;

    /// <summary>Seconds for which gems, accessories and cores rest after they have set something off.</summary>
    public float nextCanFireByRockTip = 1,
        nextCanFireByStoneTip = 1,
        nextCanFireByCoreTip = 1;

    protected override void RollGearEffects(Vector2 hitAt, V_Monster? monster)
    {
        base.RollGearEffects(hitAt, monster);
        int level = Registry.Player.curLevel;
        // The roll stands last because it may launch a volley; the level and the time must allow
        // it first. A success at time 20 with a rest of 1 blocks gems through time 21.
        if (level >= Consts.GemsOpenAt && Clock.Now > nextCanFireByRock && RollRocks())
            nextCanFireByRock = Clock.Now + nextCanFireByRockTip;
        // Accessories depend on no player level, unlike gems and cores.
        if (Clock.Now > nextCanFireByStone && RollStones())
            nextCanFireByStone = Clock.Now + nextCanFireByStoneTip;
        bool mayCastCore = level >= Consts.CoresOpenAt && Clock.Now > nextCanFireByCore;
        if (mayCastCore && HitBody.RollCores(hitAt, monster))
            nextCanFireByCore = Clock.Now + nextCanFireByCoreTip;
    }

    private bool RollRocks() =>
        HitBody.RollVolley(
            mostLightning: Fighter.curCastLightBallByRockCount,
            mostFire: Fighter.curCastFireBallByRockCount,
            mostIce: Fighter.curCastIceBallByRockCount,
            RockChance
        );

    private bool RollStones() =>
        HitBody.RollVolley(
            mostLightning: Fighter.curCastLightBallByStoneCount,
            mostFire: Fighter.curCastFireBallByStoneCount,
            mostIce: Fighter.curCastIceBallByStoneCount
        );
}
