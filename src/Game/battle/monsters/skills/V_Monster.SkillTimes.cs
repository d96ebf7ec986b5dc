/*
 * Delays the steps of skills and checks the boss again when each step is due. IfAliveAfter drops
 * the step if the boss has died, while InTurn goes on as long as the boss is switched on.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>The wait before the first step of <see cref="InTurn"/>.</summary>
    private const float SecondsToFirstStep = 0.01f;

    private void IfAliveAfter(float seconds, Action step) =>
        After(
            seconds,
            () =>
            {
                if (IsUp)
                    step();
            }
        );

    private void InTurn(Vector2[] places, float stepSeconds, Action<Vector2> step, float waitSeconds = 0)
    {
        foreach (var (i, place) in places.Index())
        {
            // With a wait of 0.5 and steps of 0.2, the third place comes after 0.5 + 2 * 0.2 +
            // 0.01 = 0.91 seconds.
            After(
                waitSeconds + i * stepSeconds + SecondsToFirstStep,
                () =>
                {
                    if (IsSwitchedOn)
                        step(place);
                }
            );
        }
    }
}
