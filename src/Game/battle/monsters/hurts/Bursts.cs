namespace EmberWilds;

/// <summary>Plays pooled sparks and blasts.</summary>
public static class Bursts
{
    private const string Blast = "boom";

    /// <param name="degrees">The direction of the burst, counter-clockwise from the right.</param>
    public static SceneObject? Play(SceneObject? template, Vector2 at, float degrees = 0, string state = Blast)
    {
        if (UltimatePool.spawn(template) is not { } burst)
            return null;
        burst.Position = at;
        burst.LocalAngle = degrees;
        burst.Find<PlayNormalAnim>()?.playAnim(state);
        return burst;
    }

    public static void PlayRevolverBlast(Vector2 at)
    {
        if (Play(Registry.RevolverBlast, at)?.Find<boss_skill_one_ball>() is not { } box)
            return;
        box.ResetFor(FighterId.Player);
        box.SetHitBoxKind(AllyBox.RevolverBlast);
    }

    /// <summary>The direction of a vector in degrees, counter-clockwise from the right.</summary>
    public static float Degrees(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));

    /// <summary>A vector of length 1; zero when the places are the same.</summary>
    public static Vector2 DirectionFromTo(Vector2 from, Vector2 to)
    {
        const float samePlace = 0.00001f;
        float distance = Vector2.Distance(from, to);
        return distance < samePlace ? Vector2.Zero : (to - from) / distance;
    }
}
