/*
 * Lets numbers rise from the place of a blow and returns them to their pool. DamageNumberManager
 * takes an object from the pool and calls Show, which must set every field anew because the object
 * may have been used before.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The health that a blow took, as a number that rises.</summary>
public sealed class DamageNumber : Drawable
{
    private const float Height = 0.8f,
        RisesASecond = 1.75f,
        Rise = 1.5f;

    /// <summary>The height of the screen, in pixels, for which <see cref="Digits"/> is meant.</summary>
    private const float ScreenLines = 720;

    private static readonly TextStyle Digits = new(Face.Black, Size: 32, OutlineWidth: 2.8f);

    private KorruPool? parentSpawnPool;
    private string _text = "";
    private float _top;

    public override Pass Passes => Pass.Over;

    public void Show(int damageAmount, Vector2 position, KorruPool pool)
    {
        (_text, parentSpawnPool, Position, _top) = ($"{damageAmount}", pool, position, position.Y + Rise);
    }

    protected override void Update()
    {
        Position += new Vector2(0, RisesASecond * Clock.Delta);
        // A rise of 1.5 at 1.75 a second lasts about 0.86 seconds.
        if (Position.Y > _top)
            parentSpawnPool?.Despawn(Object);
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float size = Height / Digits.Size;
        // Digits of size 32 are scaled by 0.8 / 32 = 0.025 to world units. The height is negated
        // because text runs downwards while the world's Y points up.
        var place = Matrix3x2.CreateScale(size, -size) * Matrix3x2.CreateTranslation(Position);
        World.Fonts.Draw(batch, _text, Digits, place, Tint, pixelsInUnit: World.Camera.Screen.Y / ScreenLines);
    }
}

public sealed class DamageNumberManager : Component
{
    private static DamageNumberManager? instance;

    public KorruPool? spawnPool;

    public static DamageNumberManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    public void ShowNumber(int damageAmount, Vector2 position)
    {
        // Without a pool, or when the pool gives no object, the blow simply shows no number.
        if (spawnPool is { } pool)
            pool.Spawn()?.Find<DamageNumber>()?.Show(damageAmount, position, pool);
    }
}
