namespace EmberWilds;

public partial class V_Player
{
    /// <summary>The middle of the ground on which the player has lately run about.</summary>
    public Vector2 RunsAbout { get; private set; }

    public Vector2 Running => MovingBody?.Velocity ?? default;

    /// <summary>Game time at which a sound has last warned the player of a monster's assault.</summary>
    public float LastWarnedOfAssaultAt { get; set; } = float.NegativeInfinity;

    private void NoteWhereHeRunsAbout()
    {
        const float seconds = 0.9f,
            goneFurther = 1.9f;
        RunsAbout = Vector2.Lerp(RunsAbout, Position, 1 - MathF.Exp(-Clock.Delta / seconds));
        if (Vector2.Distance(RunsAbout, Position) > goneFurther)
            RunsAbout = Position;
    }
}
