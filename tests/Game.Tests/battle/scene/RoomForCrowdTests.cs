/*
 * Checks when the camera shifts upwards for a monster above the hero: on Purgatory, but not with
 * another monster below him, nor on Merciless. Each case opens its own session, places the
 * monsters and reads the camera's offset after one second.
 */
using System.Numerics;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class RoomForCrowdTests
{
    private const float NearUpperEdge = 2,
        NearLowerEdge = -1.9f;

    [Theory]
    [InlineData(Difficulty.Purgatory, false, true)]
    [InlineData(Difficulty.Purgatory, true, false)]
    [InlineData(Difficulty.Merciless, false, false)]
    public void The_camera_moves_up_to_a_monster_in_late_fights_unless_another_one_is_below(
        int difficulty,
        bool isOneBelow,
        bool moves
    )
    {
        using var session = new Session(Account.Mid);
        var arena = new Arena(session);
        session.Player.setCurDifficult(difficulty);
        Place(NearUpperEdge);
        if (isOneBelow)
            Place(NearLowerEdge);
        session.Run(1);
        Assert.Equal(moves, session.World.Camera.Offset.Y > 0.3f);

        void Place(float height)
        {
            var monster = arena.Release("peopleA");
            // Without its AI the monster doesn't walk away from the chosen height during that
            // second.
            monster.disableAi();
            monster.Position = Registry.Hero.Position + new Vector2(0, height);
        }
    }
}
