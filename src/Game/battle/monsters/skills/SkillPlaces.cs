namespace EmberWilds;

/// <summary>The patterns in which skills aim and land, in world units from a boss's feet.</summary>
public static class SkillPlaces
{
    /// <summary>The direction as a vector of length 1: 0° points right, 90° up.</summary>
    public static Vector2 Way(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(cos, sin);
    }

    public static Vector2[] Ring(int count, float radius) =>
        [.. Enumerable.Range(0, count).Select(i => Way(360f * i / count) * radius)];

    /// <summary>Directions of length 1 in a few groups, called arms.</summary>
    public static Vector2[] Arms(int arms, int count, float firstDegrees)
    {
        const float between = 9;
        float middle = (count / arms - 1) / 2f;
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(i => Way(firstDegrees + 360f * (i % arms) / arms + (i / arms - middle) * between)),
        ];
    }

    public static Vector2[] EvenlySpread(int count, float nearest, float farthest, float firstDegrees = 0)
    {
        const float goldenAngle = 137.5f,
            flattened = 0.8f;
        var places = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            float distance = float.Lerp(nearest, farthest, i / (count - 1f));
            places[i] = Way(firstDegrees + i * goldenAngle) * new Vector2(distance, distance * flattened);
        }
        return places;
    }

    /// <summary>Places in a row.</summary>
    public static Vector2[] Row(Vector2 from, float degrees, int count, float step) =>
        [.. Enumerable.Range(1, count).Select(i => from + Way(degrees) * step * i)];

    public static Vector2[] Draw(Vector2[] places, int count) =>
        [.. ClacUtil.DrawDifferent(count, least: 0, most: places.Length - 1).Select(i => places[i])];
}
