namespace EmberWilds;

// Steps of a skill that come later, or one after the other
public partial class V_Monster
{
    /// <summary>Seconds before the first step, so that the clip's event which starts the steps has ended by then.</summary>
    private const float SecondsToFirstStep = 0.01f;

    /// <summary>Plans a step that is left out if the boss has died meanwhile.</summary>
    private void IfAliveAfter(float seconds, Action step) =>
        After(
            seconds,
            () =>
            {
                if (IsUp)
                    step();
            }
        );

    /// <summary>Does a step for each place, one after the other, for as long as the boss or its corpse is there.</summary>
    private void InTurn(Vector2[] places, float stepSeconds, Action<Vector2> step, float waitSeconds = 0)
    {
        foreach (var (i, place) in places.Index())
        {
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
