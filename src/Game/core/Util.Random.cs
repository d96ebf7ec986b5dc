namespace EmberWilds;

/// <summary>Small helpers that the whole game shares.</summary>
/// <remarks>One file a topic.</remarks>
public static partial class Util
{
    public static float rndFloat(float a, float b) => World.Current.Chance.Range(a, b);

    /// <summary>From <paramref name="a"/> up to, but not including, <paramref name="b"/>.</summary>
    public static int rndInt(int a, int b) => World.Current.Chance.Range(a, b);
}
