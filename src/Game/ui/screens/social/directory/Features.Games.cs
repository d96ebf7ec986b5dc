/*
 * Describes the games of the arcade and marks those not opened yet today. Game reads today's
 * counts from the account's FeatureTasks; Waits adds the level limit for the three games that have
 * one.
 */
namespace EmberWilds;

public static partial class Features
{
    private static Feature? Game(int code)
    {
        var today = Registry.Account.FeatureTasks;
        return code switch
        {
            FeatureKind.Adventure => new("游戏厅: duzu", "超好玩的小游戏！")
            {
                HasSomethingToDo = today.AdventureOpenedToday == 0,
            },
            FeatureKind.Numbers => Waits(
                new("游戏厅: 2048", "放松休闲佳作", Consts.NumberGameOpensAt),
                today.NumbersOpenedToday
            ),
            FeatureKind.Jewels => Waits(
                new("游戏厅: 三消", "经典三消玩法，成为游戏大师", Consts.JewelGameOpensAt),
                today.JewelsOpenedToday
            ),
            FeatureKind.SpaceShooter => Waits(
                new("游戏厅: 飞机大战", "超紧张刺激的飞机大战！", Consts.SpaceGameOpensAt),
                today.SpaceOpenedToday
            ),
            _ => null,
        };

        // Returns a copy. Unplayed at exactly OpensAt it is marked; one level lower, or after one
        // opening, it isn't.
        static Feature Waits(Feature game, int played) =>
            game with
            {
                HasSomethingToDo = played == 0 && Registry.Player.curLevel >= game.OpensAt,
            };
    }
}
