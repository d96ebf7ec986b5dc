/*
 * Makes new monsters out of a monster. The dead clip calls deadSpawnNow, which picks the kind,
 * draws landing places and lets each young monster hop to its own; it doesn't act until Wake.
 * MakeOffspring marks them as offspring, for which KillRewards.Give pays no experience.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// The monsters that a monster calls, splits into, or releases when it dies
public partial class V_Monster
{
    private const int DropPlaces = 5;

    /// <summary>True until a new monster lands where it was thrown.</summary>
    private bool _isHopping;

    public int deadSpawnCount;
    public SceneObject? spawnStartPos;
    public SceneObject[] spawnEndPosArr = [];

    /// <summary>
    /// Four kinds have a fixed answer; for others the name in Special decides. A Special of "fly2"
    /// releases fly2, while a text that names no kind, or names rnd_area_monster, gives null and
    /// releases nothing.
    /// </summary>
    private Kind? Released =>
        Kind switch
        {
            Kind.fat_2 or Kind.ruan_ni_guai_1 or Kind.bug_ci => Kind.bug2,
            Kind.robot_2 => Kind.fly2,
            _ => Enum.TryParse(Special, out Kind named) && named != Kind.rnd_area_monster ? named : null,
        };

    public void initSpawnPosArr()
    {
        // A start place already set means that the landing places were set too, so a repeated call
        // changes nothing.
        if (spawnStartPos != null)
            return;
        var places = Object.Child("spawnAbout") ?? World.Templates.Make("monsters/spawnAbout", Object)!;
        spawnStartPos = places.Child("spawnStartPos");
        spawnEndPosArr =
        [
            .. Enumerable.Range(1, DropPlaces).Select(number => places.Child("dropPos" + number)!),
        ];
    }

    /// <summary>Called by the "dead" clip.</summary>
    public void deadSpawnNow()
    {
        if (Kind == Kind.robot_2)
            deadSpawnCount = 1;
        if (deadSpawnCount < 1 || IsBossOrElite() || Released is not { } kind)
            return;
        initSpawnPosArr();
        // The places have indices 0 to 4, where index 0 is the child "dropPos1". Drawing different
        // ones keeps two young monsters from aiming at the same place.
        foreach (int place in ClacUtil.DrawDifferent(deadSpawnCount, least: 0, most: DropPlaces - 1))
        {
            var landing = World.Paths.LastWalkable(Position, spawnEndPosArr[place].Position);
            MakeOffspring(kind, spawnStartPos!.Position, Stats.Record.level)?.HopTo(landing);
        }
    }

    public void ShowSummoned() => World.Effects.Play("spawn_shine", on: Object);

    public void ShowSummoning() => World.Effects.Play("spawn_now", on: Object);

    /// <summary>Makes a new monster, for whose death the player gets no experience.</summary>
    private V_Monster? MakeOffspring(
        Kind kind,
        Vector2 at,
        int level,
        bool isAwake = false,
        int monsterType = MonsterType.Spawned
    )
    {
        if (UltimatePool.spawn(Util.getMonsterPb(kind)) is not { } made)
            return null;
        if (isInRoom)
            made.SetParent(Object.Parent);
        made.Position = at;
        var young = made.Get<V_Monster>();
        young.setMonsterObj(monsterType, level, actsAtOnce: isAwake, isInRoom: isInRoom, isOffspring: true);
        return young;
    }

    private void HopTo(Vector2 landing)
    {
        const float height = 0.4f;
        _isHopping = true;
        // Rises until 0.2 seconds while the fall, begun at 0.1, runs until 0.7. Wake comes at 0.7
        // to 0.9 seconds, so no earlier than the landing.
        var top = new Vector2(landing.X, Position.Y + height);
        World.Tweens.Move(Object, top, seconds: 0.2f).Ease(Ease.OutCubic);
        World.Tweens.Move(Object, landing, seconds: 0.6f).Ease(Ease.OutBounce).After(seconds: 0.1f);
        After(Util.rndFloat(0.7f, 0.9f), Wake);
    }

    private void Wake()
    {
        // Cleared before the check for death, so that a monster killed in the air doesn't keep the
        // mark.
        _isHopping = false;
        if (isDead)
            return;
        ActsByItself = true;
        // One that is frozen or dizzy on landing doesn't get its mind switched on yet.
        SwitchMind(!IsFrozenOrDizzy);
    }
}
