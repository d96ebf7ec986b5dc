namespace EmberWilds.SpaceShooter;

/// <summary>A pattern of shots: some volleys, one after the other.</summary>
public sealed class ShotPattern
{
    public List<Volley> volleys = [];

    /// <summary>Seconds of rest after the last volley.</summary>
    public float rest;
}

/// <summary>Bullets that leave together, as a fan or a ring.</summary>
public sealed class Volley
{
    /// <summary>Seconds between the volley before and this one.</summary>
    public float wait = 1;

    /// <summary>How many bullets the volley has.</summary>
    public int count = 1;

    /// <summary>Degrees between two bullets.</summary>
    public float apart;

    /// <summary>Whether the middle of the fan points at the ship.</summary>
    public bool aimed;

    /// <summary>The direction of the fan's middle if it isn't aimed, in degrees.</summary>
    public float towards = 180;

    /// <summary>The speed of the bullets, in units a second.</summary>
    public float speed = 3;

    /// <summary>The direction of each bullet, in degrees.</summary>
    public IEnumerable<float> Ways(float toShip)
    {
        float first = (aimed ? toShip : towards) - apart * (count - 1) / 2;
        for (int i = 0; i < count; i++)
            yield return first + apart * i;
    }
}
