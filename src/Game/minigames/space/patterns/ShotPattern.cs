namespace EmberWilds.SpaceShooter;

/// <summary>A pattern of shots: some volleys, one after the other.</summary>
public sealed class ShotPattern
{
    public List<Volley> volleys = [];

    /// <summary>Seconds after the last volley.</summary>
    public float rest;
}

/// <summary>Bullets that leave together, as a fan or a ring.</summary>
public sealed class Volley
{
    /// <summary>Seconds after the volley before.</summary>
    public float wait = 1;

    public int count = 1;

    /// <summary>In degrees.</summary>
    public float apart;

    public bool aimed;

    /// <summary>In degrees, for a fan that isn't aimed.</summary>
    public float towards = 180;

    /// <summary>In units a second.</summary>
    public float speed = 3;

    /// <summary>The directions of all shots of a fan, in degrees.</summary>
    public IEnumerable<float> Ways(float toShip)
    {
        float first = (aimed ? toShip : towards) - apart * (count - 1) / 2;
        for (int i = 0; i < count; i++)
            yield return first + apart * i;
    }
}
