namespace EmberWilds;

/// <summary>Keeps the fight in a room apart from the one outside.</summary>
public static class RoomMonsters
{
    private const int TooManyMonsters = 4;

    /// <summary>Moves the monsters that aren't in a room to a far place. <see cref="ReleaseOuter"/> brings them back.</summary>
    public static void ParkOuter()
    {
        var parking = Consts.const_player_inRoom_outerMonster_lock_pos.AsVector2();
        foreach (var monster in Registry.Monsters.Where(monster => monster is { Exists: true, isDead: false }))
        {
            if (monster.isInRoom)
            {
                Calm(monster);
                continue;
            }
            monster.disableAi();
            monster.World.Tweens.Kill(monster.Object); // a dash or a knock-back would bring the monster back at once
            monster.savePos = monster.Position;
            monster.Position = parking;
            monster.IsHeldOutsideRoom = true;
        }
    }

    public static void ReleaseOuter()
    {
        foreach (
            var monster in Registry.Monsters.Where(monster =>
                monster is { IsHeldOutsideRoom: true, isDead: false }
            )
        )
        {
            monster.Position = monster.savePos;
            monster.IsHeldOutsideRoom = false;
            monster.enableAi();
        }
    }

    public static void RemoveDeadAndCalmOthers()
    {
        foreach (
            var monster in Registry
                .Monsters.Where(monster => monster is { Exists: true, isInRoom: true })
                .ToList()
        )
        {
            if (monster.isDead)
                monster.RemoveFromMap();
            else
                Calm(monster);
        }
    }

    /// <summary>Why the player can't leave the storey by the stairs yet; null when he can.</summary>
    public static string? Hindrance()
    {
        var left = Registry.Monsters.FindAll(monster =>
            monster is { IsSwitchedOn: true, isInRoom: true, isDead: false }
        );
        if (Registry.IsInSecretRealm)
            return left.Exists(monster => monster.IsBossOrElite()) ? "消灭掉精英怪或首领可继续前进" : null;
        return left.Count < TooManyMonsters ? null : "消灭掉大部分敌人可继续前进";
    }

    private static void Calm(V_Monster monster) =>
        monster.isAttacking = monster.IsInvulnerable = monster.IsStaggering = false;
}
