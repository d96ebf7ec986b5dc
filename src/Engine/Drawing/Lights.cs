namespace Engine;

/// <summary>The light of a place where no lamp shines.</summary>
public readonly record struct AmbientLight(Colour Ground, Colour Actors, Colour Sun, float SunStrength);

/// <summary>All light in the world now.</summary>
public sealed class Lights
{
    public const int MostPulses = 8;

    /// <summary>A factor for the ambient light on figures and other things that stand.</summary>
    public const float ActorsBrightened = 1.07f;

    public readonly record struct Pulse(Vector2 At, float Radius, Colour Colour, float Power);

    public AmbientLight AmbientLight { get; set; } =
        new(Ground: Colour.White, Actors: Colour.White, Sun: Colour.Black, SunStrength: 0);
    public List<Lamp> Lamps { get; } = [];

    /// <summary>The pulses of this frame.</summary>
    public List<Pulse> Pulses { get; } = [];

    public void Add(Pulse pulse)
    {
        if (Pulses.Count < MostPulses)
        {
            Pulses.Add(pulse);
            return;
        }
        int weakest = 0;
        for (int i = 1; i < Pulses.Count; i++)
            if (Pulses[i].Power * Pulses[i].Radius < Pulses[weakest].Power * Pulses[weakest].Radius)
                weakest = i;
        if (pulse.Power * pulse.Radius > Pulses[weakest].Power * Pulses[weakest].Radius)
            Pulses[weakest] = pulse;
    }

    /// <summary>Returns the tint of a thing that stands at a place.</summary>
    public Colour At(Vector2 foot)
    {
        var light = AmbientLight.Actors * ActorsBrightened;
        foreach (var lamp in Lamps)
        {
            float f = Falloff(foot - lamp.Position, lamp.Radius);
            if (f > 0)
                light = Colour.Lerp(
                    light,
                    Colour.Brighter(lamp.Colour * 1.32f, light * 0.72f),
                    f * lamp.StrengthNow * 0.36f
                );
        }
        return AddPulses(light, foot) with { A = 1 };
    }

    private Colour AddPulses(Colour light, Vector2 foot)
    {
        foreach (var pulse in Pulses)
        {
            float f = Falloff(foot - pulse.At, pulse.Radius) * pulse.Power * 0.38f;
            if (f > 0)
                light = new(
                    light.R + pulse.Colour.R * f,
                    light.G + pulse.Colour.G * f,
                    light.B + pulse.Colour.B * f
                );
        }
        return light;
    }

    /// <summary>The height of a round pool of light on the ground, as a share of its width.</summary>
    public const float HeightPerWidth = 0.75f;

    /// <summary>The exponent with which light gets weaker from its middle to its edge.</summary>
    internal const float FalloffPower = 1.35f;

    /// <summary>Returns how much of a lamp's light arrives: 1 below the lamp, and 0 from its radius on.</summary>
    public static float Falloff(Vector2 away, float radius)
    {
        away.Y /= HeightPerWidth;
        float squared = away.LengthSquared() / (radius * radius);
        return squared >= 1 ? 0 : MathF.Pow(1 - MathF.Sqrt(squared), FalloffPower);
    }
}
