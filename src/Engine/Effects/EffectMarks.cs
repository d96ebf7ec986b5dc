/*
 * Keeps the last 48 marks in a ring that Add fills and Draw paints in the floor pass. Nothing
 * removes a mark: Draw skips it once its age exceeds its effect's GoneAfterSeconds, and a later
 * Add overwrites its slot.
 */
namespace Engine;

/// <summary>The scorch marks, cracks and stains that stay when their effects are over.</summary>
internal sealed class EffectMarks : Drawable
{
    private const int Most = 48;

    private readonly record struct Mark(
        Vector2 At,
        float Born,
        string Name,
        string? Ramp,
        EffectMoment Moment
    );

    private readonly Mark[] _marks = new Mark[Most];
    private int _next;

    public override Pass Passes => Pass.Floor;
    public override float DrawnRadius => float.MaxValue;

    public void Add(Vector2 at, float born, string name, string? ramp, EffectMoment moment) =>
        _marks[_next++ % Most] = new(at, born, name, ramp, moment);

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float unit = batch.View.M11 / Units.PixelsPerWorldUnit;
        for (int i = 0; i < Most; i++)
        {
            // Starts at the slot that is overwritten next, so older marks are drawn first and
            // newer ones cover them: with _next at 50, slot 2 comes first and slot 1 last.
            ref readonly var mark = ref _marks[(_next + i) % Most];
            float age = Clock.Now - mark.Born;
            // A slot that was never filled has a null Name.
            if (
                mark.Name == null
                || World.Effects.LookOf(mark.Name, mark.Ramp) is not { } look
                || age > look.Kind.GoneAfterSeconds
            )
                continue;
            World.Effects.Painter.Draw(
                batch,
                Vector2.Transform(mark.At, batch.View),
                unit,
                EffectPlace.Floor,
                mark.Moment with
                {
                    Look = look,
                    Time = age,
                },
                marks: true
            );
        }
    }
}
