/*
 * Draws one jewel, with its movement split in two: the object itself goes from cell to cell, while
 * its child carries the short effects. Show ties the view to a Jewel and sets its pictures. Later
 * the board changes the jewel's position, and the view is brought after it. Each effect begins
 * with Rest, so it replaces the one before it.
 */
namespace EmberWilds;

/// <summary>Shows one jewel: the plate of its kind with the day's item on it, and the mark of its power.</summary>
public sealed class JewelObj : Component
{
    private const float BounceSeconds = 0.15f,
        RefusalSeconds = 0.25f,
        RefusalWay = 24,
        AppearSeconds = 0.35f,
        VanishSeconds = 0.3f,
        HintDegrees = 8,
        HintSeconds = 0.16f;

    /// <summary>The child that bounces, grows and turns. The jewel's own object only moves from cell to cell.</summary>
    public SceneObject anim;
    public Image plate,
        render,
        stripe,
        bomb;

    public Jewel jewel = null!;

    /// <summary>
    /// True while SpawnController moves the object. No second fall is begun then, as the running
    /// one reads its target anew each frame.
    /// </summary>
    public bool isMove;

    public bool IsDying;

    /// <summary>
    /// An exact comparison is enough, since a fall ends on precisely the cell's place.
    /// </summary>
    public bool IsInPlace => !IsDying && Object.LocalPosition == JewelSpawner.PlaceOf(jewel.JewelPosition);

    public void Show(Jewel shown, string thing)
    {
        jewel = shown;
        plate.Art = PlateOf(shown);
        plate.Size = plate.ArtSize;
        render.Art = thing;
        stripe.Object.Active = shown.JewelPower is Jewel.Power.ROW_LIGHTING or Jewel.Power.COLLUMN_LIGHTING;
        stripe.Object.LocalAngle = shown.JewelPower == Jewel.Power.COLLUMN_LIGHTING ? 90 : 0;
        bomb.Object.Active = shown.JewelPower == Jewel.Power.BOOM;
    }

    /// <summary>
    /// Magic and star are sorted out first, because their kinds, 8 and 99, have no numbered plate.
    /// </summary>
    private static string PlateOf(Jewel jewel) =>
        jewel.IsMagic ? "arcade#magic"
        : jewel.IsStar ? "arcade#star"
        : Plate(jewel.JewelType);

    [PictureName]
    private static string Plate([CheckedWith("0..4")] int kind) => $"arcade#jewel_{kind}";

    /// <summary>
    /// Killing the tweens alone would leave the child halfway through an effect, so its pose is
    /// reset too.
    /// </summary>
    private void Rest()
    {
        World.Tweens.Kill(anim);
        (anim.LocalPosition, anim.LocalScale, anim.LocalAngle) = (default, Vector2.One, 0);
    }

    public void Bounce()
    {
        Rest();
        var squashed = new Vector2(1.1f, 0.88f);
        // Two runs of 0.075 s, out and back, end at the full scale again.
        World.Tweens.Scale(anim, squashed, BounceSeconds / 2).Repeat(times: 2, backAndForth: true);
    }

    public void JewelEnable()
    {
        Rest();
        anim.LocalScale = default;
        // Jewels appear in a wave from the bottom left: cell (0, 0) starts at once, cell (3, 4)
        // after 7 * 0.03 = 0.21 s.
        float later = (jewel.JewelPosition.X + jewel.JewelPosition.Y) * 0.03f;
        World.Tweens.Scale(anim, Vector2.One, AppearSeconds).Ease(Ease.OutBack).After(later);
    }

    public void Appear() => JewelEnable();

    public void JewelDisable()
    {
        Rest();
        World.Tweens.Scale(anim, to: default, VanishSeconds).Ease(Ease.InCubic);
        World.Tweens.Turn(anim, toDegrees: 180, VanishSeconds).Ease(Ease.InCubic);
    }

    public void Vanish() => JewelDisable();

    public void JewelSuggesttion()
    {
        Rest();
        // Starting at one end makes the swing even, from -8 to 8 degrees.
        anim.LocalAngle = -HintDegrees;
        World.Tweens.Turn(anim, HintDegrees, HintSeconds).Ease(Ease.InOutSine).Repeat(backAndForth: true);
    }

    public void JewelStopSuggesttion() => Rest();

    public void SetBackAnimation(JewelObj other)
    {
        Rest();
        // Normalized, so the push is 24 long whatever the distance: a neighbour at (86, 0) gives
        // (24, 0).
        var way = Vector2.Normalize(other.Object.LocalPosition - Object.LocalPosition) * RefusalWay;
        World
            .Tweens.MoveLocal(anim, way, RefusalSeconds / 2)
            .Ease(Ease.OutQuad)
            .Repeat(times: 2, backAndForth: true);
    }

    public void Swell(float seconds)
    {
        Rest();
        World.Tweens.Scale(anim, new(1.14f), seconds).Ease(Ease.InQuad);
        World
            .Tweens.Value(anim, from: 0, to: 0.8f, seconds, flash => plate.Flash = render.Flash = flash)
            .Ease(Ease.InQuad);
    }
}
