/*
 * Chooses whom a monster attacks and gives back the object to walk to. Choose stores the fighter's
 * id in the monster's TargetFighter, which MonsterSeek reads later, and turns it into an object.
 * Fighter makes the choice in a fixed order: the other player, then a taunting farmer, and the
 * player if neither applies.
 */
namespace EmberWilds;

/// <summary>Decides which fighter a monster goes for.</summary>
public static class MonsterTargets
{
    private const float HelperInForestPercent = 50,
        HelperPercent = 15;

    public static SceneObject? Choose(V_Monster monster)
    {
        // A monster of the storm keeps its given target, and its TargetFighter stays as it was.
        if (monster.StormsShelter)
            return monster.StormTarget;
        int fighter = monster.TargetFighter = Fighter(monster);
        return fighter switch
        {
            FighterId.Player => Registry.Hero?.Feet,
            FighterId.OtherPlayer => Registry.OtherPlayerActor!.Object,
            _ => Fighters.Follower(fighter)!.Object,
        };
    }

    private static int Fighter(V_Monster monster)
    {
        if (Registry.IsInSecretRealm)
            return FighterId.Player;
        // With a living helper in reach the draw is final, so a farmer's taunt isn't looked at
        // then.
        if (
            Registry.OtherPlayerActor is { IsSwitchedOn: true, Fighter.curHp: > 0 } helper
            && CanGetAt(monster, helper)
        )
            return monster.World.Chance.Percent(HelperChance(monster))
                ? FighterId.OtherPlayer
                : FighterId.Player;
        // If neither follower is a standing farmer, this names the second one, and the test below
        // turns him down.
        int farmer = IsStandingFarmer(FighterId.Follower) ? FighterId.Follower : FighterId.SecondFollower;
        bool taunts =
            IsStandingFarmer(farmer)
            && Fighters.FollowerStats(farmer)!.Buffs.getOneBuff(BuffKind.Taunt) != null
            && CanGetAt(monster, Fighters.Follower(farmer)!);
        return taunts ? farmer : FighterId.Player;
    }

    /// <summary>Whether a way leads to the fighter.</summary>
    private static bool CanGetAt(V_Monster monster, Component fighter) =>
        monster.World.Paths.Connects(monster.getFootPos(), fighter.Position);

    private static float HelperChance(V_Monster monster)
    {
        if (Registry.IsInForest)
            return HelperInForestPercent;
        // Outside the forest a ranged monster has no chance to pick the helper.
        return monster.attackType == V_Monster.Ranged ? 0 : HelperPercent;
    }

    private static bool IsStandingFarmer(int follower) =>
        Fighters.Follower(follower) is { IsSwitchedOn: true }
        && Fighters.FollowerStats(follower) is { Who: FollowerFight_All_Pb.Farmer, curHp: > 0 };
}
