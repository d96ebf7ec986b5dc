namespace EmberWilds.SpaceShooter;

/// <summary>Some volleys, one after the other.</summary>
public sealed class ShotPattern
{
    public List<Volley> volleys = [];

    /// <summary>Seconds of rest after the last one.</summary>
    public float rest;
}

/// <summary>Bullets that leave at once, like a fan or a ring.</summary>
public sealed class Volley
{
    /// <summary>Seconds after the one before.</summary>
    public float wait = 1;

    /// <summary>How many shots it has.</summary>
    public int count = 1;

    /// <summary>Degrees between two bullets.</summary>
    public float apart;

    /// <summary>The fan's middle is the ship.</summary>
    public bool aimed;

    /// <summary>Else the fan's middle is this direction in degrees.</summary>
    public float towards = 180;

    /// <summary>Units a second.</summary>
    public float speed = 3;

    /// <summary>The way of each bullet in degrees.</summary>
    public IEnumerable<float> Ways(float toShip)
    {
        float first = (aimed ? toShip : towards) - apart * (count - 1) / 2;
        for (int i = 0; i < count; i++)
            yield return first + apart * i;
    }
}
