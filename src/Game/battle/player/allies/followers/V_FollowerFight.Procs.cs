namespace EmberWilds;

// What a follower's gems, accessories and cores set off when he hits
public partial class V_FollowerFight
{
    private const float RockChance = 0.06f;

    /// <summary>Game times before which gems and accessories set off no volley, and no core is cast.</summary>
    public float nextCanFireByRock,
        nextCanFireByStone,
        nextCanFireByCore;

    /// <summary>The seconds between two volleys that gems set off, two that accessories set off, and two casts of cores.</summary>
    public float nextCanFireByRockTip = 1,
        nextCanFireByStoneTip = 1,
        nextCanFireByCoreTip = 1;

    protected override void RollGearEffects(Vector2 hitAt, V_Monster? monster)
    {
        base.RollGearEffects(hitAt, monster);
        int level = Registry.Player.curLevel;
        if (level >= Consts.GemsOpenAt && Clock.Now > nextCanFireByRock && RollRocks())
            nextCanFireByRock = Clock.Now + nextCanFireByRockTip;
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
