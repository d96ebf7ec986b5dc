namespace Engine;

/// <summary>Makes letters in a vivid colour legible on a dark ground.</summary>
public static class Legibility
{
    /// <summary>A colour is vivid when its highest and lowest components differ by at least this much.</summary>
    private const float Vivid = 0.5f;

    private const float LeastBrightness = 0.58f,
        LeastPart = 0.25f;

    private const float MostWhite = 0.28f;

    /// <summary>Colours that aren't vivid stay as they are.</summary>
    public static Colour OnDark(Colour colour)
    {
        float lowest = Math.Min(colour.R, Math.Min(colour.G, colour.B)),
            highest = Math.Max(colour.R, Math.Max(colour.G, colour.B));
        if (highest - lowest < Vivid)
            return colour;
        float brightness = 0.213f * colour.R + 0.715f * colour.G + 0.072f * colour.B;
        float white = Math.Max(WhiteToRaise(brightness, LeastBrightness), WhiteToRaise(lowest, LeastPart));
        return Colour.Lerp(colour, Colour.White with { A = colour.A }, Math.Min(white, MostWhite));
    }

    private static float WhiteToRaise(float value, float least) =>
        value < least ? (least - value) / (1 - value) : 0;
}
