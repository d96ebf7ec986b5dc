/*
 * Plays the short pictures that go with a break; callers start them and needn't clean up. Jewel
 * bursts use one Shatter for each cell, cloned in Awake and played again when needed. The other
 * effects, and the score numbers, are cloned from a template by Make, which fades them and
 * destroys them at the end.
 */
namespace EmberWilds;

/// <summary>Shows the effects of breaking jewels, and the counter of lines that break soon after each other.</summary>
public sealed partial class EffectSpawner : Component
{
    private const float REFRESH_COMBO_TIME = 2,
        BurstSeconds = 0.5f,
        BeamSeconds = 0.4f,
        BoltSeconds = 0.4f,
        RiseWay = 34,
        PopSeconds = 0.18f,
        CoverBurst = 1.5f;

    public static EffectSpawner effect = null!;

    public SceneObject parent,
        comboBadge;
    public Label ComboLabel;

    public Shatter JewelCrashObj;
    public Label scoreObj;
    public Image boomObj,
        arrowObj,
        boltObj;

    /// <summary>By kind of jewel. The last picture is for the magic jewel.</summary>
    [Count(6)]
    public Image[] shardLooks;

    /// <summary>
    /// By cell, as [column, row]. A second burst in a cell restarts its Shatter.
    /// </summary>
    private readonly Shatter[,] JewelCrashArray = new Shatter[JewelBoard.Side, JewelBoard.Side];

    protected override void Awake()
    {
        effect = this;
        foreach (var (x, y) in JewelBoard.Places)
        {
            var shatter = JewelCrashObj.Object.Clone(parent);
            JewelSpawner.Put(shatter, (x, y));
            shatter.Active = false;
            JewelCrashArray[x, y] = shatter.Get<Shatter>();
        }
    }

    /// <summary>
    /// Kinds 0 to 4 have their own look. The magic jewel's 8 is cut to the last index, 5.
    /// </summary>
    public void JewelCrash(Jewel jewel, (int X, int Y) cell) =>
        JewelCrashArray[cell.X, cell.Y].Play(shardLooks[Math.Min(jewel.JewelType, shardLooks.Length - 1)].Art);

    public void CoverCrash(Image cover, (int X, int Y) cell)
    {
        // The cover itself is the template, so the burst looks like it and the cover stays
        // untouched.
        var burst = Make(cover, JewelSpawner.PlaceOf(cell), BurstSeconds, Ease.OutQuad);
        World.Tweens.Scale(burst.Object, new(CoverBurst), BurstSeconds).Ease(Ease.OutCubic);
    }

    public void boom((int X, int Y) cell)
    {
        Audio_Util.Play("mini_game_boom");
        // Grows from 0.3 of its size to the full size in the same time as it fades.
        Grow(Make(boomObj, JewelSpawner.PlaceOf(cell), BurstSeconds, Ease.InQuad), new(0.3f), BurstSeconds);
    }

    public void FireArrow((int X, int Y) cell, bool isColumn)
    {
        var beam = Make(arrowObj, JewelSpawner.PlaceOf(cell), BeamSeconds, Ease.InCubic);
        beam.Object.LocalAngle = isColumn ? 90 : 0;
        // Grows along the beam's own length only, from a tenth. It takes half the beam's time, so
        // the full beam is seen for the other 0.2 s.
        Grow(beam, new(0.1f, 1), BeamSeconds / 2);
    }

    /// <summary>Shows a bolt that a magic jewel throws.</summary>
    public void MGE((int X, int Y) from, (int X, int Y) to)
    {
        Vector2 start = JewelSpawner.PlaceOf(from),
            end = JewelSpawner.PlaceOf(to),
            back = start - end;
        var bolt = Make(boltObj, start, BoltSeconds, Ease.InQuint);
        // The angle points from the target back to the start, so the picture's right side trails:
        // a bolt flying to the right is turned by 180 degrees.
        bolt.Object.LocalAngle = MathF.Atan2(back.Y, back.X) * 180 / MathF.PI;
        JewelUtil.MoveTo(bolt.Object, end, BoltSeconds);
    }

    /// <summary>
    /// Clones a template that destroys itself after the given seconds. A tween started on the
    /// result must not last longer, as its object is gone by then.
    /// </summary>
    private T Make<T>(T template, Vector2 at, float seconds, Ease fades)
        where T : Widget
    {
        var made = template.Object.Clone(parent).Get<T>();
        made.Object.LocalPosition = at;
        World.Tweens.Fade(made, toAlpha: 0, seconds).Ease(fades).Then(made.Object.Destroy);
        return made;
    }

    private void Grow(Widget widget, Vector2 from, float seconds)
    {
        // The template's own scale counts as full size, and "from" is a share of it for each axis.
        var full = widget.Object.LocalScale;
        widget.Object.LocalScale = full * from;
        World.Tweens.Scale(widget.Object, full, seconds).Ease(Ease.OutCubic);
    }

    public void ClearSpawner()
    {
        EndCombo();
        // Only the bursts are reused and need hiding; effects from Make end by themselves.
        foreach (var shatter in JewelCrashArray)
            shatter.Object.Active = false;
    }
}
