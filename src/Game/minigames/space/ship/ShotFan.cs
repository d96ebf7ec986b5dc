/*
 * Works out where the shots of a volley start and which way they fly, from the levels of the
 * ship's buffs. Aim empties both lists and fills them anew, so whoever keeps a list sees it change
 * at the next call. Entries with the same index belong to one shot.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The shots of one volley.</summary>
public sealed class ShotFan
{
    private const float Apart = 0.5f;

    public List<Vector2> Starts { get; } = [];

    /// <summary>In the order of <see cref="Starts"/>.</summary>
    public List<Vector2> Directions { get; } = [];

    public void Aim(SpaceBuffListObj buffs, Vector2 nose)
    {
        Starts.Clear();
        Directions.Clear();
        // One shot flies straight ahead even without a buff.
        Row(buffs.arrow_more_front + 1, angle: 0);
        Pairs(buffs.arrow_more_slash_front, from: 0);
        Pairs(buffs.arrow_more_slash_back, from: 90);
        Row(buffs.arrow_more_side, angle: 90);
        Row(buffs.arrow_more_side, angle: -90);
        Row(buffs.arrow_more_back, angle: -180);

        void Pairs(int count, float from)
        {
            for (int i = 1; i <= count; i++)
            {
                // Two pairs from 0 fly at 30 and 60 degrees to either side; dividing by count + 1
                // keeps them off 0 and 90, where the rows fly.
                float angle = from + 90f * i / (count + 1);
                Row(count: 1, angle);
                Row(count: 1, -angle);
            }
        }

        void Row(int count, float angle) =>
            ShootUtil.SingleShootArrowPosAndDirection(
                nose,
                nose + Vector2.UnitX,
                count,
                angle,
                Apart,
                Starts,
                Directions
            );
    }
}
