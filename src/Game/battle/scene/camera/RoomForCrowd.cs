namespace EmberWilds;

/// <summary>In a late fight, moves the camera up to monsters that the upper edge of the display would hide.</summary>
public sealed class RoomForCrowd : Component
{
    /// <summary>How far the camera moves up at most, in world units.</summary>
    public const float MostLean = 1.2f;

    /// <summary>The height of the signs at the upper edge of the screen, and of those at the lower one, in world units.</summary>
    private const float UpperSigns = 0.5f,
        LowerSigns = 0.4f;

    /// <summary>Monsters that are further away from the hero don't count, in world units.</summary>
    private const float Reach = 3.4f;

    /// <summary>The camera moves up soon, but returns slowly, so that it stays calm while monsters come and go.</summary>
    private const float RiseSeconds = 0.5f,
        ReturnSeconds = 1.5f;

    private float _lean;

    protected override void OnDisable() => Lean(0);

    protected override void LateUpdate()
    {
        float wanted = WantedLean();
        Lean(
            float.Lerp(wanted, _lean, MathF.Exp(-Clock.Delta / (wanted > _lean ? RiseSeconds : ReturnSeconds)))
        );
    }

    private void Lean(float lean)
    {
        World.Camera.Offset += new Vector2(0, lean - _lean);
        _lean = lean;
    }

    private float WantedLean()
    {
        if (!LateFight.IsOn)
            return 0;
        var camera = World.Camera;
        var hero = Position;
        float others = camera.Offset.Y - _lean,
            hidden = 0,
            room = camera.HalfHeight - LowerSigns;
        foreach (var monster in Registry.Monsters)
        {
            if (monster.isDead || !monster.IsAwake || Vector2.Distance(monster.Position, hero) > Reach)
                continue;
            var (low, high) = monster.Figure.Bounds;
            hidden = Math.Max(hidden, high.Y + UpperSigns - hero.Y - camera.HalfHeight);
            room = Math.Min(room, low.Y - hero.Y + camera.HalfHeight - LowerSigns);
        }
        return Math.Clamp(Math.Min(hidden, room) - others, 0, MostLean);
    }
}
